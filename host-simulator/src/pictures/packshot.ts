/*
 * Draws a product pack as SVG text: its front, its back or its label close up. For front and back,
 * `drawPack` makes a print function bound to the pack and its colours. The shape's function stacks
 * the parts and calls it with the area left for words, so shapes need no texts and prints need not
 * know the shape. The close-up skips the shape and draws a label alone. `packshot` adds the
 * picture around the result, while scenes use `drawPack` directly.
 */
import { type PackColour, type PackColours, packColours, plate, shadow } from './colours';
import { type Area, cutOut, picture, place, round, rounded, textWidth, write } from './drawing';
import { type Sign, sign } from './signs';

export interface Pack {
  shape: PackShape;
  colours: PackColour;
  brand: string;
  kind: string;
  amount: string;
  sign: Sign;
}
/** Front, back with the small print, and the label seen close up. */
export const packAngles = ['front', 'back', 'detail'] as const;
export type PackAngle = (typeof packAngles)[number];

/**
 * Packs stand on 160, which leaves four units for the shadow below. scenes.ts centres packs by
 * this width and repeats the 160 as its own `ground`, so they have to change together.
 */
export const packCanvas = { width: 100, height: 164 };
/** The line that every pack stands on. */
const ground = 160;
const middle = packCanvas.width / 2;

/**
 * `above` is the distance from the ground to the lower edge. A body of 118 covers 42 to 160, and a
 * cap of 27 with `above` at 118 covers 15 to 42, so it sits right on top.
 */
const standing = (width: number, height: number, above = 0): Area => ({
  x: middle - width / 2,
  y: ground - above - height,
  width,
  height,
});
const share = (area: Area, from: number, width: number): Area => ({
  ...area,
  x: area.x + area.width * from,
  width: area.width * width,
});

const contour = `stroke="${shadow}" stroke-opacity=".2" stroke-width=".8" stroke-linejoin="round"`;
const groundShadow = (width: number) =>
  `<ellipse cx="${middle + 1}" cy="${ground + 0.3}" rx="${round(width / 2 + 5)}" ry="2.5" fill="${shadow}" opacity=".13"/>`;
const darker = (outline: string, opacity = 0.1) => `<path d="${outline}" fill="${shadow}" opacity="${opacity}"/>`;

interface PartOptions {
  /**
   * Has to describe the same piece as the area: shade and light are columns of the area, cut off
   * where the outline ends.
   */
  outline?: string;
  /** What is glued or printed on the part: it lies under shade and light. */
  print?: string;
  light?: boolean;
}
/** One piece of a pack: its colour, its print, shade at the right, a thin light at the left, and the contour that keeps white packs visible on white. */
function part(area: Area, colour: string, { outline = rounded(area, 2), print = '', light = true }: PartOptions = {}) {
  // Aims at a shade 8 units wide but keeps it between 20 and 30 per cent of the part: a cap of 30
  // gets 0.27, a body of 56 is raised to 0.2, a stem of 8 is held at 0.3.
  const shade = Math.max(0.2, Math.min(0.3, 8 / area.width));
  return (
    `<path d="${outline}" fill="${colour}"/>${print}` +
    cutOut(share(area, 1 - shade, shade), outline, `fill="${shadow}" fill-opacity=".1"`) +
    (light ? cutOut(share(area, 0.08, 0.07), outline, 'fill="#FFF" fill-opacity=".38"') : '') +
    `<path d="${outline}" ${contour}/>`
  );
}

/**
 * `onBody` means the words stand on the body itself and take the colours for it, if the pack has
 * any. `beside` is the layout for low labels, with sign or bar code next to the words. `brandSize`
 * is an upper limit: a long brand still shrinks.
 */
type Print = (area: Area, look?: { onBody?: boolean; beside?: boolean; brandSize?: number }) => string;
type Draw = (colours: PackColours, print: Print) => string;

const labelOn = (body: Area, top: number, height: number): Area => ({ ...body, y: body.y + top, height });
const band = (area: Area, colour: string) => `<path d="${rounded(area)}" fill="${colour}"/>`;

/**
 * scenes.ts repeats the outer sizes in `builds` and lines packs up by them: the bottle's 118 and
 * 27 make the 145 there. Change a size here and its entry there has to follow.
 */
