/*
 * Renders grid tiles and a slider straight from product data, without loading anything. The
 * products come in the shapes of two services, told apart by the key self. The tests cover when a
 * memoized tile is drawn again, its hints and badges, and what happens without products or without
 * a price.
 */
import { startCore } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { render, screen, userEvent } from '@testing-library/react-native';
import { ProductSlider } from '../sliders/product-slider';
import { MemoizedSearchTile } from './search-tile';

startCore();

/**
 * Has no key self, so it is taken for a search product, whose price texts lie on the product
 * itself.
 */
const found = {
  wob: 7,
  gtin: 4001,
  name: 'Seife',
  brandName: 'lindhag',
  price: { value: 2.95 },
  priceLocalized: '2,95 €',
};

test('a tile of a long grid is drawn again for another price, not for another name', () => {
  startHost();
  render(<MemoizedSearchTile product={found} />);
  expect(screen.getByText('Seife')).toBeVisible();
  // The wob and the price texts are unchanged, so the memo skips this render and the old name
  // stays.
  screen.rerender(<MemoizedSearchTile product={{ ...found, name: 'Kernseife' }} />);
  expect(screen.getByText('Seife')).toBeVisible();
  screen.rerender(
    <MemoizedSearchTile
      product={{ ...found, name: 'Kernseife', priceLocalized: '1,95 €', selloutPriceLocalized: '2,95 €' }}
    />,
  );
  // The new price lets the render through, and the name that was held back comes with it.
  expect(screen.getByText('1,95 €')).toBeVisible();
  expect(screen.getByText('Kernseife')).toBeVisible();
});

test('a tile warns of hazards, and shows a badge larger when it is pressed', async () => {
  startHost();
  const imageUrlTemplate = 'https://images.qv.example/{transformations}/sign';
  const product = {
    ...found,
    generalIndicationLabel: 'Achtung',
    hazardSymbols: [{ imageUrlTemplate, altText: 'Entzündbar' }],
    eyecatchers: [{ imageUrlTemplate, altText: 'Bio', viewType: 'MOUSEOVER' }],
  };
  render(<MemoizedSearchTile product={product} />);
  expect(screen.getByText('Hinweise beachten')).toBeVisible();
  expect(screen.getByLabelText('Entzündbar')).toBeVisible();
  // The larger badge is known by the width in its picture's URL, so the whole rendered tree is
  // searched for it.
  const isEnlarged = () => JSON.stringify(screen.toJSON()).includes('w_480/sign');
  expect(isEnlarged()).toBe(false);
  await userEvent.press(screen.getByRole('button', { name: 'Bio' }));
  expect(isEnlarged()).toBe(true);
});

test('a slider shows found products below its headline, and without them not even that', () => {
  startHost();
  render(<ProductSlider headline="Neu" products={[found, { ...found, wob: 8, name: 'Kernseife' }]} />);
  for (const text of ['Neu', 'Seife', 'Kernseife']) expect(screen.getByText(text)).toBeVisible();
  // An empty list takes the headline away too, or it would stand above nothing.
  screen.rerender(<ProductSlider headline="Neu" products={[]} />);
  expect(screen.queryByText('Neu')).toBeNull();
});

test('products of both services become tiles; one without a price leaves its place empty', () => {
  startHost();
  // The key self marks this shape, whatever its value; its price lies in a nested object.
  const known = {
    wob: 8,
    gtin: 4002,
    self: '',
    title: { tileHeadline: 'Duschgel' },
    price: { price: '1', priceLocalized: '1 €' },
  };
  render(
    <>
      <MemoizedSearchTile product={known} />
      <MemoizedSearchTile product={{ ...found, priceLocalized: undefined }} />
    </>,
  );
  // The whole list is compared, so a button of the tile without a price text would fail the test,
  // even though that product still has a price value.
  expect(screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel)).toEqual([
    expect.stringContaining('Duschgel'),
  ]);
});
