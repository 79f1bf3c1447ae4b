/*
 * Writes addresses for the shop's pictures and draws the picture that an address describes. The
 * Url functions put a gallery's name and its details into the path; picture takes the path apart
 * and hands the details to the gallery of that name. Nothing is stored in between, so both sides
 * must agree on the order of the pieces.
 */
import { type Article, assortment } from './assortment';
import { backdrops, ink, packColours } from './colours';
import { picture as draw } from './drawing';
import { type Illustration, illustration, illustrations } from './illustrations';
import { brandLogo, seal } from './logos';
import { mark, marks } from './marks';
import { type Pack, type PackAngle, packAngles, packShapes, packshot } from './packshot';
import { type Scene, scene, sceneFormats } from './scenes';
import { type Sign, signs } from './signs';
import { isRoom, type Room, snapshot } from './snapshots';

const host = 'https://images.qv.example/';
/**
 * Encodes each piece by itself, so that a slash inside a name doesn't split it: "A/B" becomes
 * "A%2FB".
 */
const address = (...pieces: (string | number)[]) => host + pieces.map(encodeURIComponent).join('/');
/**
 * Asks for own keys only, so a piece such as "constructor" finds nothing, and narrows the piece to
 * a key of the table.
 */
const has = <T extends object>(table: T, key = ''): key is Extract<keyof T, string> => Object.hasOwn(table, key);

/**
 * The front view is left out of the address; the packshots gallery fills it in again when the last
 * piece is missing.
 */
export const packshotUrl = ({ shape, colours, brand, kind, amount, sign }: Pack, angle: PackAngle = 'front') =>
  address('packshots', shape, colours, brand, kind, amount, sign, ...(angle === 'front' ? [] : [angle]));
export const sceneUrl = ({
  ground,
  format,
  articles,
}: Omit<Scene, 'packs'> & { articles: readonly Pick<Article, 'wob'>[] }) =>
  address('scenes', ground, format, ...articles.map(({ wob }) => wob));
export const snapshotUrl = ({ wob }: Pick<Article, 'wob'>, room: Room, number: number) =>
  address('snapshots', wob, room, number);
export const illustrationUrl = (name: Illustration) => address('illustrations', name);
export const brandLogoUrl = ({ brand, colours, sign }: Pick<Pack, 'brand' | 'colours' | 'sign'>) =>
  address('brands', brand, colours, sign);
export const sealUrl = (word: string, sign: Sign) => address('seals', word, sign);
export const swatchUrl = (colours: Pack['colours']) => address('swatches', colours);

/** The address as the shop's services send it, with a place for the size that the app wants. */
export const urlTemplate = (url: string) => url.replace(host, `${host}{transformations}/`);

/** The sign on the host's filter button. */
const controls = () =>
  draw(
    24,
    24,
    `<path d="M3 8H21M3 16H21" stroke="${ink}" stroke-width="1.75" stroke-linecap="round"/>` +
      `<path d="M15 5.4a2.6 2.6 0 1 1 0 5.2 2.6 2.6 0 0 1 0-5.2ZM9 13.4a2.6 2.6 0 1 1 0 5.2 2.6 2.6 0 0 1 0-5.2Z" fill="${ink}"/>`,
  );

/** The one picture that moves, and the one on somebody else's host. */
const ANIMATION_URL = 'https://animations.example/bouncing-ball.gif';
const bouncingBall = () =>
  draw(
    100,
    100,
    `<circle cx="50" cy="20" r="16" fill="${ink}"><animate attributeName="cy" values="20;80;20" dur="1.2s" repeatCount="indefinite"/></circle>`,
  );

type Pieces = (string | undefined)[];
/**
 * Pieces come from an address and can be missing or unknown, so each gallery checks them before it
 * draws and gives undefined where they don't fit.
 */
const galleries: Record<string, (...pieces: Pieces) => string | undefined> = {
  packshots: (shape, colours, brand, kind, amount, sign, view = 'front') => {
    const angle = packAngles.find(known => known === view);
    // A brand is required, whereas kind and amount may be missing and are then drawn as empty
    // texts.
    if (!has(packShapes, shape) || !has(packColours, colours) || !has(signs, sign) || !angle || !brand) return;
    return packshot({ shape, colours, brand, kind: kind ?? '', amount: amount ?? '', sign, angle });
  },
  scenes: (ground, format, ...wobs) => {
    if (!has(backdrops, ground) || !has(sceneFormats, format)) return;
    // A single unknown article drops the whole scene. An address without articles passes, since
    // every is true for an empty list, and gives a scene without packs.
    const packs = wobs.map(wob => assortment.find(article => article.wob === Number(wob)));
    return packs.every(pack => pack !== undefined) ? scene({ ground, format, packs }) : undefined;
  },
  snapshots: (wob, room, number) => {
    const pack = assortment.find(article => article.wob === Number(wob));
    return pack && isRoom(room) ? snapshot(pack, room, Number(number)) : undefined;
  },
  illustrations: name => (has(illustrations, name) ? illustration(name) : undefined),
  brands: (brand, colours, sign) =>
    brand && has(packColours, colours) && has(signs, sign) ? brandLogo(brand, colours, sign) : undefined,
  seals: (word, sign) => (word && has(signs, sign) ? seal(word, sign) : undefined),
  swatches: colours =>
    has(packColours, colours)
      ? draw(36, 36, `<circle cx="18" cy="18" r="18" fill="${packColours[colours].body}"/>`)
      : undefined,
  marks: name => (has(marks, name) ? mark(name) : undefined),
  signs: name => (name === 'controls' ? controls() : undefined),
};

/** Draws what an address of the sample back end stands for. Sizes in front of it, or behind a question mark, don't matter to a drawing. */
export function picture(url: string) {
  // Compared first, because this address doesn't start with the host and the next line would turn
  // it away.
  if (url === ANIMATION_URL) return bouncingBall();
  if (!url.startsWith(host)) return;
  try {
    // The order matters: the query is cut off and the path split while still encoded, so a
    // question mark or slash that belongs to a name survives until decodeURIComponent restores it.
    const pieces = url
      .slice(host.length)
      .replace(/[?#].*/, '')
      .split('/')
      .map(decodeURIComponent);
    // The first piece that names a gallery starts the description. In "400x400/swatches/red" that
    // is index 1, so swatches gets "red". If none does, the index is -1, no gallery is found and
    // the result is undefined.
    const at = pieces.findIndex(piece => has(galleries, piece));
    return galleries[pieces[at] ?? '']?.(...pieces.slice(at + 1));
  } catch {
    // An address that is badly encoded shows nothing.
  }
}
