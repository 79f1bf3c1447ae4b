/*
 * Draws the pictures for error and empty screens as SVG text on a canvas of 200 by 200. Small
 * helpers turn path data into stroked or filled elements, and larger ones combine these into a
 * bottle, a label or a keyhole. SVG paints in document order, so the order in which the strings
 * are joined decides what covers what: disc, shelf, then the objects from back to front. The table
 * is built once, when the module loads, and `illustration` only wraps the chosen entry in a
 * picture.
 */
import { honey, ink, paper, plate } from './colours';
import { picture, place, rounded } from './drawing';
import { qv } from './marks';

const line = `stroke="${ink}" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"`;
/**
 * A dash of length zero shows only its caps, so the round caps from `line` turn this into dots 2.5
 * wide, one every 5 units.
 */
const dots = 'stroke-dasharray="0 5"';

/**
 * `more` lands in the same element as the attributes of `line`. To change width or colour, pass a
 * `style`: CSS wins over attributes, while a second `stroke-width` attribute would make the SVG
 * malformed. Without a fill in `more`, the path inherits "none" from the picture and shows what
 * lies behind it.
 */
const stroke = (path: string, more = '') => `<path d="${path}" ${line} ${more}/>`;
const shape = (path: string, fill = paper) => stroke(path, `fill="${fill}"`);
const solid = (path: string, fill = ink) => `<path d="${path}" fill="${fill}"/>`;
const box = (x: number, y: number, width: number, height: number, top = 0, bottom = top) =>
  rounded({ x, y, width, height }, top, bottom);

const disc = `<circle cx="100" cy="96" r="82" fill="${plate}"/>`;
/**
 * The line is 2.5 thick and a bottle ends at 174, so their contours overlap and no gap shows.
 * 'not-found' passes 136 and lifts its row by the same 39 units.
 */
const shelf = (y = 175) => stroke(`M13 ${y}H187`);

/** The honey label, around its own middle. Its two lines are what it says; without them it is blank. */
function label(x: number, y: number, { width = 46, height = 34, turn = 0, says = true } = {}) {
  // A width of 46 gives lines from -13 to 13 and from -13 to 3. A label that says something must
  // be wider than 30, or its second line would run backwards.
  const left = -width / 2;
  return (
    `<g transform="translate(${x} ${y}) rotate(${turn})">${shape(box(left, -height / 2, width, height, 2), honey)}` +
    `${says ? stroke(`M${left + 10} -4H${-left - 10}M${left + 10} 5H${-left - 20}`) : ''}</g>`
  );
}

/** A bottle on the shelf; `x` is its left edge. */
const bottle = (x: number, label = '', width = 56, height = 92) => {
  // With the default height of 92 the body starts at 82 and the neck at 52. The neck is 31 high,
  // so it ends one unit behind the body and leaves no seam.
  const top = 174 - height;
  // Painted twice: first as a fill, and at the end as a contour over shade and label, so that a
  // label reaching the sides doesn't hide the edge. The label uses the coordinates around the
  // bottle, not ones that start at its corner.
  const body = box(x, top, width, height, 16, 9);
  return (
    solid(box(x + width / 2 - 15, top - 30, 30, 31, 5, 0)) +
    solid(body, paper) +
    solid(
      `M${x + width * 0.74} ${top + 1}a15 15 0 0 1 ${width * 0.26 - 1} 15v${height - 25}a8 8 0 0 1 -8 8h${8 + 1 - width * 0.26}z`,
      plate,
    ) +
    label +
    stroke(body)
  );
};

/** A torn edge from right to left. */
const torn = (teeth: number, width: number, depth: number) => `l${-width} ${depth}l${-width} ${-depth}`.repeat(teeth);

/** A keyhole with the label behind it. */
const keyhole = (x: number, y: number, scale = 1) =>
  place(x, y, scale, `${shape('M-9 13a18 18 0 1 1 18 0L15 38H-15Z', honey)}${stroke('M-9 -6H9M-9 3H3')}`);

const onShelf = (...layers: string[]) => disc + shelf() + layers.join('');
/**
 * The zero point of the layers lands at `x`, `y`, and they turn around it, clockwise in degrees. A
 * turn of 0 only moves them.
 */
const turned = (x: number, y: number, turn: number, ...layers: string[]) => place(x, y, 1, layers.join(''), turn);

