/*
 * Checks, against a simulated host, that each locale reads the right wording: the plural form that
 * fits a count, and the borrowed texts where a locale has none of its own. The core is started and
 * both text modules are registered once for the whole run; each case then only sets its locale
 * before it reads a text.
 */
import { startCore, TransComponent } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { t as alternativesText, initializeAlternativesTexts } from './alternatives/translations';
import { initializeOrderHistoryTexts, t, translationModuleKey } from './translations';

startCore();
initializeOrderHistoryTexts();
initializeAlternativesTexts();

// The counts sit where plural rules part. Polish takes different forms for 12 and 22, Romanian
// puts "de" in from 20 on, and Slovenian has a dual that returns at 102. Macedonian counts 21 as
// singular, which would pick the German "1 Produkt"; expecting "21 Produkte" pins down that
// borrowed German texts are counted by German rules.
test.each([
  ['de-DE', 1, '1 Produkt', 'nicht verfügbar'],
  ['mk-MK', 21, '21 Produkte', 'nicht verfügbar'],
  ['cs-CZ', 3, '3 produkty', 'nebyly dostupné'],
  ['pl-PL', 12, '12 produktów', 'było niedostępnych'],
  ['pl-PL', 22, '22 produkty', 'były niedostępne'],
  ['ro-RO', 20, '20 de produse', 'nu au fost disponibile'],
  ['hr-HR', 11, '11 proizvoda', 'nije bilo dostupno'],
  ['sr-Latn-RS', 21, '21 proizvod', 'nije bio dostupan'],
  ['sl-SI', 101, '101 izdelek', 'ni bil na voljo'],
  ['sl-SI', 102, '102 izdelka', 'nista bila na voljo'],
] as const)('%s stresses that %i products were missing', (locale, count, ...stressed) => {
  // Comes before rendering, so that the text is read in the locale of this case.
  startHost({ locale });
  render(
    <Text>
      <TransComponent
        module={translationModuleKey}
        i18nKey="order.notAvailableProducts.numberOfMissingProducts"
        count={count}
        components={[<Text key="bold" testID="bold" />]}
      />
    </Text>,
  );
  // The sentence marks two passages with <0>, so the one component given appears twice, in the
  // order of the text. Joining the children makes the comparison independent of how many pieces a
  // passage was rendered in.
  expect(screen.getAllByTestId('bold').map(words => words.children.join(''))).toEqual(stressed);
});

// Covers both text modules, as each has its own list of which locale reads which bundle.
test.each([
  ['de-AT', 'Menge: 5', 'Alternativen anzeigen'],
  ['mk-MK', 'Menge: 5', 'Alternativen anzeigen'],
  ['sr-Latn-RS', 'Količina: 5', 'Prikaži alternative'],
] as const)('%s borrows the texts that it has no wording of its own for', (locale, quantity, alternatives) => {
  startHost({ locale });
  expect(t('order.complaint.summary.count', { count: 5 })).toBe(quantity);
  expect(alternativesText('alternatives.show')).toBe(alternatives);
});