export const packShapes = {
  bottle: (colours, print) => {
    const body = standing(56, 118);
    const cap = standing(30, 27, 118);
    const label = labelOn(body, 30, 66);
    return (
      groundShadow(56) +
      part(cap, colours.cap, {
        outline: rounded(cap, 4, 0),
        light: false,
        print: darker(rounded({ ...cap, y: cap.y + 22.5, height: 4.5 })),
      }) +
      part(body, colours.body, { outline: rounded(body, 16, 10), print: band(label, colours.label) + print(label) })
    );
  },
  pump: (colours, print) => {
    const body = standing(62, 100);
    const collar = standing(30, 12, 100);
    // Covers 29 to 49, so it reaches one unit behind the collar and a little behind the head. It
    // is painted first, so that both hide its ends.
    const stem = standing(8, 20, 111);
    const label = labelOn(body, 22, 58);
    const head = { x: 22, y: 15.5, width: 43, height: 15 };
    const headOutline =
      'M22 19.5a1 1 0 0 1 .8-1C30 16.5 36 15.5 43 15.5h18.5a3.5 3.5 0 0 1 3.5 3.5v10a1.5 1.5 0 0 1-1.5 1.5h-27' +
      'a1.5 1.5 0 0 1-1.5-1.5v-2.5c-4 0-8 .4-12 1.3a.8.8 0 0 1-1-.8Z';
    return (
      groundShadow(62) +
      part(stem, colours.cap, { light: false, print: darker(rounded(stem), 0.16) }) +
      part(collar, colours.cap, { outline: rounded(collar, 1.5, 0), light: false }) +
      part(head, colours.cap, { outline: headOutline, light: false }) +
      part(body, colours.body, { outline: rounded(body, 12), print: band(label, colours.label) + print(label) })
    );
  },
  tube: (colours, print) => {
    const cap = standing(48, 28);
    // The outline narrows from 68 at the top to 50 at the cap. The print ends at 118, where the
    // left side has come in to about 23.95, so words that start at 24 stay just inside.
    const body = standing(68, 120, 28);
    const seal = standing(70, 10, 148);
    const folds = [3.3, 6.6].map(y => `<path d="M${seal.x} ${seal.y + y}h${seal.width}" ${contour}/>`).join('');
    return (
      groundShadow(50) +
      part(cap, colours.cap, { outline: rounded(cap, 1, 5), light: false }) +
      part(body, colours.body, {
        outline: `M${body.x} ${body.y}h68l-9 120h-50z`,
        print: print({ x: 24, y: body.y + 24, width: 52, height: 82 }, { onBody: true }),
      }) +
      part(seal, colours.body, {
        outline: rounded(seal, 0.8),
        print: darker(rounded(seal), 0.05) + folds,
        light: false,
      })
    );
  },
  jar: (colours, print) => {
    const body = standing(74, 58);
    const lid = standing(82, 25, 58);
    const label = labelOn(body, 10, 36);
    return (
      groundShadow(74) +
      part(body, colours.body, {
        outline: rounded(body, 0, 12),
        print: band(label, colours.label) + print(label, { beside: true }),
      }) +
      part(lid, colours.cap, {
        outline: rounded(lid, 4, 1),
        light: false,
        print: darker(rounded({ ...lid, y: lid.y + 21.5, height: 3.5 })),
      })
    );
  },
  can: (colours, print) => {
    const body = standing(46, 106);
    const dome = standing(46, 14, 106);
    const cap = standing(28, 30, 120);
    const label = labelOn(body, 16, 68);
    return (
      groundShadow(46) +
      part(cap, colours.cap, { outline: rounded(cap, 5, 0), light: false }) +
      part(dome, '#D3DCDE', { outline: rounded(dome, 12, 0) }) +
      part(body, colours.body, { outline: rounded(body, 0, 8), print: band(label, colours.label) + print(label) })
    );
  },
  pouch: (colours, print) => {
    const body = standing(78, 126);
    const seal = standing(78, 12, 126);
    const { x, y, width } = body;
    // The lower edge curves from here with its control point at `y + 129`. Such a curve sinks only
    // halfway towards it, to 159.75, and so just reaches the ground.
    const foot = y + 122.5;
    const outline =
      `M${x + 1} ${y}C${x + 4} ${y + 45} ${x + 4} ${y + 80} ${x - 0.5} ${foot}Q${middle} ${y + 129} ${x + width + 0.5} ${foot}` +
      `C${x + width - 4} ${y + 80} ${x + width - 4} ${y + 45} ${x + width - 1} ${y}Z`;
    return (
      groundShadow(80) +
      part(body, colours.body, {
        outline,
        print: print({ x: 13, y: y + 24, width: 74, height: 92 }, { onBody: true, brandSize: 12.5 }),
      }) +
      part(seal, colours.body, { outline: rounded(seal, 0.5, 0), light: false, print: darker(rounded(seal)) }) +
      `<path d="M${x + 1} ${y}q${width / 2 - 1} 4 ${width - 2} 0" ${contour}/>`
    );
  },
  box: (colours, print) => {
    // With its side of 14 the box covers 12 to 88, so front and side together are centred on 50.
    // The print ends at 130, two units above the coloured foot.
    const front = { x: 12, y: ground - 128, width: 62, height: 128 };
    return (
      groundShadow(72) +
      carton(front, 14, 7, colours, 28) +
      print({ ...front, y: front.y + 12, height: 86 }, { onBody: true }) +
      `<path d="${rounded(front)}" ${contour}/>`
    );
  },
  bar: (colours, print) => {
    const front = { x: 5, y: ground - 60, width: 78, height: 60 };
    return (
      groundShadow(84) +
      carton(front, 12, 9, colours, 0) +
      print({ ...front, y: front.y + 4, height: 53 }, { onBody: true, brandSize: 12.5 }) +
      `<path d="${rounded(front)}" ${contour}/>`
    );
  },
} satisfies Record<string, Draw>;
export type PackShape = keyof typeof packShapes;

