/*
 * Draws what is registered for the foot of a product's page and checks, for each test group, which
 * sliders appear and what they request or report. The shop is registered once, while the shared
 * cache is emptied before each test so that an earlier answer cannot take the place of a request.
 * `show` starts the host with its group before rendering, because the group is read while the
 * sliders are drawn.
 */
import { clearSharedCache } from '@qv/core';
import { passTime, startHost } from '@qv/host-simulator/testing';
import { getDetailEmbedding } from '@qv/integration';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { getEvents, getRequests, getWobs, startShop } from '../shop.test.setup';

jest.useFakeTimers();
beforeAll(startShop);
beforeEach(clearSharedCache);

const SIMILAR = 984906;

const PageFoot = () =>
  getDetailEmbedding('bottom').map(({ key, getEmbedding }) => (
    <View key={key}>{getEmbedding({ wob: 649007, gtin: 1 })}</View>
  ));

async function show(group: string) {
  const host = startHost({ abTestGroups: { 'RECO-6236': group } });
  render(<PageFoot />);
  await passTime(50);
  await passTime(50);
  return host;
}

// Comparing the whole list of requests also proves that nobody outside the test loads alternatives
// in vain.
test('outside the test only what is bought together is asked for', async () => {
  const host = await show('a');
  expect(screen.getAllByRole('header').map(({ props }) => props.children)).toEqual(['Wird oft zusammen gekauft']);
  expect(getRequests(host, '/wob/')).toEqual([
    '/product-recommendations/public/de/recommendations/composite-purchase/wob/649007',
  ]);
});

// One group is in lower case and one in upper case, so both spellings have to find their view.
test.each([
  ['b', 'tall tile'],
  ['C', 'wide tile'],
] as const)('group %s gets similar products, each as a %s', async (group, tile) => {
  const host = await show(group);
  expect(screen.getByText('Ähnliche Produkte')).toBeOnTheScreen();
  expect(getWobs(tile)).toContain(SIMILAR);
  fireEvent.press(screen.getByLabelText(String(SIMILAR)));
  expect(getEvents(host, 'recommendation.clicked')).toMatchObject([
    { context: { businessType: 'content-based-alternatives', pageType: 'productDetailPage', wob: 649007 } },
  ]);
});
