/*
 * Shows the rating and review embeddings on a scrolling page in a simulated host, and lets tests
 * drive and read it. `openProduct` comes first, since it starts the modules and returns the host
 * that the readers at the end need. Opening, pressing and scrolling each let a second pass before
 * they return, so that what they set off can finish.
 */
import {
  clearSharedCache,
  registerComponent,
  ScrollListenerRegistryContext,
  startCore,
  unlistedScreen,
  useScrollListenerRegistry,
} from '@qv/core';
import { passTime, type SimulatedHost, startHost } from '@qv/host-simulator/testing';
import { type DetailEmbeddingProps, getDetailEmbedding, getScrollableDetailEmbedding } from '@qv/integration';
import { fireEvent, screen } from '@testing-library/react-native';
import { Fragment } from 'react';
import { ScrollView, View } from 'react-native';
import { startReviews } from '../start';

// For the tests of what the product page borrows. They need fake timers.

export const SHAMPOO = { wob: 649007, gtin: 1, ratingValue: 4.3, ratingCount: 12 };
export const scrollToReviews = jest.fn();
const PAGE = unlistedScreen('BorrowingPage');

/**
 * Both kinds of embedding get the same product and the same `scrollToReviews`, and a scroll of the
 * page reaches whoever listens at the registry.
 */
function Page(product: DetailEmbeddingProps) {
  const registry = useScrollListenerRegistry();
  return (
    <ScrollListenerRegistryContext value={registry}>
      <ScrollView testID="page" onScroll={registry.notifyScrollListeners}>
        {[...getScrollableDetailEmbedding('rating'), ...getDetailEmbedding('review')].map(({ key, getEmbedding }) => (
          <Fragment key={key}>{getEmbedding(product, scrollToReviews)}</Fragment>
        ))}
      </ScrollView>
    </ScrollListenerRegistryContext>
  );
}

export const settle = () => passTime(1000);

export async function openProduct(
  surroundings?: Parameters<typeof startHost>[0],
  product: DetailEmbeddingProps = SHAMPOO,
) {
  startCore();
  startReviews();
  const host = startHost(surroundings);
  // What an earlier test has loaded must not answer for this one.
  clearSharedCache();
  // The mock is shared by all tests of a file; without this its calls would add up.
  scrollToReviews.mockClear();
  registerComponent(PAGE, () => <Page {...product} />);
  host.show(PAGE);
  await settle();
  return host;
}

export async function press(element: Parameters<typeof fireEvent.press>[0]) {
  fireEvent.press(element);
  await settle();
}

/** Every view then stands so far below the window's top. */
export async function scrollViewsTo(top: number) {
  // Measuring answers x 0, y `top`, 300 wide and 100 high. The scroll event then gives the
  // listeners a reason to look again.
  jest.mocked((View.prototype as View).measureInWindow).mockImplementation(tell => tell(0, top, 300, 100));
  fireEvent.scroll(screen.getByTestId('page'));
  await settle();
}

/**
 * Without launch parameters only the title is left, and `url` reads as undefined.
 */
export const getOpenedPage = ({ front }: SimulatedHost) => ({
  title: front?.title,
  ...JSON.parse(front?.launchParameters ?? '{}'),
});

/**
 * Keeps order and repeats, so a test can see a group that was reported twice.
 */
export const getReportedGroups = (host: SimulatedHost, report: 'Assignment' | 'Participation', testId: string) =>
  host.calls('TrackingApi', `trackAbTest${report}`).flatMap(([id, group]) => (id === testId ? [group] : []));

/**
 * The details are the fourth argument, as JSON; an action sent without them gives an empty object.
 */
export const getUserActions = (host: SimulatedHost, type: string) =>
  host
    .calls('EventTracker', 'trackUserAction')
    .filter(([sent]) => sent === type)
    .map(([, , , keyword]) => JSON.parse(String(keyword ?? '{}')));
