/*
 * Opens the ratings page once for each row and compares the query, the title and the tracking call
 * that the host received.
 */
import { startHost } from '@qv/host-simulator/testing';
import { NativeModules } from 'react-native';
import { startCore } from '../start';
import { ProductRatings } from './product-ratings';

// The second row tries to smuggle in another appLogin: its signs must arrive escaped, within wob.
test.each([
  [123, 'c0ffee', '&wob=123&tenant=at&ucControllerId=c0ffee&appLogin=false'],
  ['1&appLogin=true', 'a b', '&wob=1%26appLogin%3Dtrue&tenant=at&ucControllerId=a%20b&appLogin=false'],
])("the ratings of product %s open with the customer's country and consent", async (wob, controllerId, query) => {
  const host = startHost({ locale: 'de-AT' });
  startCore();
  jest.spyOn(NativeModules.Usercentrics, 'controllerId').mockResolvedValue(controllerId);
  await ProductRatings.open(wob);
  // The empty default lets a call that never came fail in the comparison below, with a readable
  // difference.
  const [[address, title] = []] = host.calls('RaZavoDuridid', 'openUnauthenticated');
  // Drops all before &wob, so the configured page doesn't matter here.
  expect([String(address).replace(/^https:.*?\?.*?(?=&wob)/, ''), title]).toEqual([query, 'Bewertungen']);
  expect(host.calls('EventTracker', 'trackUserAction')).toEqual([
    ['product_ratings', null, undefined, undefined, true],
  ]);
});
