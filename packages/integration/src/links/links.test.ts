/*
 * Checks how links are handed out: by order among the registered providers, then to the phone when
 * none takes them. Providers live in a module-wide list that outlasts a test, so what the first
 * test leaves registered is still there in the second.
 */
import { expectConsoleError, startHost } from '@qv/host-simulator/testing';
import { Linking } from 'react-native';
import { deregisterLinkProvider, followQvLink, registerLinkProvider } from './link-providers';
import { registerMobileAppWebViewLinks } from './web-view-links';

/**
 * Opening outside fails by default, so the tests also run through the path where that rejection is
 * swallowed.
 */
const openOutside = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('no app for this link'));

test('a link goes to the first provider in order that manages to follow it', () => {
  expectConsoleError('Invalid regular expression');
  expectConsoleError('broken');
  const followed: string[] = [];
  const provider = (name: string, pattern: string, order?: number) =>
    registerLinkProvider({
      pattern,
      order,
      followLink: (_, [, id]) => {
        followed.push(`${name} ${id}`);
      },
    });
  provider('unordered', 'qvLink://thing/(.*)');
  // The group changes the source of the pattern but not what it matches, so this provider can be
  // registered beside the one above.
  provider('later', 'qvLink://(?:thing)/(.*)', 5);
  registerLinkProvider({
    pattern: 'qvLink://thing/',
    order: 1,
    followLink: () => {
      throw new Error('broken');
    },
  });
  registerLinkProvider({ pattern: '(', order: 0, followLink: () => {} });
  // Order 0 fails to compile and order 1 throws; both are logged and passed over. Order 5 follows
  // the link with the captured "7", and the provider without an order is not reached.
  followQvLink('qvLink://thing/7');
  expect(followed).toEqual(['later 7']);
  expect(() => provider('twice', '(')).toThrow('Link Provider with same link pattern already registered!');
  deregisterLinkProvider({ pattern: '(' });
  expect(() => provider('again', '(')).not.toThrow();
  deregisterLinkProvider({ pattern: '(' });
});

test('web pages open inside the app, with or without the login; all other links leave it', () => {
  const host = startHost();
  registerMobileAppWebViewLinks();
  followQvLink('qvLink://mobileAppWebView/https://www.qv.example/a?b=%20c');
  for (const address of ['https://www.qv.example/account', 'javascript:alert(1)', 'file:///account'])
    followQvLink(`qvLink://mobileAppWebViewAuthenticated/${address}`);
  expect(host.calls('RaZavoDuridid', 'openMobileAppWebView')).toEqual([
    ['https://www.qv.example/a?b=%20c', false],
    ['https://www.qv.example/account', true],
  ]);
  // A refused address still counts as followed, because its provider matched and returned without
  // an error, so it is not passed on to the phone either.
  expect(openOutside).not.toHaveBeenCalled();
  // The second link contains a login link only in its query. The pattern is anchored to the start,
  // so it does not match and the link leaves the app.
  const outside = [
    'https://www.qv.example',
    'https://partner.example/?next=qvLink://mobileAppWebViewAuthenticated/https://partner.example',
  ];
  for (const link of outside) followQvLink(link);
  expect(openOutside.mock.calls).toEqual(outside.map(link => [link]));
  // This throws at once instead of returning a rejected promise; the async wrapper around the call
  // turns both into a rejection that is caught.
  openOutside.mockImplementation(() => {
    throw new Error('Invalid URL: cannot be empty');
  });
  expect(() => followQvLink('')).not.toThrow();
});
