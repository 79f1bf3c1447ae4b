/*
 * Drives the variant groups as a customer would and checks three things: which page opens, when it
 * opens and which events are tracked. Props come from the real view model, so each press runs
 * through the view, the tracking and the delayed navigation into the simulated host, whose
 * recorded calls are compared. Timers are fake, so a test has to pass the closing time itself
 * before it can expect a page.
 */
import { passTime, type SimulatedHost, startHost } from '@qv/host-simulator/testing';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { DetailPageProduct } from '../../data/detail-page-product';
import { DetailVariantsView } from './detail-variants-view';
import { getVariantsViewModel } from './variants-view-model';

jest.useFakeTimers();

const show = (variants: DetailPageProduct['variants']) =>
  render(<DetailVariantsView {...getVariantsViewModel({ wob: 7, gtin: 1, variants })} />);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const events = (host: SimulatedHost) => host.calls('EventTracker', 'trackUserAction').map(([type]) => type);
/**
 * The arguments that one start of the product page is expected to have. Only the gtin goes along,
 * so it alone shows which option was chosen.
 */
const pageOf = (gtin: number) => ['ProductDetailLauncher', '', JSON.stringify({ product: { gtin } })];

test('a colour closes its list and opens its page a moment later, also in a group without a selected one', async () => {
  const host = startHost();
  show({ colors: [{ heading: 'Farbe', options: [{ label: 'Rot', hex: '#f00', gtin: 2, isSelected: false }] }] });
  // Both presses together must count as one opening in the event list below.
  press('Farbe');
  press('Farbe');
  const red = screen.getByRole('button', { name: 'Rot' });
  // The second press falls within the closing time and must add neither a page nor an event.
  fireEvent.press(red);
  fireEvent.press(red);
  // One millisecond short of the 200: the list has gone already, but navigation hasn't started.
  await passTime(199);
  expect(screen.queryByText('Rot')).toBeNull();
  expect(host.calls('Navigation', 'start')).toEqual([]);
  await passTime(1);
  expect(host.calls('Navigation', 'start')).toEqual([pageOf(2)]);
  expect(events(host)).toEqual(['Variants_Color_Dropdown_Klick', 'Variant_PDS_Klick']);
});

test('sizes of the same name stay apart, the page goes on naming its own, and their table opens', async () => {
  const host = startHost();
  // Gives S the gtin 1 and the two Ms 2 and 3, so the page that opens tells which M was pressed.
  const options = ['S', 'M', 'M'].map((label, place) => ({ label, gtin: place + 1, isSelected: place === 0 }));
  const confectionSizeTable = { table: [['Größe', 'Gewicht']], footer: 'Im Zweifel größer' };
  show({ texts: [{ heading: 'Größe', options, confectionSizeTable }] });
  press('Größe');
  const [, secondM] = screen.getAllByRole('radio', { name: 'M' });
  if (secondM) fireEvent.press(secondM);
  await passTime(200);
  expect(host.calls('Navigation', 'start')).toEqual([pageOf(3)]);
  // The choice of M doesn't reach the field, which shows the option that is marked as selected.
  expect(screen.getByRole('button', { name: 'Größe' })).toHaveTextContent('S');

  press('Größentabelle');
  expect(screen.getByText('Gewicht')).toBeOnTheScreen();
  expect(screen.getByText('Im Zweifel größer')).toBeOnTheScreen();
  expect(events(host)).toEqual([
    'Variants_Standard_Dropdown_Klick',
    'Variant_PDS_Klick',
    'productConfectionSizeTableOpen',
  ]);
});
