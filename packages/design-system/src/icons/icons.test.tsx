/*
 * Renders icons and looks at the resulting tree for size, colour and what screen readers get, and
 * compares the icon modules with the package's exports. Colours are searched for as the numbers
 * `processColor` makes, since the drawn tree holds them in that form.
 */
import { isHiddenFromAccessibility, render, screen, userEvent } from '@testing-library/react-native';
import { processColor } from 'react-native';
import * as designSystem from '../index';
import * as brandMarks from './brand-marks';
import * as glyphs from './glyphs';
import * as paymentMarks from './payment-marks';
import * as servicePictograms from './service-pictograms';

const drawn = () => JSON.stringify(screen.toJSON());

test('every icon of the set is offered to the features', () => {
  const icons = Object.keys({ ...glyphs, ...servicePictograms, ...brandMarks, ...paymentMarks });
  expect(icons.filter(name => !(name in designSystem))).toEqual([]);
});

// `width` wins over `size`, which only fills in the missing height: hence 30 by 40.
test.each(Object.entries(glyphs))('%s takes the size and colour of the place where it stands', (_, Glyph) => {
  render(<Glyph width={30} size={40} color="#12AB34" />);
  expect(screen.root.props).toMatchObject({ bbWidth: 30, bbHeight: 40 });
  expect(drawn()).toContain(String(processColor('#12AB34')));
});

// `contrastTo` compares in capitals, so white in small letters switches the sign to the dark
// colour too.
test('the sign on a disc stays visible when the disc is white', () => {
  render(<glyphs.CheckCircleIcon color="#ffffff" />);
  expect(drawn()).toContain(String(processColor('#004C54')));
});

test('screen readers hear an icon only by its label', async () => {
  const onPress = jest.fn();
  const { rerender } = render(<glyphs.InfoIcon testID="info" />);
  // The bare drawing is `aria-hidden`, so the query must include hidden elements to find it.
  expect(isHiddenFromAccessibility(screen.getByTestId('info', { includeHiddenElements: true }))).toBe(true);

  rerender(<glyphs.InfoIcon accessibilityLabel="Mehr erfahren" />);
  expect(screen.getByRole('image', { name: 'Mehr erfahren' })).toBeOnTheScreen();

  rerender(<glyphs.InfoIcon accessibilityLabel="Mehr erfahren" onPress={onPress} />);
  await userEvent.press(screen.getByRole('button', { name: 'Mehr erfahren' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

// With neither `color` nor `fill`, the drawing's own `ink` comes before the palette's icon colour.
test('the filled heart is currant where nobody gives it a colour', () => {
  render(<glyphs.HeartIcon />);
  expect(drawn()).toContain(String(processColor('#B3203F')));
});
