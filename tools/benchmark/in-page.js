// Runs in the phone's page before the app, and gives the benchmark its eyes there: `probe`.
localStorage.clear();

let commits = 0;
let drawings;

const COMPONENT_HAS_RUN = 1;
const isGridTile = ({ memoizedProps }) => memoizedProps?.tile?.metadata?.gridPosition !== undefined;

/** Visits the components of a commit: all of them, or only the branches that React has worked on. */
function visit(fiber, see, { all }, tile) {
  const own = tile ?? (isGridTile(fiber) ? fiber : undefined);
  if (own) see(own, fiber);
  if (!all && fiber.child === fiber.alternate?.child) return;
  for (let child = fiber.child; child; child = child.sibling) visit(child, see, { all }, own);
}

const nameOf = ({ memoizedProps: { tile } }) => (tile.wob ? `article ${tile.wob}` : `coupon ${tile.metadata.id}`);

// React tells its developer tools of every commit, in a release build too.
window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
  supportsFiber: true,
  inject: () => 1,
  onCommitFiberRoot(_renderer, { current }) {
    commits += 1;
    if (!drawings) return;
    const note = (tile, { flags }) => flags & COMPONENT_HAS_RUN && drawings.add(nameOf(tile));
    visit(current, note, { all: false });
  },
};

const fiberOf = element => element[Object.keys(element).find(key => key.startsWith('__reactFiber'))];
const grid = () => document.querySelector('[data-testid=product-grid]');
const wait = millis => new Promise(resolve => setTimeout(resolve, millis));

/** The mounted tiles of the grid, each with its place. */
function getPlaces() {
  let root = fiberOf(grid());
  while (root.return) root = root.return;
  const places = {};
  const note = tile => Object.assign(places, { [nameOf(tile)]: tile.memoizedProps.tile.metadata.gridPosition });
  visit(root.stateNode.current, note, { all: true });
  return places;
}

window.probe = {
  /** Until nothing has been drawn or told to the host for a while. Counted in turns, which a busy machine stretches. */
  async settle(turns) {
    for (let [quiet, left, last] = [0, 3000]; quiet < turns; left -= 1) {
      if (left === 0) throw new Error("The screen doesn't come to rest");
      const now = `${commits} ${host.received.length}`;
      [quiet, last] = [now === last ? quiet + 1 : 0, now];
      await wait(20);
    }
  },

  async until(isReached, what) {
    for (let left = 6000; !isReached(); left -= 1) {
      if (left === 0) throw new Error(`Waited in vain for ${what}`);
      await wait(10);
    }
  },

  scrollToEnd() {
    grid().scrollTop = grid().scrollHeight;
  },

  /** Notes which tiles have a part drawn from now on; `stop` tells. */
  watchTiles(button) {
    let pressed = fiberOf(button);
    while (!isGridTile(pressed)) pressed = pressed.return;
    const [own, before] = [nameOf(pressed), getPlaces()];
    drawings = new Set();
    probe.stop = () => ({ own, before, after: getPlaces(), drawn: [...drawings] });
  },
};

// No start page beneath the screen: its work would count as the screen's.
Object.defineProperty(window, 'host', {
  configurable: true,
  set(host) {
    Object.defineProperty(window, 'host', { value: host });
    const { switchTab } = host;
    host.switchTab = () => {
      host.switchTab = switchTab;
      probe.isStarted = true;
    };
  },
});
