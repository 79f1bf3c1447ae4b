/*
 * Connects the shopping list to the host app: one entry point registers the screen, two others
 * register the heart on product pages and on tiles. Each runs the shared set-up first, and `once`
 * keeps that to a single run whichever entry point comes first, so session and network listeners
 * aren't doubled. Later session changes go to the stores, and a returning network sends the queued
 * ticks.
 */
import { once, onNetworkAvailable, registerComponent, serviceAddresses, subscribeSession, UrlProvider } from '@qv/core';
import { registerDetailEmbedding, registerTileEmbedding, type TileEmbeddingProps } from '@qv/integration';
import { Platform, UIManager } from 'react-native';
import { sendWhenOnlineAgain } from './checklist/offline-queue';
import { WithLogin } from './heart/with-login';
import { WithLaunchParameters } from './screen/with-launch-parameters';
import { URL_KEY } from './service/urls';
import { followSession } from './store/host-events';
import { initShoppinglistI18n } from './texts/translations';

export const SHOPPING_LIST_SCREEN_APP_KEY = 'ShoppingList';

/** What the screen and the hearts need alike. */
const startShoppingList = once(() => {
  // Android's older architecture needs this switch for layout animations; the optional call passes
  // over a `UIManager` without it.
  if (Platform.OS === 'android') UIManager.setLayoutAnimationEnabledExperimental?.(true);
  initShoppinglistI18n();
  // The address builders read this entry when called, so it has to stand before a heart or the
  // screen sends a request.
  UrlProvider.registerUrl(URL_KEY, serviceAddresses[URL_KEY]);
  subscribeSession(change => followSession(change));
  onNetworkAvailable(() => sendWhenOnlineAgain());
});

export const registerShoppingListComponent = once(() => {
  startShoppingList();
  registerComponent(SHOPPING_LIST_SCREEN_APP_KEY, props => <WithLaunchParameters {...props} />);
});

// Keyed by article: no heart waits for another's request.
const getEmbedding = (product: TileEmbeddingProps) => <WithLogin key={product.wob} product={product} />;

/** The heart on product pages. */
export const initPDSwithAddToShoppingListCTA = once(() => {
  startShoppingList();
  registerDetailEmbedding({ key: 'ADD_TO_SHOPPING_LIST_DETAIL', order: 1, placement: 'imageTopRight', getEmbedding });
});

/** The heart on product tiles. */
export const initProductEntryWithAddToShoppingListCTA = once(() => {
  startShoppingList();
  registerTileEmbedding({ key: 'ADD_TO_SHOPPING_LIST', order: 1, placement: 'topRight', getEmbedding });
});
