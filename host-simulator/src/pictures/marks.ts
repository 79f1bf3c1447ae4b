/*
 * Draws the house marks as SVG text in a colour the caller may pick. `mark` looks up a function by
 * name and calls it with that colour. Marks that spell out a name measure it with `textWidth`, so
 * the picture grows with the word.
 */
import { ink, paper } from './colours';
import { picture, place, round, rounded, textWidth, write } from './drawing';

/**
 * In the first letter the inner circle runs against the outer one, which keeps its hole open under
 * the default fill rule.
 */
const qvLetters = [
  'M12 1a12 12 0 1 0 0 24 12 12 0 0 0 0-24Zm0 5.7a6.3 6.3 0 1 1 0 12.6 6.3 6.3 0 0 1 0-12.6Z',
  'M18.3 1H24v29.5L18.3 34Z',
  'M26.6 1h6.2l5.6 15.9L44 1h6.2L41.3 25h-5.8Z',
];
/** The letters of the house, 50.2 by 34; their round parts stand on 25. */
export const qv = (colour: string) => qvLetters.map(letter => `<path d="${letter}" fill="${colour}"/>`).join('');

const honeyLine = '#D08400';

/** The mark with a name over a honey line, as the price promises carry it. */
function promise(name: string, colour: string, height: number, lineFor: (left: number, right: number) => string) {
  const left = 64;
  // The dot sits at `right + 1` with a radius of 7.5, so nine extra units keep it inside the
  // picture. Its middle is at `height - 8`, and `lineFor` has to end there too: 50 for a height of
  // 58, 62 for 70.
  const right = Math.round(left + textWidth(name, 'medium') * 48);
  return picture(
    Math.ceil(right + 9),
    height,
    place(0, 10.4, 1, qv(colour)) +
      write(name, { x: left, y: 35.4, size: 48, weight: 'medium', align: 'left', fill: colour }) +
      `<path d="${lineFor(left + 1, right + 1)}" stroke="${honeyLine}" stroke-width="4.8"/><circle cx="${right + 1}" cy="${height - 8}" r="7.5" fill="${honeyLine}"/>`,
  );
}

export const marks = {
  qv: colour => picture(50.2, 34, qv(colour)),
  fennlo: colour => promise('fennlo', colour, 58, (left, right) => `M${left} 50H${right}`),
  wistrel: colour =>
    promise('wistrel', colour, 70, (left, right) => `M${left} 49H${round((left + right) / 2 - 8)}V62H${right}`),
  aurelle: colour => {
    const width = 78 + textWidth('aurelle', 'light') * 48;
    return picture(
      Math.ceil(width + 18),
      72,
      `<path d="${rounded({ x: 0, y: 0, width: Math.ceil(width + 18), height: 72 }, 8)}" fill="${colour}"/>` +
        place(18, 17, 1, qv(paper)) +
        write('aurelle', { x: 80, y: 50, size: 48, weight: 'light', align: 'left', fill: paper }),
    );
  },
  lumeno: colour => {
    const width = textWidth('lumeno', 'bold') * 48;
    // 24 is half the font size, so this steps back half the last letter and puts the sun over the
    // middle of the "o".
    const sun = round(width - textWidth('o', 'bold') * 24);
    return picture(
      Math.ceil(width),
      48,
      `<path d="M${sun - 11} 13.5a11 11 0 0 1 22 0z" fill="${honeyLine}"/>` +
        write('lumeno', { x: 0, y: 46, size: 48, weight: 'bold', align: 'left', fill: colour }),
    );
  },
} satisfies Record<string, (colour: string) => string>;
export type Mark = keyof typeof marks;

/** The marks of the house: its own, its price promises, its care brand and the family programme. */
export const mark = (name: Mark, colour = ink) => marks[name](colour);