/** A folded box: front, side in the shade, top in the light, and a coloured foot. */
function carton({ x, y, width, height }: Area, side: number, rise: number, { body, cap }: PackColours, foot: number) {
  const sideFace = `M${x + width} ${y}l${side} ${-rise}v${height}l${-side} ${rise}z`;
  const topFace = `M${x} ${y}l${side} ${-rise}h${width}l${-side} ${rise}z`;
  return (
    `<path d="${sideFace}${topFace}M${x} ${y}h${width}v${height}h${-width}z" fill="${body}"/>` +
    (foot ? `<path d="${rounded({ x, y: y + height - foot, width, height: foot })}" fill="${cap}"/>` : '') +
    `${darker(sideFace, 0.2)}<path d="${topFace}" fill="#FFF" opacity=".38"/><path d="${sideFace}${topFace}" ${contour}/>`
  );
}

/** Splits a long name where its two lines become most alike: behind a blank or a hyphen. */
function lines(text: string, size: number, room: number) {
  if (textWidth(text, 'regular') * size <= room) return [text];
  // The lookbehind leaves the blank or hyphen at the end of its piece, so joining loses nothing:
  // "a-b c" gives "a-", "b " and "c", and from these the splits "a-" with "b c" and "a-b" with
  // "c".
  const pieces = text.split(/(?<=[ -])/);
  const splits = pieces.slice(1).map((_, i) => [
    pieces
      .slice(0, i + 1)
      .join('')
      .trim(),
    pieces.slice(i + 1).join(''),
  ]);
  const longest = (split: string[]) => Math.max(...split.map(line => textWidth(line, 'regular')));
  // The split whose longer line is shortest wins. A single word has no split and comes back whole,
  // however wide; the caller then shrinks it.
  return splits.sort((a, b) => longest(a) - longest(b))[0] ?? [text];
}
/**
 * `textWidth` measures at size 1, so the room divided by it is the largest size that fits: a width
 * of 2.5 in a room of 20 lowers 11 to 8.
 */
const fit = (text: string, size: number, room: number, weight: 'regular' | 'bold') =>
  Math.min(size, room / textWidth(text || ' ', weight));

const printFront =
  (pack: Pack, colours: PackColours): Print =>
  (area, { onBody = false, beside = false, brandSize = 11 } = {}) => {
    const { ink, sign: tint } = onBody ? (colours.onBody ?? colours) : colours;
    if (beside) {
      const left = area.x + 27;
      const words = { x: left, fill: ink, align: 'left' } as const;
      const width = area.x + area.width - 4 - left;
      return (
        sign(pack.sign, area.x + 8, area.y + 10.5, 15, tint) +
        write(pack.brand, { ...words, y: area.y + 17.5, size: fit(pack.brand, 9.5, width, 'bold'), weight: 'bold' }) +
        write(pack.kind, { ...words, y: area.y + 25, size: fit(pack.kind, 5.8, width, 'regular') })
      );
    }
    const room = area.width * 0.8;
    const size = fit(pack.brand, brandSize, area.width * 0.7, 'bold');
    const kinds = lines(pack.kind, 6, room);
    const kindSize = Math.min(...kinds.map(line => fit(line, 6, room, 'regular')));
    const low = area.height < 60;
    const signSize = low ? 17 : 21;
    const gap = low ? 3 : 4;
    const amountRoom = 9;
    // Reaches from the top of the sign to the last baseline, which lies `kinds.length * 7 + 2`
    // below the brand's. On the bottle, a brand at size 11 and one line make 21 + 4 + 8.25 + 9 =
    // 42.25, so in the label of 66 the stack starts 7.375 below the edge.
    const height = signSize + gap + size * 0.75 + kinds.length * 7 + 2;
    // The room for the amount stays free at the foot. A stack too tall for the rest starts 2 below
    // the upper edge instead of above it.
    const top = area.y + Math.max(2, (area.height - amountRoom - height) / 2);
    const brandLine = top + signSize + gap + size * 0.75;
    const words = { x: middleOf(area), fill: ink };
    return (
      sign(pack.sign, middleOf(area) - signSize / 2, top, signSize, tint) +
      write(pack.brand, { ...words, y: brandLine, size, weight: 'bold' }) +
      kinds.map((line, i) => write(line, { ...words, y: brandLine + 9 + i * 7, size: kindSize })).join('') +
      `<g opacity=".75">${write(pack.amount, { ...words, y: area.y + area.height - 4, size: 5 })}</g>`
    );
  };
