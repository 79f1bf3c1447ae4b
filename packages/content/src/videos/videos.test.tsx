/*
 * Follows one video card through its whole life on a simulated host: consent pending, consent
 * given, a press, the player's rule for links, and consent gone again. The steps build on each
 * other, so their order matters.
 */
import { startCore } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { screen, userEvent } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { WebView } from 'react-native-webview';
import { initContent } from '../index';

// The mock draws nothing but records its props, which is how the test gets hold of the player's
// address and its load callback.
jest.mock('react-native-webview', () => ({ WebView: jest.fn(() => null) }));

test('a video plays in its card as soon as the customer allows it', async () => {
  startCore();
  initContent();
  const images = { data: { landscape: { big: { url: '/a.png', width: 960, height: 480 } } } };
  const video = {
    type: 'QVYouTubeVideo',
    data: { headline: 'Lieder', subHeadline: 'Für Kinder', videoId: 'a/b?c', images },
  };
  const host = startHost({
    routes: {
      'GET /content/api/module/by-identifier/:root/:id': { type: 'ContentContainer', data: { modules: [video] } },
    },
  });
  // Becomes the promise's resolver below, so the consent status stays open until the test answers
  // it.
  let answer = (_: Record<string, boolean>) => {};
  jest.spyOn(host.modules.Usercentrics, 'getDpsStatus').mockReturnValue(
    new Promise(resolve => {
      answer = resolve;
    }),
  );
  host.show('ContentContainer', { contentID: 'video' });

  expect(await screen.findByText(/Rechtliche Hinweise > Einwilligungserklärung/)).toBeOnTheScreen();
  expect(screen.queryByRole('link')).toBeNull();

  answer({ AQq1WcoQY: true });
  await userEvent.press(await screen.findByRole('link', { name: 'Video, Für Kinder, Lieder' }));
  expect(screen.queryByRole('link')).toBeNull();
  expect(host.calls('EventTracker', 'trackContentEvent')).toEqual([
    ['teaser_click', expect.objectContaining({ qvapp_content_link_target: 'video://a/b?c' })],
  ]);

  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const player = jest.mocked(WebView).mock.lastCall?.[0] as {
    source: { uri: string };
    onShouldStartLoadWithRequest: (request: object) => boolean;
  };
  // The id is encoded in the address, while the tracked link target above keeps it as it came.
  const address = player.source.uri;
  expect(address).toContain('/embed/a%2Fb%3Fc?');
  const load = (url: string, isTopFrame?: boolean) => player.onShouldStartLoadWithRequest({ url, isTopFrame });
  // In turn: the player's own address, an inner frame, a blank page that is refused without being
  // opened, a link in the top frame, and a request that names no frame and is treated like the top
  // one.
  expect([
    load(address),
    load('https://ads.example', false),
    load('about:blank'),
    load('https://channel.example', true),
    load('https://android.example'),
  ]).toEqual([true, true, false, false, false]);
  expect(openURL.mock.calls).toEqual([['https://channel.example'], ['https://android.example']]);

  jest.spyOn(host.modules.Usercentrics, 'getDpsStatus').mockResolvedValue({});
  host.open('Settings');
  host.close();
  expect(await screen.findByText(/Einwilligungserklärung/)).toBeOnTheScreen();
});
