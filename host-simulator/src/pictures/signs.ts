/**
 * Builds SVG fragments for a set of named pictograms, all drawn on a 24 by 24 grid. The fragments
 * carry no outer svg element, so they only show inside a drawing that embeds them. A lookup by
 * name is wrapped in a group that moves, scales and colours it, and shapes that set no fill of
 * their own inherit the group's. Petals are one shape turned about the centre 12 12 in equal
 * steps: five of them stand at 0, 72, 144, 216 and 288 degrees.
 */
const petals = (count: number, petal: string) =>
  Array.from({ length: count }, (_, i) => `<g transform="rotate(${(i * 360) / count} 12 12)">${petal}</g>`).join('');
/**
 * For signs made of lines: the explicit `none` keeps the group's inherited fill from flooding the
 * paths, and `currentColor` picks up the colour the group sets.
 */
const stroke = 'fill="none" stroke="currentColor" stroke-linecap="round" stroke-linejoin="round"';

/** The one sign on a pack's label, 24 by 24. */
export const signs = {
  leaf: '<path d="M4.5 22.5 6 19.2C2.6 13.6 5.4 4.6 20.6 1.5c1 11.7-3.6 19.1-12.6 18.8-.7 0-1.7.8-3.5 2.2Z"/>',
  drop: '<path d="M12 1C9 6.2 4.8 10.4 4.8 15.4a7.2 7.2 0 0 0 14.4 0C19.2 10.4 15 6.2 12 1Z"/>',
  flower: `${petals(5, '<ellipse cx="12" cy="5.9" rx="3.5" ry="4.9"/>')}<circle cx="12" cy="12" r="3"/><circle cx="12" cy="12" r="1.5" fill="#fff" opacity=".55"/>`,
  wave: `<path ${stroke} stroke-width="2.1" d="M1.5 5.5c4.5-4.5 6.5 2.5 10.5.5s6.5-3.5 10.5-.5M1.5 12.3c4.5-4.5 6.5 2.5 10.5.5s6.5-3.5 10.5-.5M1.5 19.1c4.5-4.5 6.5 2.5 10.5.5s6.5-3.5 10.5-.5"/>`,
  moon: '<path d="M14.5 2.2A10 10 0 1 0 21.8 15 9.2 9.2 0 0 1 14.5 2.2Z"/>',
  sun: '<path d="M2.5 15.5a9.5 9.5 0 0 1 19 0ZM1 18h22v2H1Z"/>',
  paw:
    '<ellipse cx="5" cy="11.5" rx="2.3" ry="3.1" transform="rotate(-18 5 11.5)"/><ellipse cx="9.3" cy="6" rx="2.4" ry="3.4"/><ellipse cx="14.7" cy="6" rx="2.4" ry="3.4"/>' +
    '<ellipse cx="19" cy="11.5" rx="2.3" ry="3.1" transform="rotate(18 19 11.5)"/><path d="M12 11.5c3 0 6.5 4.3 6.5 7.3 0 3.5-3.6 2.7-6.5 2.7s-6.5.8-6.5-2.7c0-3 3.5-7.3 6.5-7.3Z"/>',
  star: '<path stroke="currentColor" stroke-width="1.5" stroke-linejoin="round" d="m12 2.2 3 6.4 6.9.9-5 4.9 1.2 7L12 18l-6.1 3.4 1.2-7-5-4.9 6.9-.9Z"/>',
  grain:
    '<path d="M11.2 8h1.6v15.7h-1.6Z"/><ellipse cx="12" cy="4.8" rx="2.5" ry="4.6"/>' +
    '<ellipse cx="7.3" cy="9.3" rx="2" ry="3.9" transform="rotate(-32 7.3 9.3)"/><ellipse cx="16.7" cy="9.3" rx="2" ry="3.9" transform="rotate(32 16.7 9.3)"/>' +
    '<ellipse cx="7.3" cy="16.3" rx="2" ry="3.9" transform="rotate(-32 7.3 16.3)"/><ellipse cx="16.7" cy="16.3" rx="2" ry="3.9" transform="rotate(32 16.7 16.3)"/>',
  heart:
    '<path d="M12 21.5C5.5 16.5 1.5 13 1.5 8.3A5.6 5.6 0 0 1 12 5.7 5.6 5.6 0 0 1 22.5 8.3c0 4.7-4 8.2-10.5 13.2Z"/>',
  twig: `<path ${stroke} stroke-width="2" d="M12 23V1.5M12 19l-6-4.5M12 19l6-4.5M12 13.5 5.5 8.5M12 13.5l6.5-5M12 8 7.5 4.3M12 8l4.5-3.7"/>`,
  bean: '<path d="M17.5 3.2c4.5 3.5 4.3 10-.2 14.5s-10.5 5.5-13.2 2.2C1 16 2.8 10 7 6.2s7.7-5 10.5-3Z"/><path fill="none" stroke="#fff" stroke-opacity=".6" stroke-width="1.5" stroke-linecap="round" d="M17.2 4.5c-2.5 6-9.5 5.5-12 14"/>',
};
export type Sign = keyof typeof signs;

/**
 * Sets the colour twice because filled shapes inherit `fill`, while strokes in `currentColor` read
 * `color`; without the second, line signs would lose their colour. The scale is rounded to three
 * decimals, so a size of 32 gives 1.333. `x` and `y` are the top left corner, not the centre.
 */
export const sign = (name: Sign, x: number, y: number, size: number, colour: string) =>
  `<g transform="translate(${x} ${y}) scale(${Math.round((size / 24) * 1000) / 1000})" fill="${colour}" color="${colour}">${signs[name]}</g>`;
