/*
 * Checks the date patterns of each locale; `·` in the table makes the expected no-break spaces
 * visible.
 */
import { formatDate, formatDayMonth } from './dates';

// `mk-MK` has no patterns of its own and so covers the fallback.
test.each([
  ['de-DE', '05.03.2024', 'Di.,·05.03.'],
  ['bg-BG', '05.03.2024·r.', '05.03.'],
  ['bs-BA', '05.03.2024.', '05.03.'],
  ['hr-HR', '05.03.2024.', 'uto.,·05.03.'],
  ['hu-HU', '2024.·03.·05.', '03.·05.,·K'],
  ['it-IT', '05/03/2024', 'mar.·05/03'],
  ['sr-RS', '5.·3.·2024.', 'uto.,·5.·3.'],
  ['mk-MK', '05.03.2024', '05.03.'],
])('%s writes %s and %s', (locale, ...texts) => {
  // Months count from 0, so this is 5 March.
  const date = new Date(2024, 2, 5);
  expect([formatDate(date, locale), formatDayMonth(date, locale)]).toEqual(
    texts.map(text => text.replaceAll('·', '\u00a0')),
  );
});
