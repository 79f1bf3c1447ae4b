/*
 * Checks the star drawing on its own, then the rating tile as the integration registry hands it
 * out, which works only after startReviews has registered it.
 */
import { startCore } from '@qv/core';
import { getTileEmbedding } from '@qv/integration';
import { render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { Path } from 'react-native-svg';
import { startReviews } from '../start';
import { getStarsImage } from './stars-image';

beforeAll(() => {
  startCore();
  startReviews();
});

test('each quarter has its own picture, and a value gets the nearest', () => {
  const pictures = Array.from({ length: 21 }, (_, quarters) => getStarsImage(quarters / 4));
  expect(new Set(pictures).size).toBe(21);
  // 4.12 is 16.48 quarters and goes to 16, picture 4; 4.125 is 16.5 and rounds up to 17, picture
  // 4.25. NaN counts as 0.
  const shown = [4.12, 4.125, 4.374, 4.375, 4.875, Number.NaN].map(value => pictures.indexOf(getStarsImage(value)) / 4);
  expect(shown).toEqual([4, 4.25, 4.25, 4.5, 5, 0]);
});

// Out of range, 5.7 is spoken as 5.0 and -1 as 0.0. A rating of 0 has no filled part and draws one
// path fewer.
test.each([
  [{ ratingValue: 4.3, ratingCount: 12 }, '(12)', '4.3', 2],
  [{ ratingValue: 5.7, ratingCount: 1 }, '(1)', '5.0', 2],
  [{ ratingValue: -1, ratingCount: 0 }, '(0)', '0.0', 1],
  [{}, '(0)', '0.0', 1],
])('a tile with %j shows "%s", says %s and draws %d paths', (rating, label, spoken, paths) => {
  render(<View>{getTileEmbedding('rating')[0]?.getEmbedding({ wob: 1, gtin: 1, ...rating })}</View>);
  expect(screen.getByLabelText(`Produktbewertungen: ${spoken} von fünf möglichen Sternen`)).toHaveTextContent(label);
  expect(screen.UNSAFE_getAllByType(Path)).toHaveLength(paths);
});