const middleOf = ({ x, width }: Area) => x + width / 2;

/** The small print: lines that stand for text, and a bar code. */
const printBack =
  (pack: Pack, colours: PackColours): Print =>
  (area, { onBody = false, beside = false } = {}) => {
    const { ink } = onBody ? (colours.onBody ?? colours) : colours;
    const left = area.x + area.width * 0.18;
    const width = area.width * 0.68;
    const code = { width: 21, height: 12 };
    const x = beside ? left + width - code.width : middleOf(area) - code.width / 2;
    const y = area.y + area.height - code.height - (beside ? 7 : 5);
    const textRoom = beside ? width - code.width - 6 : width;
    // Counts the rows that fit above the bar code, or above the label's foot when the code stands
    // beside them. On the can's label of 68 the code starts at 51, so (51 - 2 - 13) / 3.4 gives 10
    // rows.
    const rows = Math.floor(((beside ? area.y + area.height - 4 : y - 2) - area.y - 13) / 3.4);
    // The lengths cycle through 1, 0.85, 0.9 and 0.95, and the last row is short like the end of a
    // paragraph. Nothing is random, so a pack gives the same picture each time.
    const lengthOf = (row: number) => textRoom * (row === rows - 1 ? 0.55 : 1 - ((row * 7) % 4) * 0.05);
    const text = Array.from(
      { length: rows },
      (_, row) => `M${round(left)} ${round(area.y + 14 + row * 3.4)}h${round(lengthOf(row))}`,
    ).join('');
    // The same pattern for every pack, not derived from a number. The last bar ends at 19.9,
    // inside the white field of 21.
    const bars = [1, 2.2, 4, 5, 7, 8.4, 9.4, 11.4, 12.6, 14.4, 15.4, 17, 18.6, 19.4]
      .map((at, i) => `M${round(x + at)} ${round(y + 1.5)}v${code.height - 3}h${i % 3 ? 0.5 : 1}v${3 - code.height}z`)
      .join('');
    return (
      write(pack.brand, {
        x: left,
        y: area.y + 9.5,
        size: fit(pack.brand, 7, textRoom, 'bold'),
        fill: ink,
        weight: 'bold',
        align: 'left',
      }) +
      `<path d="${text}" stroke="${ink}" stroke-width="1.1" stroke-linecap="round" opacity=".45"/>` +
      `<path d="${rounded({ x, y, ...code }, 1)}" fill="#FFF"/><path d="${bars}" fill="${shadow}"/>`
    );
  };

/** The label by itself, large enough to read. */
function closeUp(pack: Pack, colours: PackColours) {
  // Lies around zero, because `place` scales and turns it about that point before moving it to the
  // middle of the disc.
  const label = { x: -23, y: -31, width: 46, height: 62 };
  // A label in the body's colour would merge with the disc, which takes that colour too unless the
  // body is white.
  const paper = colours.label === colours.body ? '#FFFDF8' : colours.label;
  return (
    `<circle cx="50" cy="82" r="47" fill="${colours.body === '#FFFFFF' ? plate : colours.body}"/>` +
    place(
      50,
      82,
      1.4,
      `<path d="${rounded({ ...label, x: label.x + 0.7, y: label.y + 1 }, 2)}" fill="${shadow}" opacity=".13"/>` +
        `<path d="${rounded(label, 2)}" fill="${paper}" ${contour}/>${printFront(pack, colours)(label)}`,
      -5,
    )
  );
}

/**
 * 500 by 820 is five times the canvas, so the pack fills the picture without being distorted.
 */
export function packshot({ angle = 'front', ...pack }: Pack & { angle?: PackAngle }) {
  return picture(500, 820, drawPack(pack, angle), `0 0 ${packCanvas.width} ${packCanvas.height}`);
}

/** A pack on its canvas, without the picture around it: for groups of packs. */
export function drawPack(pack: Pack, angle: PackAngle = 'front') {
  const colours: PackColours = packColours[pack.colours];
  if (angle === 'detail') return closeUp(pack, colours);
  return packShapes[pack.shape](colours, (angle === 'back' ? printBack : printFront)(pack, colours));
}
