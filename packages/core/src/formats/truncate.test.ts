/*
 * Tries `truncate` at ten signs, from an exact fit to one long word.
 */
import { truncate } from './truncate';

test.each([
  ['ten letter', 'ten letter'],
  ['one two six', 'one two...'],
  ['one twice so', 'one...'],
  ['elevenletters', '...'],
])('"%s" in ten signs is "%s"', (text, shortened) => expect(truncate(text, 10)).toBe(shortened));
