/*
 * Renders prices and looks at what a customer would see: colour, marks, struck-through former
 * prices, and whether both prices share a line. That last question depends on the view, the
 * country and the length of the prices, so it has a helper and a table of its own.
 */
import { startCore } from '@qv/core';
import { theme } from '@qv/design-system';
import { startHost } from '@qv/host-simulator/testing';
import { render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { PriceView } from './price-view';

startCore();
// The width is fixed because layout may depend on it. At a font scale of 1, former prices within a
// line get no line break before them.
Dimensions.set({ window: { width: 360, height: 800, scale: 2, fontScale: 1 } });

const { color2, color8 } = theme.palette;
const reduced = { current: '4,45 €', previous: '5,95 €' };
const hasTwoLines = (view: string, price = reduced) => {
  render(<PriceView view={view} price={price} />);
  // The bar stands only between prices on the same line, so its absence means two lines.
  return screen.queryByText('|') === null;
};

test('a reduced price is red, beside the former one struck through', () => {
  startHost();
  render(
    <PriceView
      view="tile"
      price={reduced}
      asterisks="(§)"
      infos={['250 ml (15,80 € | <lineThrough>19,80 €</lineThrough>)', 'zzgl. <linking>Versandkosten</linking>']}
    />,
  );
  expect(screen.getByText('4,45 € (§)')).toHaveStyle({ color: color8.hex });
  // An exact match: the bar inside the base price line is part of a longer text and doesn't count.
  expect(screen.getByText('|')).toBeVisible();
  // The first comes from the price itself, the second from the lineThrough tag in the base price
  // line.
  for (const former of ['5,95 €', '19,80 €'])
    expect(screen.getByText(former)).toHaveStyle({ textDecorationLine: 'line-through' });
  expect(screen.getByRole('link', { name: 'Versandkosten' })).toBeVisible();
});

test('any other price has the colour of the brand, and both currencies carry the marks', () => {
  startHost({ locale: 'bg-BG' });
  render(<PriceView price={{ current: '3,95 €' }} exchangePrice={{ current: '7,73 лв.' }} asterisks="(&)" />);
  expect(screen.getByText('3,95 € (&)')).toHaveStyle({ color: color2.hex });
  expect(screen.getByText('7,73 лв. (&)')).toBeVisible();
});

test.each([
  ['de-DE', ['list']],
  ['hr-HR', []],
  ['mk-MK', []],
  ['hu-HU', ['list', 'tile', 'detail']],
  ['bg-BG', ['list']],
])('%s gives the former price a line of its own in %j', (locale, views) => {
  startHost({ locale });
  // The cart is tried as well and keeps both prices on one line in each of these countries.
  expect(['list', 'tile', 'detail', 'cart'].filter(view => hasTwoLines(view))).toEqual(views);
});

test('in a list long prices leave the name its room in every country', () => {
  startHost({ locale: 'mk-MK' });
  const long = { current: '1.243 ден.', previous: '1.504 ден.' };
  // With short prices this country has one line in all views; long ones change that in the list,
  // not on the tile.
  expect([hasTwoLines('list', long), hasTwoLines('tile', long)]).toEqual([true, false]);
});
