import { type Backdrop, backdrops } from './colours';
import { type Area, picture, place, round, rounded } from './drawing';
import { drawPack, type Pack, type PackShape, packCanvas } from './packshot';

interface Format {
  width: number;
  height: number;
  /** Where the group stands, when a frame shows only a part of the picture. */
  stage?: Area;
  /** Middle of the group and the room it may take, as shares of the stage's width; what is left stays plain, for words. */
  middle: number;
  room: number;
  /** Height of the tallest pack, as a share of the stage's. */
  tallest: number;
  /** Radius of the disc, as a share of the stage's height. */
  disc?: number;
}

export const sceneFormats = {
  wide: { width: 800, height: 400, middle: 0.7, room: 0.5, tallest: 0.66 },
  landscape: { width: 960, height: 540, middle: 0.69, room: 0.52, tallest: 0.62 },
  /** Above its words. */
  teaser: { width: 960, height: 480, middle: 0.5, room: 0.6, tallest: 0.72 },
  square: { width: 600, height: 600, middle: 0.5, room: 0.84, tallest: 0.6, disc: 0.46 },
  /** Head of a category: its name stands at the left, and narrow phones cut off both ends. */
  category: { width: 1000, height: 200, middle: 0.745, room: 0.33, tallest: 0.78, disc: 0.85 },
  /** Banner above search results: its words take up to 70 per cent. */
  search: { width: 800, height: 185, middle: 0.84, room: 0.27, tallest: 0.76, disc: 0.7 },
  /** The app lays banners out 600 wide from the top right corner and shows 160 of their height, more under long texts. */
  banner: {
    width: 600,
    height: 320,
    stage: { x: 234, y: 0, width: 366, height: 160 },
    middle: 0.82,
    room: 0.32,
    tallest: 0.64,
  },
  /** A banner without words. */
  shelf: {
    width: 600,
    height: 320,
    stage: { x: 210, y: 0, width: 390, height: 160 },
    middle: 0.5,
    room: 0.86,
    tallest: 0.66,
  },
} satisfies Record<string, Format>;
export type SceneFormat = keyof typeof sceneFormats;

/** Width and height of each pack on its canvas, and its size beside a box: a jar is smaller than a shampoo. */
const builds: Record<PackShape, { width: number; height: number; size: number }> = {
  bottle: { width: 56, height: 145, size: 0.92 },
  pump: { width: 62, height: 145, size: 0.95 },
  tube: { width: 70, height: 158, size: 0.74 },
  jar: { width: 82, height: 83, size: 0.72 },
  can: { width: 46, height: 150, size: 0.88 },
  pouch: { width: 80, height: 138, size: 0.8 },
  box: { width: 76, height: 135, size: 1 },
  bar: { width: 90, height: 69, size: 0.62 },
};
const gap = 3;
const ground = 160;

/** The tallest in the middle, the others beside it in turn. */
function arranged(packs: readonly Pack[]) {
  const height = ({ shape }: Pack) => builds[shape].height * builds[shape].size;
  const [first, ...others] = [...packs].sort((a, b) => height(b) - height(a));
  const row = first ? [first] : [];
  others.forEach((pack, i) => {
    i % 2 ? row.push(pack) : row.unshift(pack);
  });
  return row;
}

function group(packs: readonly Pack[], middle: number, floor: number, room: number, tallest: number) {
  const row = arranged(packs);
  const sizes = row.map(({ shape }) => builds[shape]);
  const width = sizes.reduce((sum, build) => sum + build.width * build.size + gap, -gap);
  const height = Math.max(...sizes.map(build => build.height * build.size));
  const scale = Math.min(room / width, tallest / height);
  let left = middle - (width * scale) / 2;
  return row
    .map(pack => {
      const { width, size } = builds[pack.shape];
      const own = size * scale;
      const x = left + ((width - packCanvas.width) / 2) * own;
      left += (width * size + gap) * scale;
      return place(x, floor - ground * own, own, drawPack(pack));
    })
    .join('');
}

export interface Scene {
  ground: Backdrop;
  format: SceneFormat;
  packs: readonly Pack[];
}

/** Packs on a shelf before a disc, with a plain side for words. */
export function scene({ ground, format, packs }: Scene) {
  const {
    width,
    height,
    stage = { x: 0, y: 0, width, height },
    middle,
    room,
    tallest,
    disc = 0.55,
  }: Format = sceneFormats[format];
  const tints = backdrops[ground];
  const edge = stage.y + stage.height * 0.925;
  const x = stage.x + stage.width * middle;
  return picture(
    width,
    height,
    `<path d="${rounded({ x: 0, y: 0, width, height })}" fill="${tints.ground}"/>` +
      `<circle cx="${round(x)}" cy="${round(stage.height * (disc + 0.025))}" r="${round(stage.height * disc)}" fill="${tints.disc}"/>` +
      `<path d="${rounded({ x: 0, y: edge, width, height: height - edge })}" fill="${tints.shelf}"/>` +
      group(packs, x, edge + stage.height * 0.01, stage.width * room, stage.height * tallest),
  );
}
