/*
 * Hands the product tiles and the product image over to the integration package, one register call
 * for each kind. Importing the module lends nothing yet: the calls run when registerApiComponents
 * does, so that has to happen before another feature asks for a tile. Nearly all components come
 * ready from lent-tiles; the search tile is wrapped here.
 */
import {
  registerAlternativesTile,
  registerCartTile,
  registerImage,
  registerMyProductsTile,
  registerOrderComplaintTile,
  registerPredictiveShoppingTile,
  registerPurchaseHistoryAlternativesTile,
  registerPurchaseHistoryTile,
  registerRecommendationTile,
  registerRetailMediaTile,
  registerSearchTile,
  registerShoppingListCheckableTile,
  registerShoppingListTile,
} from '@qv/integration';
import { MemoizedSearchTile } from '../grid-tile/search-tile';
import {
  AlternativesTile,
  CartTile,
  Image,
  MyProductsTile,
  OrderComplaintTile,
  PredictiveShoppingTile,
  PurchaseHistoryAlternativesTile,
  PurchaseHistoryTile,
  RecommendationTile,
  RetailMediaTile,
  ShoppingListCheckableTile,
  ShoppingListTile,
} from './lent-tiles';

/** Lends every kind of product tile to the other features. */
export function registerApiComponents() {
  registerRecommendationTile(RecommendationTile);
  registerAlternativesTile(AlternativesTile);
  registerImage(Image);
  registerPredictiveShoppingTile(PredictiveShoppingTile);
  registerMyProductsTile(MyProductsTile);
  registerOrderComplaintTile(OrderComplaintTile);
  registerShoppingListTile(ShoppingListTile);
  registerPurchaseHistoryTile(PurchaseHistoryTile);
  registerPurchaseHistoryAlternativesTile(PurchaseHistoryAlternativesTile);
  registerRetailMediaTile(RetailMediaTile);
  // The search tile comes straight from the grid tiles, so the arrow spreads what it is given into
  // separate props.
  registerSearchTile(tile => <MemoizedSearchTile {...tile} />);
  registerCartTile(CartTile);
  registerShoppingListCheckableTile(ShoppingListCheckableTile);
}
