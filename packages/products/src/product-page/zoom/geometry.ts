import { clamp } from '@qv/design-system';
/** Measured from the middle of the viewer. */
export interface Point {
  x: number;
  y: number;
}
export interface Size {
  width: number;
  height: number;
}
/** How large a picture is drawn, and where its middle lies. */
export interface Zoom extends Point {
  scale: number;
}

export const WHOLE: Zoom = { scale: 1, x: 0, y: 0 };

/** Beyond its limits a value follows the finger only a little. */
export function resist(value: number, least: number, most: number) {
  const within = clamp(value, least, most);
  return within + (value - within) / 3;
}

export const distance = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y);
export const middle = (a: Point, b: Point): Point => ({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 });

/** Changes the scale so that the spot of the picture which lay at `from` lies at `to`. */
export function zoomAround(zoom: Zoom, scale: number, from: Point, to = from): Zoom {
  const growth = scale / zoom.scale;
  return { scale, x: to.x - (from.x - zoom.x) * growth, y: to.y - (from.y - zoom.y) * growth };
}

/** How far a picture can move to each side before its edge comes into the viewer. */
export function getLeeway(scale: number, viewer: Size, picture = viewer): Point {
  const fit = Math.min(viewer.width / picture.width, viewer.height / picture.height);
  return {
    x: Math.max(0, (picture.width * fit * scale - viewer.width) / 2),
    y: Math.max(0, (picture.height * fit * scale - viewer.height) / 2),
  };
}
