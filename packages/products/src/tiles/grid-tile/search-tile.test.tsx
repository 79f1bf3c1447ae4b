import { startCore } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { render, screen } from '@testing-library/react-native';
import { MemoizedSearchTile } from './search-tile';

startCore();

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
  screen.rerender(<MemoizedSearchTile product={{ ...found, name: 'Kernseife' }} />);
  expect(screen.getByText('Seife')).toBeVisible();
  screen.rerender(
    <MemoizedSearchTile
      product={{ ...found, name: 'Kernseife', priceLocalized: '1,95 €', selloutPriceLocalized: '2,95 €' }}
    />,
  );
  expect(screen.getByText('1,95 €')).toBeVisible();
  expect(screen.getByText('Kernseife')).toBeVisible();
});

test('products of both services become tiles; one without a price leaves its place empty', () => {
  startHost();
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
  expect(screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel)).toEqual([
    expect.stringContaining('Duschgel'),
  ]);
});
