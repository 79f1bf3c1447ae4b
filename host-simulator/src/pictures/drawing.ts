import letters from './letters.json';

export interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

export const picture = (width: number, height: number, content: string, viewBox = `0 0 ${width} ${height}`) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${viewBox}" fill="none">${content}</svg>`;

export const round = (value: number) => Math.round(value * 100) / 100;

export const place = (x: number, y: number, scale: number, content: string, turn = 0) =>
  `<g transform="translate(${round(x)} ${round(y)})${turn ? ` rotate(${turn})` : ''} scale(${round(scale * 100) / 100})">${content}</g>`;

/** The outline of a rectangle whose upper and lower corners are rounded differently. */
export function rounded({ x, y, width, height }: Area, top = 0, bottom = top) {
  return (
    `M${x} ${y + top}a${top} ${top} 0 0 1 ${top} ${-top}h${width - 2 * top}a${top} ${top} 0 0 1 ${top} ${top}v${height - top - bottom}` +
    `a${bottom} ${bottom} 0 0 1 ${-bottom} ${bottom}h${2 * bottom - width}a${bottom} ${bottom} 0 0 1 ${-bottom} ${-bottom}z`
  );
}

/** The part of an outline that lies inside an area. An inner picture cuts it off, because clip paths need ids, and ids clash on a page with many pictures. */
export const cutOut = ({ x, y, width, height }: Area, outline: string, paint: string) =>
  `<svg x="${round(x)}" y="${round(y)}" width="${round(width)}" height="${round(height)}" viewBox="${round(x)} ${round(y)} ${round(width)} ${round(height)}" overflow="hidden">` +
  `<path d="${outline}" ${paint}/></svg>`;

export type Weight = 'light' | 'regular' | 'medium' | 'bold';

/** Units that the letters are drawn in, per font size. */
const em = 500;
const blank = [110, ''] as const;
function letter(weight: Weight, sign: string) {
  const known = letters[weight] as unknown as Record<string, readonly [number, string] | undefined>;
  return known[sign] ?? known[sign.toLowerCase()] ?? blank;
}

export const textWidth = (text: string, weight: Weight) =>
  [...text].reduce((sum, sign) => sum + letter(weight, sign)[0], 0) / em;

interface Writing {
  x: number;
  y: number;
  size: number;
  fill: string;
  weight?: Weight;
  align?: 'left' | 'middle';
}

/** Words as outlines: a picture can't use the page's fonts. */
export function write(text: string, { x, y, size, fill, weight = 'regular', align = 'middle' }: Writing) {
  let pen = 0;
  const outline = [...text]
    .map(sign => {
      const [width, shape] = letter(weight, sign);
      const drawn = shape && `M${pen} 0${shape}`;
      pen += width;
      return drawn;
    })
    .join('');
  const left = align === 'left' ? x : x - (textWidth(text, weight) * size) / 2;
  return `<path transform="translate(${round(left)} ${round(y)}) scale(${(size / em).toFixed(5)})" fill="${fill}" d="${outline}"/>`;
}
