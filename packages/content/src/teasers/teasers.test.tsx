/*
 * Shows whole pages on a simulated host and checks what teasers report to analytics and where they
 * lead. The helpers build the answer of the content service, and layOut pretends a position in the
 * window. The cases cover the order of press and navigation, the single report of a sighting, and
 * the place of an item within its parent.
 */
import { startCore } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { Linking, View } from 'react-native';
import { initContent } from '../index';

/**
 * One pattern answers for every page, so each test can choose its own contentID.
 */
const page = 'GET /content/api/module/by-identifier/:root/:id';
const pageOf = (...modules: object[]) => ({ [page]: { type: 'ContentContainer', data: { modules } } });
const images = { data: { landscape: { big: { url: '/a.png', width: 960, height: 480 } }, alt: 'Ein Bild' } };
/**
 * The headline serves as contentId too. What is passed in data comes last, so even an explicit
 * undefined replaces the default linkTarget.
 */
const teaser = (headline: string, data: object = {}, type = 'QVTeaser') => ({
  type,
  data: { headline, images, contentId: headline, contentVersion: 3, linkTarget: '/service/faq', ...data },
});

beforeAll(() => {
  startCore();
  initContent();
});

/** Lays the view out anew, somewhere in the window. */
async function layOut(testId: string, y: number) {
  // The mock answers at once and for every view, with a fixed size of 360 by 200.
  jest
    .spyOn(
      View.prototype as unknown as { measureInWindow: (answer: (...area: number[]) => void) => void },
      'measureInWindow',
    )
    .mockImplementation(answer => answer(0, y, 360, 200));
  // The event only prompts the measuring; the visible share is reckoned from the mocked area, not
  // from this layout.
  await fireEvent(screen.getByTestId(testId), 'layout', { nativeEvent: { layout: { width: 360, height: 200 } } });
}

test.each([
  ['/service/faq', 'start'],
  ['qvLink://scango', 'navigateToVevoVadEd'],
  ['https://jobs.qv.example', 'openURL'],
])('a teaser reports its press and then leads to %s', async (linkTarget, navigation) => {
  const host = startHost({ routes: pageOf(teaser('Los', { linkTarget, subHeadline: 'Jetzt' })) });
  // Linking.openURL is no call to the host, so its mock writes into the same list as the
  // subscription below. Only so can the order be compared.
  const steps: string[] = [];
  jest.spyOn(Linking, 'openURL').mockImplementation(async () => {
    steps.push('openURL');
  });
  host.show('ContentContainer', { contentID: `teaser-to-${navigation}` });
  const link = await screen.findByRole('link', { name: 'Los, Jetzt' });
  // Listening starts when the link is on screen, so calls made while the page loads are no steps.
  host.forget();
  const end = host.subscribe(() => steps.push(host.received.at(-1)?.name ?? ''));
  await userEvent.press(link);
  end();
  // The Set drops repeated names but keeps the order in which they first came.
  expect([...new Set(steps)]).toEqual(['trackContentEvent', navigation]);
  expect(host.calls('EventTracker', 'trackContentEvent')).toEqual([
    ['teaser_click', expect.objectContaining({ qvapp_content_link_target: linkTarget })],
  ]);
});

test('without a link a teaser goes nowhere, and counts as seen once', async () => {
  const host = startHost({ routes: pageOf(teaser('Still', { linkTarget: undefined })) });
  host.show('ContentContainer', { contentID: 'teaser-without-link' });
  await userEvent.press(await screen.findByRole('link', { name: 'Still' }));
  // With nowhere to go, the press is not reported either.
  expect(host.calls('EventTracker', 'trackContentEvent')).toEqual([]);
  // From -101 to 99 only 99 of 200 points are inside the window, a share of 0.495, which is not
  // above 0.5.
  await layOut('content-teaser-tile', -101);
  expect(host.calls('EventTracker', 'trackContentEvent')).toEqual([]);
  await layOut('content-teaser-tile', 0);
  // The tile is still visible here, so nothing changes and no second report follows.
  await layOut('content-teaser-tile', 50);
  // The empty default lets a missing event fail in the comparison below instead of in the
  // destructuring.
  const [[type, fields] = [], ...others] = host.calls('EventTracker', 'trackContentEvent') as [
    string,
    Record<string, string>,
  ][];
  expect([type, others]).toEqual(['teaser_seen', []]);
  expect(fields).toMatchObject({
    qvapp_content_title: 'Still',
    qvapp_content_content_version: '3',
    qvapp_content_content_type: 'Teaser',
    qvapp_content_position: 'undefined',
  });
  // Missing numbers and parents arrive as the text "undefined", while linkTarget is absent because
  // JSON.stringify leaves undefined fields out.
  expect(JSON.parse(fields?.qvapp_content_data ?? '')).toEqual({
    title: 'Still',
    type: 'teaser_seen',
    contentId: 'Still',
    contentVersion: '3',
    contentType: 'Teaser',
    position: 'undefined',
    parentId: 'undefined',
    parentVersion: 'undefined',
    origin: 'static',
  });
});

test.each([
  ['QVTeaserSlider', 'QVTeaser', 'TeaserSlider'],
  ['QVTeaserGroup', 'QVTeaser', 'TeaserGroup'],
  ['QVBannerSlider', 'QVBanner', 'BannerSlider'],
])('an item of a %s tells its place', async (type, itemType, contentType) => {
  const items = ['Eins', 'Zwei', 'Drei'].map(headline => teaser(headline, {}, itemType));
  const host = startHost({
    routes: pageOf({ type, data: { items, contentId: 'parent', contentVersion: 8, mobileViewportItemsPerRow: 2 } }),
  });
  host.show('ContentContainer', { contentID: type });
  // The third of three items has index 2, since positions count from zero.
  await userEvent.press(await screen.findByRole('link', { name: 'Drei' }));
  const [[, fields]] = host.calls('EventTracker', 'trackContentEvent') as [[string, Record<string, string>]];
  expect(fields).toMatchObject({ qvapp_content_content_type: contentType, qvapp_content_position: '2' });
  expect(JSON.parse(fields.qvapp_content_data ?? '')).toMatchObject({ parentId: 'parent', parentVersion: '8' });
});
