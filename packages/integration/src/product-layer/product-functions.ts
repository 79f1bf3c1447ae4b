/*
 * Lets features call product lookups, navigation and a coupon loader that another feature supplies
 * at run time. Each register function fills a slot, and the function beside it reads that slot at
 * the moment of the call, so it can be imported before anything is registered. Lookups go through
 * `demand` and fail with the slot's message when it is empty, as does the jump to a detail page.
 * The coupon eyecatcher and the brand search go through `get` and yield undefined instead.
 */
import type { ReactNode } from 'react';
import { createSlot } from '../slot';
import type { DetailEmbeddingProps } from './embeddings';
import type { TrackingProduct } from './tracking-product';

// What the product, search and coupon features do for the others.

/** A product that a feature looked up: enough to put it into the cart or onto the shopping list. */
export interface FoundProduct {
  wob: number;
  gtin: number;
  trackingProduct?: TrackingProduct;
}
export interface ProductLookupOptions {
  /** "cartEntry" for products that are in the cart already. */
  view?: string;
  purchasableOnly?: boolean;
  hideRestrictedSpecialOffer?: boolean;
}
type GetProductsByGtins = (
  gtins: readonly (number | string)[],
  options?: ProductLookupOptions,
) => Promise<FoundProduct[]>;
const productsByGtins = createSlot<GetProductsByGtins>('No getProductsByGtins registered!');
export const registerGetProductsByGtins = productsByGtins.register;
/**
 * Because of `async`, an empty slot shows up here as a rejected promise. The functions below that
 * aren't async throw during the call itself, before there is a promise to catch.
 */
export const getProductsByGtins: GetProductsByGtins = async (gtins, options) =>
  productsByGtins.demand()(gtins, options);

type GetProducts = (wobs: readonly number[]) => Promise<FoundProduct[]>;
const products = createSlot<GetProducts>("Function 'getProducts' not registered");
export const registerGetProducts = products.register;
export const getProducts: GetProducts = wobs => products.demand()(wobs);

type FilterExistingWobs = (wobs: readonly number[], options?: { hasImage?: boolean }) => Promise<number[]>;
/**
 * The message says getFilteredWobs, not the name of the exported function; the tests compare this
 * text.
 */
const existingWobs = createSlot<FilterExistingWobs>("Function 'getFilteredWobs' not registered");
export const registerFilterExistingWobs = existingWobs.register;
export const filterExistingWobs: FilterExistingWobs = (wobs, options) => existingWobs.demand()(wobs, options);

export interface ShareableProduct {
  title: string;
  brandName?: string;
}
type GetShareableProducts = (wobs: readonly number[]) => Promise<ShareableProduct[]>;
const shareableProducts = createSlot<GetShareableProducts>(
  "Function 'getShoppingListShareableProducts' not registered",
);
export const registerGetShoppingListShareableProducts = shareableProducts.register;
export const getShoppingListShareableProducts: GetShareableProducts = wobs => shareableProducts.demand()(wobs);

type UseProductsByWobs = (wobs: readonly number[]) => { products: FoundProduct[] };
const productsByWobsHook = createSlot<UseProductsByWobs>('No useProductsByWobs registered');
export const registerUseProductsByWobs = productsByWobsHook.register;
/**
 * Runs the registered hook inside the caller's render, so the rules of hooks apply to callers of
 * this wrapper too.
 */
export const useProductsByWobs: UseProductsByWobs = wobs => productsByWobsHook.demand()(wobs);

export type ScrollAnchor = 'top' | 'coupon' | 'review';
const detailPageNavigation = createSlot<(target: { wob: number; scrollAnchor: ScrollAnchor }) => unknown>(
  "Function 'navigateToDetailPageWithScrollAnchor' not registered",
);
export const registerNavigateToDetailPageWithScrollAnchor = detailPageNavigation.register;
/**
 * Packs both arguments into one record for the registered function and drops its result, so
 * callers can't wait for the navigation.
 */
export function navigateToDetailPageWithScrollAnchor(wob: number, scrollAnchor: ScrollAnchor) {
  detailPageNavigation.demand()({ wob, scrollAnchor });
}

type LoadCouponEyecatcher = (product: DetailEmbeddingProps, scrollToCouponSlider: () => void) => Promise<ReactNode>;
const couponEyecatcher = createSlot<LoadCouponEyecatcher>();
export const registerDetailPageCouponEyecatcherLoader = couponEyecatcher.register;
/**
 * Gives undefined rather than a promise when no loader is registered, so check before chaining
 * `then`.
 */
export const getDetailpageCouponEyecatcher = (
  ...call: Parameters<LoadCouponEyecatcher>
): Promise<ReactNode> | undefined => couponEyecatcher.get()?.(...call);

const brandSearch = createSlot<(brandName: string) => unknown>();
export const registerNavigateToBrandSearch = brandSearch.register;
export const navigateToBrandSearch = (brandName: string) => brandSearch.get()?.(brandName);
/** Fills the same place for a feature that takes the brand in a record. */
export function registerProductDetailBrandImageAction(action: (brand: { brandName: string }) => unknown) {
  // Overwrites whatever `registerNavigateToBrandSearch` stored, and the other way round: the later
  // call wins. After this, navigateToBrandSearch('visby') calls the action with { brandName:
  // 'visby' }.
  brandSearch.register(brandName => action({ brandName }));
}

/** Product lists have no actions of other features; callers need not know. */
export function executeProductListActions(_actions: unknown) {}
