// What a phone's scroll views do and the browser's don't: tell of drags and their end, snap, and refresh on a pull.
// It listens at the document, which also reaches the scroll views inside of lists.
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native';
import { UIManager } from 'react-native-web';

type ScrollElement = HTMLElement & { getScrollResponder: () => { props: ScrollViewProps } };
const isScrollView = (target: unknown): target is ScrollElement =>
  target instanceof HTMLElement && 'getScrollResponder' in target;
const propsOf = (view: ScrollElement) => view.getScrollResponder().props;

/** The nearest scroll view around an element. */
export function findScrollView(target: unknown, suits = (_: ScrollElement) => true): ScrollElement | undefined {
  if (isScrollView(target) && suits(target)) return target;
  return target instanceof Element ? findScrollView(target.parentElement, suits) : undefined;
}

const listen = <Name extends keyof DocumentEventMap>(name: Name, listener: (event: DocumentEventMap[Name]) => void) =>
  document.addEventListener(name, listener, { capture: true, passive: true });

const eventOf = (view: ScrollElement) =>
  ({
    timeStamp: Date.now(),
    nativeEvent: {
      contentOffset: { x: view.scrollLeft, y: view.scrollTop },
      contentSize: { width: view.scrollWidth, height: view.scrollHeight },
      layoutMeasurement: { width: view.offsetWidth, height: view.offsetHeight },
      velocity: { x: 0, y: 0 },
    },
  }) as NativeSyntheticEvent<NativeScrollEvent>;

// A scroll that the app asks for is no drag.
let hand: Event | undefined;
const isByHand = (view: ScrollElement) => hand && view.contains(hand.target as Node);
// Counted in frames: on a busy machine the scroll comes a second after the wheel that caused it.
const HAND_FRAMES = 30;
for (const name of ['wheel', 'touchmove', 'pointerdown'] as const) {
  listen(name, async event => {
    // A press on the scroll view itself is one on its bar.
    hand = name !== 'pointerdown' || isScrollView(event.target) ? event : undefined;
    for (let frame = 0; frame < HAND_FRAMES && hand === event; frame++) await new Promise(requestAnimationFrame);
    if (hand === event) hand = undefined;
  });
}

// A finger that rests keeps its view, also when something late pushes the page on under it.
listen('pointerdown', ({ target, pointerId }) => (target as Element).setPointerCapture(pointerId));
listen('pointermove', ({ target, pointerId, pointerType, movementX, movementY }) => {
  if (pointerType === 'mouse' && (movementX || movementY)) (target as Element).releasePointerCapture(pointerId);
});

function snap(view: ScrollElement) {
  const { horizontal, snapToOffsets = [] } = propsOf(view);
  const distanceTo = (offset: number) => Math.abs(offset - (horizontal ? view.scrollLeft : view.scrollTop));
  const [nearest] = [...snapToOffsets].sort((one, other) => distanceTo(one) - distanceTo(other));
  if (nearest !== undefined) view.scroll({ [horizontal ? 'left' : 'top']: nearest, behavior: 'smooth' });
}

const dragged = new WeakSet<ScrollElement>();
listen('scroll', event => {
  const view = event.target;
  if (!isScrollView(view) || dragged.has(view) || !isByHand(view)) return;
  dragged.add(view);
  propsOf(view).onScrollBeginDrag?.(eventOf(view));
});
listen('scrollend', ({ target: view }) => {
  if (!isScrollView(view)) return;
  if (dragged.delete(view)) {
    propsOf(view).onScrollEndDrag?.(eventOf(view));
    propsOf(view).onMomentumScrollBegin?.(eventOf(view));
    snap(view);
  }
  propsOf(view).onMomentumScrollEnd?.(eventOf(view));
});

// A layer that closes gives the focus back to the button that opened it; a phone doesn't scroll there.
const focusing = UIManager as unknown as { focus: (view: unknown) => void };
const { focus } = focusing;
focusing.focus = view =>
  view instanceof HTMLElement && view.role === 'button' ? view.focus({ preventScroll: true }) : focus(view);

const PULL_TO_REFRESH = 90;
const spinner = Object.assign(document.createElement('div'), { className: 'pull' });
const refreshOf = (view: ScrollElement) => propsOf(view).refreshControl?.props;
let pull: { view: ScrollElement; x: number; y: number; distance: number } | undefined;
let releasedAt = Number.NEGATIVE_INFINITY;

function grab(target: unknown, { clientX: x, clientY: y }: MouseEvent | Touch) {
  const view = findScrollView(target, around => Boolean(refreshOf(around)?.onRefresh));
  pull = view?.scrollTop === 0 && !refreshOf(view)?.refreshing ? { view, x, y, distance: 0 } : undefined;
}

function move({ clientX, clientY }: MouseEvent | Touch) {
  if (!pull) return;
  const down = clientY - pull.y;
  pull.distance = pull.view.scrollTop === 0 && down > Math.max(10, Math.abs(clientX - pull.x)) ? down : 0;
  const share = Math.min(1, pull.distance / PULL_TO_REFRESH);
  const { left, top, width } = pull.view.getBoundingClientRect();
  spinner.style.cssText = `left: ${left + width / 2}px; top: ${top + 32 * share}px; opacity: ${share}; rotate: ${share}turn`;
  if (!spinner.isConnected) document.body.append(spinner);
}

async function release({ timeStamp }: Event) {
  if (!pull) return;
  const { view, distance } = pull;
  pull = undefined;
  if (distance > 0) releasedAt = timeStamp;
  if (distance >= PULL_TO_REFRESH) {
    spinner.classList.add('refreshing');
    refreshOf(view)?.onRefresh?.();
    do await new Promise(resolve => setTimeout(resolve, 200));
    while (view.checkVisibility({ visibilityProperty: true }) && refreshOf(view)?.refreshing);
    spinner.classList.remove('refreshing');
  }
  spinner.remove();
}

listen('mousedown', event => grab(event.target, event));
listen('mousemove', move);
listen('mouseup', release);
listen('touchstart', ({ target, touches: [finger] }) => finger && grab(target, finger));
listen('touchmove', ({ touches: [finger] }) => finger && move(finger));
listen('touchend', release);
// Letting go of a pull presses nothing.
listen('click', event => event.timeStamp - releasedAt < 50 && event.stopPropagation());
