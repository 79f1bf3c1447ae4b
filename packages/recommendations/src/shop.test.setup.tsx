import { provideCartStore, registerCartScreen } from '@qv/cart';
import { initStore, loadJson, startCore } from '@qv/core';
import type { SimulatedHost } from '@qv/host-simulator/testing';
import {
  createTrackingProduct,
  type FoundProduct,
  type PredictiveShoppingTileProps,
  registerAlternativesTile,
  registerGetProducts,
  registerGetProductsByGtins,
  registerPredictiveShoppingTile,
  registerRecommendationTile,
} from '@qv/integration';
import { screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Pressable } from 'react-native';
import { registerPredictiveShopping } from './start';

// For tests: the recommendations with the cart, against the sample services. The tiles are another feature's.

async function findProducts(gtins: readonly (number | string)[]) {
  const address = `https://services.qv.example/products/product/de/products/gtins/${gtins.join()}`;
  const products = (await loadJson(address)) as FoundProduct[];
  return products.map(product => ({ ...product, trackingProduct: createTrackingProduct(product) }));
}

/**
 * Builds a 13-digit number with a check digit, weighting the digits by 1 and 3 in turn. For 7 the
 * digits are 200000000007, the sum is 2 + 7 * 3 = 23, and the check digit is 7. The outer `% 10`
 * turns a 10 into 0 when the sum already ends in 0.
 */
function toGtin(wob: number) {
  const digits = `20${String(wob).padStart(10, '0')}`;
  const sum = [...digits].reduce((total, digit, place) => total + Number(digit) * (place % 2 ? 3 : 1), 0);
  return digits + ((10 - (sum % 10)) % 10);
}

/**
 * Called at every drawing of a tile, not just the first, so a test can count redraws.
 */
export const onTileDrawn = jest.fn();

/** Like the real ones, it keeps what it was first given. */
function Tile({ kind, ...tile }: PredictiveShoppingTileProps & { kind: string }) {
  // `useState` ignores later properties, so a changed `wob`, `context` or `onPress` shows up only
  // when the tile gets a new key. `top` is read from the current properties.
  const [{ wob, context, onPress }] = useState(tile);
  onTileDrawn(kind, wob);
  return (
    <Pressable testID={kind} aria-label={String(wob)} onPress={() => onPress?.({ wob, gtin: 0, context })}>
      {tile.top}
    </Pressable>
  );
}

export function startShop() {
  startCore();
  registerCartScreen();
  provideCartStore();
  initStore();
  registerPredictiveShopping();
  registerGetProductsByGtins(findProducts);
  // Article numbers are converted first, so both lookups use the same sample answers.
  registerGetProducts(wobs => findProducts(wobs.map(toGtin)));
  registerPredictiveShoppingTile(tile => <Tile {...tile} kind="row" />);
  registerRecommendationTile(tile => <Tile {...tile} kind="tall tile" />);
  registerAlternativesTile(tile => <Tile {...tile} kind="wide tile" />);
}

/**
 * Numbers in the order drawn, also for articles whose `wob` is a text; an empty list when there is
 * no such tile.
 */
export const getWobs = (kind: 'row' | 'tall tile' | 'wide tile') =>
  screen.queryAllByTestId(kind).map(tile => Number(tile.props.accessibilityLabel));

/** Path and query of the requests whose address holds this piece. */
export const getRequests = (host: SimulatedHost, piece: string, method = 'GET') =>
  host
    .calls('Network', method)
    .map(([url]) => String(url).replace(/^https:\/\/[^/]+/, ''))
    .filter(url => url.includes(piece));

/** The records that were reported with one type of event. */
export const getEvents = (host: SimulatedHost, type: string) =>
  host
    .calls('EventTracker', 'trackUserAction')
    .filter(([sent]) => sent === type)
    .map(([, , , keyword]) => (keyword ? JSON.parse(String(keyword)) : undefined));