export const illustrations = {
  // The label fell off.
  error: onShelf(
    bottle(52, stroke('M53 108H107M53 150H107', dots)),
    turned(
      138.5,
      147,
      17,
      shape('M-24 -20H24V20H-14L-24 10Z', honey),
      shape('M-24 10H-14V20Z'),
      stroke('M-12 -7H12M-12 3H3'),
    ),
  ),
  // It hangs upside down.
  'server-error': onShelf(
    bottle(66, turned(100, 128, 187, shape(box(-29, -20, 58, 40, 2), honey), place(-16, -9, 0.64, qv(ink))), 68, 100),
  ),
  // It lies below a gap.
  'not-found':
    disc +
    shelf(136) +
    turned(
      0,
      -39,
      0,
      bottle(25, solid(box(25, 126, 44, 24)), 44, 74),
      stroke(box(81, 104, 40, 69, 6), dots),
      shape(box(135, 130, 44, 44, 2, 9)),
      solid(box(131, 112, 52, 18, 4, 1)),
      solid(box(135, 142, 44, 17)),
    ) +
    label(101, 158, { turn: -8, width: 48, height: 32 }),
  // Its string is cut.
  'no-connection': onShelf(
    bottle(42, '', 60, 96),
    stroke('M57 82q15 7 30 0M87 82c16-2 27 8 28 24M115 106l-5 5M115 106l4 6'),
    turned(
      146,
      148,
      -16,
      shape('M-30 0-18 -18H28V18H-18Z', honey),
      shape('M-13.5 0a3.5 3.5 0 1 0 -7 0a3.5 3.5 0 1 0 7 0Z'),
      stroke('M-3 -5H18M-3 5H8'),
    ),
    stroke('M130 152c-12 4-18-4-12-12 3-4 3-7 1-11M119 129l-4-4M119 129l4-5'),
  ),
  // It faded to a dashed outline.
  'session-over': onShelf(
    bottle(
      66,
      `<g opacity=".4">${solid(box(76, 105, 48, 42, 2), honey)}</g>${stroke(box(76, 105, 48, 42, 2), 'stroke-dasharray="5 5.5"')}`,
      68,
      100,
    ),
  ),
  // Blank under a magnifier.
  'no-results': onShelf(
    label(88, 142, { width: 90, height: 65, says: false }),
    stroke('M129 121l31 33', 'style="stroke-width:10"'),
    `<circle cx="104" cy="95" r="38" fill="#FBE7BE" stroke="${ink}" stroke-width="5"/>`,
    stroke('M80 90a25 25 0 0 1 17-18', `style="stroke:${paper};stroke-width:5"`),
  ),
  // Only the torn edge is left.
  'no-coupons': onShelf(
    shape(box(60, 52, 80, 122, 5)),
    solid(box(83, 44, 34, 15, 4)),
    shape(`M72 72H128V92${torn(6, 4.667, -4)}Z`, honey),
    stroke('M72 104V158H128V104', dots),
  ),
  // Blank on a basket, a notepad, a parcel, a till roll, an envelope, a bell.
  'empty-cart': onShelf(
    stroke('M66 106 82 63a5 5 0 0 1 5-3h26a5 5 0 0 1 5 3L134 106'),
    shape('M47 117H153L143 167a9 9 0 0 1-9 7H66a9 9 0 0 1-9-7Z'),
    solid(box(41, 105, 118, 14, 4)),
    label(100, 146, { width: 52, height: 30, says: false }),
  ),
  'empty-list': onShelf(
    shape(box(58, 50, 84, 124, 6)),
    solid(box(57, 49, 86, 22, 7, 0)),
    stroke('M76 41V55M92 41V55M108 41V55M124 41V55'),
    stroke('M73 140H127M73 154H127', `style="stroke:${plate};stroke-width:4"`),
    label(100, 104, { width: 56, height: 36, says: false }),
  ),
  'no-orders': onShelf(
    shape('M48 96 60 74H140L152 96Z'),
    shape(box(48, 96, 104, 78, 0, 4)),
    solid('M90 96 92 74H108L110 96V114H90Z'),
    label(100, 145, { width: 56, height: 32, says: false }),
  ),
  'no-receipts': onShelf(
    shape(`M58 80H120V168${torn(6, 5.167, 5)}Z`),
    shape('M58 52H132a11 22 0 0 1 0 44H58a11 22 0 0 1 0-44Z'),
    shape('M132 52a11 22 0 0 1 0 44a11 22 0 0 1 0-44Z'),
    solid('M132 65a4.5 9 0 0 1 0 18a4.5 9 0 0 1 0-18Z'),
    label(89, 130, { width: 42, height: 30, says: false }),
  ),
  'no-address': onShelf(
    shape(box(40, 92, 120, 82, 5)),
    stroke('M42 95 93 129a13 13 0 0 0 14 0L158 95'),
    label(100, 143, { width: 54, height: 32, says: false }),
  ),
  'no-messages': onShelf(
    solid('M84 157v3a16 14 0 0 0 32 0v-3Z'),
    solid(box(94, 45, 12, 13, 6, 0)),
    shape(
      'M100 56c25 0 38 18 38 42 0 28 4 38 14 50a4 4 0 0 1-3 7H51a4 4 0 0 1-3-7c10-12 14-22 14-50 0-24 13-42 38-42Z',
    ),
    label(100, 116, { width: 50, height: 32, says: false }),
  ),
  // Behind a keyhole.
  'logged-out': onShelf(
    stroke('M70 92V74a30 30 0 0 1 60 0V92', 'style="stroke-width:10"'),
    shape(box(46, 90, 108, 84, 9)),
    keyhole(100, 122),
  ),
  'no-card': onShelf(shape(box(36, 92, 128, 82, 8)), solid(box(35, 104, 130, 14)), keyhole(100, 138.5, 0.8)),
  // Two labels as speech bubbles.
  'customer-service': onShelf(
    shape('M42 56H122a5 5 0 0 1 5 5V103a5 5 0 0 1-5 5H72L56 124V108H42a5 5 0 0 1-5-5V61a5 5 0 0 1 5-5Z', honey),
    stroke('M53 75H111M53 89H90'),
    shape('M92 120H160a5 5 0 0 1 5 5V153a5 5 0 0 1-5 5H156V174L140 158H92a5 5 0 0 1-5-5V125a5 5 0 0 1 5-5Z'),
    stroke('M111 139h.1M126 139h.1M141 139h.1', 'style="stroke-width:8"'),
  ),
};
/**
 * Taken from the keys of the table, so a new entry becomes a valid name by itself.
 */
export type Illustration = keyof typeof illustrations;

/** The picture of a screen that has nothing else to show: each tells what happened to the label. */
export const illustration = (name: Illustration) => picture(200, 200, illustrations[name]);
