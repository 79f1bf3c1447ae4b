/*
 * Pins down which parts `join` drops, and that the separator stands only between parts that
 * remain.
 */
import { join } from './join';

// Five parts go in and three are dropped, among them the first one. The two that remain get
// exactly one separator, with none left over at the start or in the middle.
test('a text that is missing, empty or the word "null" leaves no gap', () => {
  expect(join(['null', 'Ab 2 Packungen', '', undefined, 'Einmal einlösbar'], '\n\n')).toBe(
    'Ab 2 Packungen\n\nEinmal einlösbar',
  );
});
