/*
 * Composes an SVG photo of a pack standing in a room, built as strings from back to front: wall,
 * shelf, furnishings, shadow, pack. A number picks the corner and the camera take by two separate
 * remainders, so the same number gives the same picture each time. Later markup covers earlier
 * markup, which makes the order of the concatenations part of the drawing. The rooms reach beyond
 * the 600 by 800 frame because the whole view is tilted at the end.
 */
import { shadow } from './colours';
import { picture, place } from './drawing';
import { drawPack, type Pack, type PackAngle, packCanvas } from './packshot';

const size = { width: 600, height: 800 };
/** Where wall and shelf meet. */
const edge = 620;

const box = (x: number, y: number, width: number, height: number, fill: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;
const repeat = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

// Larger than the picture, which is never taken quite straight.
const wall = (fill: string) => box(-200, -200, 1000, 1200, fill);
/**
 * The top runs from 620 down to 1020 and the front covers it from 750 on, so the front must come
 * second. What stands on the shelf has its foot between those two heights.
 */
const shelf = (top: string, front: string) => box(-200, edge, 1000, 400, top) + box(-200, 750, 1000, 300, front);
/**
 * Seven tiles to a row, eight rows, laid from the shelf upwards. The step of 130 less the tile's
 * 124 leaves 6 of the joint colour showing. Tile 8 is column 1, row 1, at x -20 and y 360.
 */
const tiles = (tile: string, joint: string) =>
  wall(joint) + repeat(56, i => box((i % 7) * 130 - 150, edge - 130 - Math.floor(i / 7) * 130, 124, 124, tile, 5));

const leaf = (fill: string) => `<path d="M0 0q-44-90 0-190q44 100 0 190z" fill="${fill}"/>`;
const pot = (x: number) =>
  `<path d="M${x - 56} 550h112l-16 116h-80z" fill="#C9825E"/>${box(x - 62, 538, 124, 26, '#D8946F', 5)}`;
/**
 * Five leaves fan out from -44 to 44 degrees in steps of 22. The pot comes last to hide where they
 * meet.
 */
const plant = (x: number) =>
  repeat(5, i => place(x, 560, 1, leaf(i % 2 ? '#5E9470' : '#79AC87'), i * 22 - 44)) + pot(x);
/**
 * The first fill is the lowest towel; each further one lies 52 higher and 8 further right.
 */
const towels = (x: number, ...fills: string[]) =>
  fills.map((fill, i) => box(x + i * 8, 618 - i * 52, 240, 50, fill, 25)).join('');
const mug = (x: number, fill: string) =>
  `<circle cx="${x + 112}" cy="600" r="32" stroke="${fill}" stroke-width="16"/>${box(x, 540, 112, 128, fill, 18)}`;

/** Corners of a home; the first ones belong to a bathroom, the last ones to a kitchen. */
const places = [
  () => tiles('#D6E9EB', '#F4F9F9') + shelf('#FFFFFF', '#DDE4E5') + towels(410, '#F2C25C', '#FBE7BE', '#FFFFFF'),
  () =>
    wall('#F1E4D8') +
    '<circle cx="170" cy="230" r="210" fill="#DCE9F0" stroke="#B99468" stroke-width="14"/>' +
    '<path d="M40 250 200 90M80 290l130-130" stroke="#FFF" stroke-width="12" stroke-linecap="round"/>' +
    shelf('#FAF6F1', '#D9CBBB') +
    plant(530),
  () => tiles('#5F8F86', '#C9DAD5') + shelf('#E9E4DC', '#C4BCAF') + towels(-70, '#F8D8C6', '#FFFFFF'),
  () =>
    wall('#FFFFFF') +
    box(-20, -20, 300, 590, '#BFDCEE') +
    box(310, -20, 320, 590, '#BFDCEE') +
    '<circle cx="480" cy="130" r="64" fill="#FBE7BE"/><path d="M-20 570V430q150-110 300-10v150zM310 570V440q170-130 320-40v170z" fill="#A9CDB0"/>' +
    shelf('#F3EFE8', '#D8D1C5') +
    plant(75),
  () =>
    wall('#E6DFF1') +
    box(400, 110, 170, 220, '#FFFFFF', 6) +
    box(418, 128, 134, 184, '#F6D68F') +
    shelf('#D9B48A', '#B98F62') +
    mug(450, '#4F8B93'),
  () => tiles('#FBF3E4', '#E3D6BD') + shelf('#B98A5C', '#96693F') + mug(10, '#E08E6D') + plant(545),
];
/**
 * Positions in `places`, so inserting or reordering corners there means renumbering here. Corner 3
 * serves both rooms.
 */
const homes = { bathroom: [0, 1, 2, 3], kitchen: [5, 3, 4] };
export type Room = keyof typeof homes;
/**
 * `hasOwn` rather than `in`, so that inherited names such as `toString` don't pass as rooms.
 */
export const isRoom = (name = ''): name is Room => Object.hasOwn(homes, name);

const takes: { angle: PackAngle; scale: number; x: number; tilt: number }[] = [
  { angle: 'front', scale: 3.3, x: 290, tilt: -2 },
  { angle: 'front', scale: 2.8, x: 310, tilt: 3 },
  { angle: 'back', scale: 3.8, x: 315, tilt: -4 },
  { angle: 'front', scale: 4.2, x: 320, tilt: 1 },
  { angle: 'front', scale: 2.5, x: 280, tilt: 5 },
];

/** A customer's own photo of a pack at home. Each number gives another corner and another take. */
export function snapshot(pack: Pack, room: Room, number: number) {
  // In the bathroom number 7 takes corner 3 (7 % 4) and take 1 (7 % 6). Four corners and six takes
  // repeat after 12 numbers, the kitchen's three after 6. A number of -1 finds no take, and the
  // result is undefined.
  const corners = homes[room];
  const drawPlace = places[corners[number % corners.length] ?? 0];
  const take = takes[number % takes.length];
  if (!drawPlace || !take) return;
  const { angle, scale, x, tilt } = take;
  // Half the scaled width is taken off `x` to centre the pack, and its scaled height off 715 to
  // stand it on the shelf top. The shadow grows with the scale: 3.3 gives a radius of 151.8.
  const view =
    drawPlace() +
    `<ellipse cx="${x + 24}" cy="704" rx="${scale * 46}" ry="16" fill="${shadow}" opacity=".08"/>` +
    place(x - (packCanvas.width / 2) * scale, 715 - packCanvas.height * scale, scale, drawPack(pack, angle));
  // The tilt turns about 300 400, the middle of the frame; those two figures have to follow
  // `size`.
  return picture(
    size.width,
    size.height,
    // The inner picture keeps the tilted room inside the frame when the photo is shown whole.
    `<svg width="${size.width}" height="${size.height}" overflow="hidden"><g transform="rotate(${tilt} 300 400)">${view}</g></svg>`,
  );
}
