/*
 * Explains where the customer number stands on the card, with a picture that suits the country.
 * The picture is hidden from screen readers, so the texts have to be enough by themselves.
 */
import { isPaybackCountry } from '@qv/core';
import { Text, theme } from '@qv/design-system';
import { Image, StyleSheet } from 'react-native';
import { useCountry } from '../countries/countries';
import { aurelleCard, aurelleCardBa, paybackCard } from '../drawings/card-pictures';
import { t } from '../texts/translations';
import { HelpPage } from './help-page';

/**
 * The country `ba` has a picture of its own and is tested first, in either case: `BA` and `ba`
 * both end here, before `isPaybackCountry` is asked.
 */
export function localCardImageSource(country: string) {
  if (country.toLowerCase() === 'ba') return aurelleCardBa;
  return isPaybackCountry(country) ? paybackCard : aurelleCard;
}

export function CardNumberHelpView() {
  const card = localCardImageSource(useCountry());
  return (
    <HelpPage heading={t('app.cardNumberHelpView.heading')}>
      <Text>{t('app.cardNumberHelpView.text')}</Text>
      <Text>{t('app.cardNumberHelpView.element1')}</Text>
      <Text>{t('app.cardNumberHelpView.element2')}</Text>
      <Text>{t('app.cardNumberHelpView.element3')}</Text>
      <Image source={card} resizeMode="contain" style={styles.card} aria-hidden />
    </HelpPage>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%', height: 200, marginTop: theme.dimension.spacing.spacingNext.s.value },
});
