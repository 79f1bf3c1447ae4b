/*
 * Checks `splitAtMatches` by joining its parts again with brackets around the matches, so that a
 * lost or doubled piece of text shows as well.
 */
import { splitAtMatches } from './matches';

const marked = (text: string, searched: string, everywhere = false) =>
  splitAtMatches(text, searched, everywhere)
    .map(part => (part.isMatch ? `[${part.text}]` : part.text))
    .join('');

// 'İ' becomes two units in lower case: 'Seife' starts at 3 in the text, but at 5 in its
// lower-cased form.
test.each([
  ['the first match only', marked('Milch und Milchreis', 'milch'), '[Milch] und Milchreis'],
  ['every match on request', marked('Milch und Milchreis', 'milch', true), '[Milch] und [Milch]reis'],
  ['typed signs as they are, never as a pattern', marked('Vitamin C+ (1.5 g)', '(1.5', true), 'Vitamin C+ [(1.5] g)'],
  ['a dot only where there is one', marked('abc', '.', true), 'abc'],
  ['letters that grow in lower case', marked('İİ Seife', 'seife'), 'İİ [Seife]'],
  ['nothing while nothing is typed', marked('Seife', '', true), 'Seife'],
])('marks %s', (_, actual, expected) => expect(actual).toBe(expected));
