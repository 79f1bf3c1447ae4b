import { clamp } from '@qv/design-system';
import { distance, getLeeway, middle, type Point, resist, type Size, WHOLE, type Zoom, zoomAround } from './geometry';

/** Less than this looks whole, and so must page and close like a whole picture. */
const LEAST_SCALE = 1.1;
const MOST_SCALE = 5;
const DOUBLE_TAP = { scale: 2.5, millis: 300, distance: 40 };
/** A finger that moves less than this taps. */
const SLOP = 8;
/** A finger that is lifted in motion throws: as far as it would have got in this time. */
const THROW_MILLIS = 180;
/** A finger that hasn't moved for so long has stopped. */
const REST_MILLIS = 80;
const CLOSING_DISTANCE = 140;

/** What the viewer shows: one picture at some zoom, its page pulled aside by `shift`. */
export interface Scene extends Zoom {
  index: number;
  shift: number;
}

export interface Viewer {
  count: number;
  size: Size;
  /** Unknown until the picture has loaded. */
  getPictureSize: (index: number) => Size | undefined;
  /** Shows the scene at once, under the fingers. */
  follow: (scene: Scene) => void;
  /** Glides to the scene: the fingers have let go. */
  settle: (scene: Scene) => void;
  close: () => void;
}

/** A gesture stays what it began as, except that a second finger may turn it into a pinch. */
type Gesture = 'tap' | 'page' | 'close' | 'pan' | 'pinch';

const still: Point = { x: 0, y: 0 };

/** Turns fingers into scenes: pinch and double tap zoom, a drag moves the picture or pages, a swipe down closes. */
export function createGestures(startIndex: number, getViewer: () => Viewer) {
  let scene: Scene = { ...WHOLE, index: startIndex, shift: 0 };
  let gesture: Gesture = 'tap';
  /** How things stood when the last finger came or went. */
  let grip = { scene, fingers: [] as readonly Point[] };
  let last = { point: still, time: 0, velocity: still };
  let lastTap: { point: Point; time: number } | undefined;

  function leewayAt(scale: number) {
    const { size, getPictureSize } = getViewer();
    return getLeeway(scale, size, getPictureSize(scene.index));
  }

  function settle(index: number, { scale, x, y }: Zoom = WHOLE) {
    const leeway = leewayAt(scale);
    scene = { index, scale, x: clamp(x, -leeway.x, leeway.x), y: clamp(y, -leeway.y, leeway.y), shift: 0 };
    getViewer().settle(scene);
  }

  const turnPage = (step: number) => settle(clamp(scene.index + step, 0, getViewer().count - 1));
  const hasPageAt = (shift: number) => (shift > 0 ? scene.index > 0 : scene.index < getViewer().count - 1);
  const pull = (shift: number) => (hasPageAt(shift) ? shift : resist(shift, 0, 0));

  function recognise({ x, y }: Point): Gesture {
    if (Math.hypot(x, y) < SLOP) return 'tap';
    if (scene.scale > 1) return 'pan';
    return Math.abs(x) > Math.abs(y) ? 'page' : 'close';
  }

  function drag(by: Point): Partial<Scene> {
    const from = grip.scene;
    if (gesture === 'page') return { shift: from.shift + pull(by.x) };
    if (gesture === 'close') return { y: from.y + resist(by.y, 0, Number.POSITIVE_INFINITY) };
    // The finger that is left of a pinch moves the picture freely.
    if (gesture === 'pinch') return { x: from.x + by.x, y: from.y + by.y };
    const leeway = leewayAt(from.scale);
    const y = resist(from.y + by.y, -leeway.y, leeway.y);
    // Only a drag that begins at the picture's edge pulls its page: who looks around mustn't lose the picture.
    const isAtEdge = from.x * Math.sign(by.x) > leeway.x - 1;
    return isAtEdge
      ? { x: from.x, y, shift: pull(by.x) }
      : { x: resist(from.x + by.x, -leeway.x, leeway.x), y, shift: 0 };
  }

  function tap(point: Point, time: number) {
    const isSecond =
      lastTap && time - lastTap.time < DOUBLE_TAP.millis && distance(point, lastTap.point) < DOUBLE_TAP.distance;
    lastTap = isSecond ? undefined : { point, time };
    if (isSecond) settle(scene.index, scene.scale > 1 ? WHOLE : zoomAround(scene, DOUBLE_TAP.scale, point));
  }

  function letGo(velocity: Point) {
    const { size, close } = getViewer();
    const thrown = { x: velocity.x * THROW_MILLIS, y: velocity.y * THROW_MILLIS };
    if (gesture === 'close' && scene.y + thrown.y > CLOSING_DISTANCE) return close();
    // Only a page that is pulled already can be thrown, and only the way that it is pulled.
    const reach = (scene.shift + thrown.x) * Math.sign(scene.shift);
    if (reach > size.width / 3 && hasPageAt(scene.shift)) return turnPage(-Math.sign(scene.shift));
    if (gesture === 'pan') return settle(scene.index, { ...scene, x: scene.x + thrown.x, y: scene.y + thrown.y });
    const scale = scene.scale < LEAST_SCALE ? 1 : Math.min(scene.scale, MOST_SCALE);
    settle(scene.index, zoomAround(scene, scale, last.point));
  }

  return {
    /** A finger has come or gone; these are on the glass now. */
    hold(fingers: readonly Point[], time: number) {
      const [first, second] = fingers;
      if (!first) return;
      if (second) gesture = 'pinch';
      grip = { scene, fingers };
      if (gesture !== 'pinch') last = { point: first, time, velocity: still };
    },

    move([first, second]: readonly Point[], time: number) {
      const [firstWas, secondWas] = grip.fingers;
      if (!first || !firstWas) return;
      if (second && secondWas) {
        const spread = distance(first, second) / (distance(firstWas, secondWas) || 1);
        const scale = resist(grip.scene.scale * spread, 1, MOST_SCALE);
        last = { point: middle(first, second), time, velocity: still };
        scene = { ...scene, ...zoomAround(grip.scene, scale, middle(firstWas, secondWas), last.point) };
      } else {
        const by = { x: first.x - firstWas.x, y: first.y - firstWas.y };
        if (gesture === 'tap') gesture = recognise(by);
        if (gesture === 'tap') return;
        const millis = Math.max(1, time - last.time);
        const velocity = { x: (first.x - last.point.x) / millis, y: (first.y - last.point.y) / millis };
        if (gesture !== 'pinch') last = { point: first, time, velocity };
        scene = { ...scene, ...drag(by) };
      }
      getViewer().follow(scene);
    },

    /** The last finger has gone. */
    release(time: number) {
      if (gesture === 'tap') tap(last.point, time);
      else letGo(time - last.time < REST_MILLIS ? last.velocity : still);
      gesture = 'tap';
    },

    /** The system has taken the fingers away, or the viewer has changed its size. */
    reset() {
      gesture = 'tap';
      turnPage(0);
    },

    turnPage,
  };
}
