/*
 * Sets the window's size before it renders the colours, then counts the circles and reads the text
 * of the link for the rest.
 */
import { render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { TileVariantsView } from './variants';

const onPress = () => {};
const color = (_: unknown, gtin: number) => ({
  wob: gtin,
  gtin,
  hex: '#112233',
  tooltip: 'Farbe',
  isSelected: gtin === 0,
  onPress,
});

// A width of 360 has 360 / 60 = 6 places. Of eight colours five stay, as the link takes the sixth
// place.
test.each([
  [6, 6, []],
  [8, 5, ['+ 3']],
])('of %i colours a phone that is 360 wide shows %i', (count, shown, rest) => {
  Dimensions.set({ window: { width: 360, height: 800, scale: 2, fontScale: 1 } });
  render(<TileVariantsView tileColors={Array.from({ length: count }, color)} showMore={{ text: 'Mehr', onPress }} />);
  expect(screen.getAllByRole('button', { name: 'Farbe' })).toHaveLength(shown);
  expect(screen.queryAllByText(/\+/).map(({ props }) => props.children)).toEqual(rest);
});
