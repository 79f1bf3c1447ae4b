/*
 * Puts what a test hands over on a page of the simulated host, inside a scroll view with its own
 * listener registry, and then drives it by presses, scrolls and swipes. `showPage` comes first,
 * since the other gestures look for elements on the screen it drew. The async helpers move the
 * fake clock on before they return; `swipeTo` doesn't.
 */
import { registerComponent, ScrollListenerRegistryContext, unlistedScreen, useScrollListenerRegistry } from '@qv/core';
import { passTime, type SimulatedHost } from '@qv/host-simulator/testing';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Dimensions, ScrollView, View } from 'react-native';
import { clearCouponCodesForArticles } from './article-codes/product-store';

// For the tests of what other features' screens borrow. They need fake timers.

export const CODES = 'GET /coupons/v1/couponcodes';
export const PAGE = unlistedScreen('BorrowingPage');

function Page({ children }: { children: ReactNode }) {
  // Hands the page's scroll events on to whatever listens inside it; `scrollIntoSight` depends on
  // that.
  const registry = useScrollListenerRegistry();
  return (
    <ScrollListenerRegistryContext value={registry}>
      <ScrollView testID="page" onScroll={registry.notifyScrollListeners}>
        {children}
      </ScrollView>
    </ScrollListenerRegistryContext>
  );
}

export const settle = () => passTime(1000);

export async function showPage(host: SimulatedHost, draw: () => ReactNode) {
  act(clearCouponCodesForArticles);
  registerComponent(PAGE, () => <Page>{draw()}</Page>);
  host.show(PAGE);
  await settle();
  // A second round, for work that starts only at the end of the first.
  await settle();
}

export async function press(element: Parameters<typeof fireEvent.press>[0]) {
  fireEvent.press(element);
  await settle();
}

/** Every view then stands in the middle of the window. */
export async function scrollIntoSight() {
  // Answers at once with x 0, y 200, width 300 and height 100, and goes on doing so for later
  // measurements.
  jest.mocked((View.prototype as View).measureInWindow).mockImplementation(tell => tell(0, 200, 300, 100));
  fireEvent.scroll(screen.getByTestId('page'));
  await settle();
}

/**
 * In a window 400 wide, index 2 reports an offset of 800. The content is always given as ten
 * pages, so indexes run from 0 to 9.
 */
export function swipeTo(testID: string, index: number) {
  const { width, height } = Dimensions.get('window');
  fireEvent.scroll(screen.getByTestId(testID), {
    nativeEvent: {
      contentOffset: { x: index * width, y: 0 },
      contentSize: { width: 10 * width, height },
      layoutMeasurement: { width, height },
    },
  });
}

/** The ids of all of a slider's coupons, drawn yet or not. */
export const getSlides = (testID: string) =>
  screen.getByTestId(testID).props.data.map(({ couponId }: { couponId: number }) => couponId);

export const getRequests = (host: SimulatedHost, path: string) =>
  host.calls('Network', 'GET').flatMap(([url]) => (String(url).includes(path) ? String(url) : []));
