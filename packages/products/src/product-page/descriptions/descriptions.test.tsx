/*
 * Renders the product information and the key features against a simulated host and checks what a
 * customer sees and what is tracked. The tests of the sections go through show, which sets the
 * test group, renders and waits until the group has arrived; the press and read helpers then work
 * on the current screen. The core has to be started once before them.
 */
import { startCore } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { registerLinkProvider } from '@qv/integration';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { KeyFeaturesView } from './key-features-view';
import { ProductInformation } from './product-information';
import { trackOpening } from './sections';

const seals = [
  { src: 'https://images.example/vegan', title: 'Vegan', description: 'Ohne Tier', subtitles: ['Siegel'] },
];
const links = [
  { href: 'qvLink://recycling', linkText: 'Rücknahme', type: 'INTERNAL' },
  { href: 'https://maker.example', linkText: 'Hersteller' },
];
/**
 * The first section starts open and the second closed, which the expected texts and events below
 * depend on.
 */
const descriptionGroup = [
  { header: 'Beschreibung', isExpanded: true, contentBlock: [{ texts: ['Mild', 'qv-Artikelnummer: 7'] }] },
  { header: 'Anschrift', contentBlock: [{ links }] },
].map(group => ({ ...group, onPress: trackOpening('productDetailCollapsibleOpen') }));

async function show(group: string) {
  const host = startHost({ abTestGroups: { 'TARVO-1470': group } });
  render(<ProductInformation descriptionGroup={descriptionGroup} seals={seals} />);
  // The groups outlive a test, as they outlive a page.
  host.setAbTestGroups({ 'TARVO-1470': group });
  // Lets pending promises and the updates they cause settle, so that the assertions see the final
  // group.
  await act(async () => {});
  return host;
}
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
/**
 * Children may be one value or a list; both are flattened and joined to one string per Text, in
 * the order of the screen.
 */
const readAll = () => screen.getAllByText(/./).map(({ props }) => [props.children].flat().join(''));

beforeAll(startCore);

// Closed sections don't show their content: the links under "Anschrift" are missing in each row,
// and in group "c" so is the subtitle "Siegel" below its header.
test.each([
  ['a', ['Siegel', 'Beschreibung', 'Mild', 'qv-Artikelnummer: 7', 'Anschrift']],
  ['b', ['Beschreibung', 'Mild', 'Siegel', 'qv-Artikelnummer: 7', 'Anschrift']],
  ['c', ['Beschreibung', 'Mild', 'qv-Artikelnummer: 7', 'Siegel und Zertifizierungen', 'Anschrift']],
])('the seals have their place in group %s', async (group, texts) => {
  const host = await show(group);
  expect(readAll()).toEqual(['Infos zum Produkt', ...texts]);
  // Just the last report counts, since "default" may be reported before the group is known.
  expect(host.calls('TrackingApi', 'trackAbTestParticipation').at(-1)).toEqual(['TARVO-1470', group]);
});

test('opening a section is reported, closing it is not; a seal explains itself', async () => {
  const host = await show('c');
  // The first press closes the open section and the last one opens a seal's layer, so four presses
  // lead to two events.
  for (const name of ['Beschreibung', 'Siegel und Zertifizierungen', 'Anschrift', 'Vegan']) await press(name);
  expect(screen.getByText('Ohne Tier')).toBeOnTheScreen();
  expect(host.calls('EventTracker', 'trackUserAction').map(([type]) => type)).toEqual([
    'productDetailSealCollapsibleOpen',
    'productDetailCollapsibleOpen',
  ]);
});

test('the app follows its own links and hands the others to the system', async () => {
  const followLink = jest.fn();
  registerLinkProvider({ pattern: 'qvLink://recycling', followLink });
  // The rejection sends the press through the catch of the link handler.
  const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('no app'));
  await show('a');
  await press('Anschrift');
  for (const link of screen.getAllByRole('link')) await userEvent.press(link);
  // The first link is marked INTERNAL and reaches the provider; the second has no type and goes to
  // openURL.
  expect(followLink).toHaveBeenCalledTimes(1);
  expect(openURL.mock.calls).toEqual([['https://maker.example']]);
});

test('of more than three key features the first three by the alphabet show, and fade until all are asked for', async () => {
  startHost();
  // "Öl" shows that the order follows the language: by character codes it would come after
  // "Wirkung".
  const features = ['Wirkung', 'Öl', 'Duft', 'Textur'].map(title => ({ title, description: 'ja' }));
  const readTitles = () => screen.getAllByText(/^(Wirkung|Öl|Duft|Textur)$/).map(({ props }) => props.children);
  const faded = { color: 'rgba(82, 82, 96, 0.3)' };
  render(<KeyFeaturesView features={features} />);
  expect(readTitles()).toEqual(['Duft', 'Öl', 'Textur']);
  // "Textur" is the third and last line of the cut list, which has the palest colour.
  expect(screen.getByText('Textur')).toHaveStyle(faded);

  await press('Mehr anzeigen');
  expect(readTitles()).toEqual(['Duft', 'Öl', 'Textur', 'Wirkung']);
  expect(screen.getByText('Textur')).not.toHaveStyle(faded);
  expect(screen.getByRole('button', { name: 'Weniger anzeigen' })).toBeExpanded();

  // Three features are left, which is not more than the limit: no button, and no fading.
  render(<KeyFeaturesView features={features.slice(1)} />);
  expect(screen.getByText('Textur')).not.toHaveStyle(faded);
  expect(screen.queryByRole('button')).toBeNull();
});
