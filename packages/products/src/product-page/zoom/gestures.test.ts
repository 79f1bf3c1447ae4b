/*
 * Plays finger paths with made-up times into the gestures and checks the last scene that the
 * viewer was given. No view or real clock is involved: the viewer is a plain object that records
 * scenes and closing. Positions count from the middle of the viewer, and gestures within a test
 * share one running clock, so double taps depend on the order and length of the calls.
 */
import { createGestures, type Scene } from './gestures';

type Path = [fromX: number, fromY: number, toX: number, toY: number];

/** Three square pictures in a viewer of 400 by 800. */
function openViewer(startIndex = 1) {
  const shown = { scene: undefined as Scene | undefined, isClosed: false };
  // Following and settling both land here, so after a release the scene is the settled one, if the
  // gesture settled at all.
  const show = (scene: Scene) => {
    shown.scene = scene;
  };
  const gestures = createGestures(startIndex, () => ({
    count: 3,
    size: { width: 400, height: 800 },
    // Fits the width at 400 by 400. At scale 2.5 it measures 1000 by 1000, which leaves 300 to
    // each side and 100 up and down.
    getPictureSize: () => ({ width: 1000, height: 1000 }),
    follow: show,
    settle: show,
    close: () => {
      shown.isClosed = true;
    },
  }));
  let now = 0;

  /** Moves one finger along each path in that time, and lifts them after a pause. */
  function drag(paths: Path[], millis = 1000, pause = 0) {
    gestures.hold(
      paths.map(([x, y]) => ({ x, y })),
      now,
    );
    now += millis;
    gestures.move(
      paths.map(([, , x, y]) => ({ x, y })),
      now,
    );
    now += pause;
    gestures.release(now);
  }
  // Moves by 2, which is below the slop of 8 and so remains a tap.
  const tap = (x: number, y: number, millis = 100) => drag([[x, y, x + 2, y]], millis);
  return { shown, gestures, drag, tap };
}

/**
 * Without leeway the limits are -0 and 0, which toEqual tells apart; closeTo accepts either.
 */
const whole = (index: number) => ({ index, scale: 1, x: expect.closeTo(0), y: expect.closeTo(0), shift: 0 });

// A page turns when pull plus throw exceeds a third of the width, about 133. Pulling 60 in 1000 ms
// throws 10.8 further and stays; in 50 ms it throws 216 and turns. A pause of 200 ms counts as
// rest, so nothing is thrown.
test.each<[string, number, Path, number, number, number]>([
  ['a long drag turns the page', 1, [100, 0, -100, 30], 1000, 0, 2],
  ['also backwards', 1, [-100, 0, 100, 0], 1000, 0, 0],
  ['a short drag does not', 1, [0, 0, -60, 0], 1000, 0, 1],
  ['a flick does', 1, [0, 0, -60, 0], 50, 0, 2],
  ['unless the finger has stopped', 1, [0, 0, -60, 0], 50, 200, 1],
  ['nothing lies beyond the last page', 2, [200, 0, -200, 0], 50, 0, 2],
  ['a short drag down springs back', 1, [0, 0, 0, 60], 1000, 0, 1],
  ['so does a swipe up', 1, [0, 0, 0, -300], 50, 0, 1],
])('%s', (_, start, path, millis, pause, index) => {
  const { shown, drag } = openViewer(start);
  drag([path], millis, pause);
  expect(shown).toEqual({ scene: whole(index), isClosed: false });
});

test('a swipe down closes the viewer, but only moves a picture that is zoomed', () => {
  const { shown, drag, tap } = openViewer();
  tap(0, 0);
  tap(0, 0);
  // Moves 300 down, but settling limits it to the leeway of 100.
  drag([[0, 0, 0, 300]]);
  expect(shown).toMatchObject({ scene: { scale: 2.5, y: 100 }, isClosed: false });
  tap(0, 0);
  tap(0, 0);
  drag([[0, 0, 20, 200]]);
  expect(shown.isClosed).toBe(true);
});

test('a double tap zooms in on its spot; taps that are slow or far apart do nothing', () => {
  const { shown, tap } = openViewer();
  tap(-100, 0);
  tap(100, 0);
  // The second tap was 200 away from the first, and this one comes 500 ms after the second, beyond
  // the limit of 300.
  tap(100, 0, 500);
  expect(shown.scene).toBeUndefined();
  tap(100, 0);
  // The spot at 100 would move to 250 at scale 2.5, so the picture shifts by -150 to keep it in
  // place.
  expect(shown.scene).toMatchObject({ scale: 2.5, x: -150, y: 0 });
});

test.each([
  [20, { scale: 2, x: -100 }],
  [200, { scale: 5, x: expect.closeTo(-400) }],
  [10.5, whole(1)],
  [2, whole(1)],
])('fingers that spread from 10 to %d keep their spot, within the limits of the zoom', (reach, scene) => {
  const { shown, drag } = openViewer();
  drag([
    [90, 0, 100 - reach, 0],
    [110, 0, 100 + reach, 0],
  ]);
  // A reach of 200 asks for scale 20, which is shown as 10 and settles at 5. Reaches of 10.5 and 2
  // end below 1.1 and become whole again.
  expect(shown.scene).toMatchObject(scene);
});

test('the finger that is left of a pinch goes on without a jump, and never closes the viewer', () => {
  const { shown, gestures } = openViewer();
  const at = (...xs: number[]) => xs.map(x => ({ x, y: 0 }));
  gestures.hold(at(-20), 0);
  gestures.hold(at(-20, 20), 10);
  gestures.move(at(-40, 40), 100);
  gestures.hold(at(40), 110);
  gestures.move([{ x: 50, y: 300 }], 120);
  // The y of 300 goes far beyond the leeway, which is 0 at scale 2; only the release brings it
  // back.
  expect(shown.scene).toMatchObject({ scale: 2, x: 10, y: 300 });
  gestures.release(120);
  expect(shown).toMatchObject({ scene: { scale: 2, x: 10, y: 0 }, isClosed: false });
});

test('a zoomed picture stops at its edge; the next drag turns the page', () => {
  const { shown, drag, tap } = openViewer();
  tap(0, 0);
  tap(0, 0);
  drag([[190, 0, -190, 0]], 50);
  expect(shown.scene).toMatchObject({ index: 1, x: -300 });
  // Starts at the edge, at -300, so it pulls the page by 200 instead of moving the picture.
  drag([[100, 0, -100, 0]]);
  expect(shown.scene).toEqual(whole(2));
});
