/*
 * Turns the products of an order into numeric `wob`s, for all of them or split by whether their
 * quantity is zero, and counts those at zero.
 */
import type { ProductInfo } from '../order/order';

type Products = readonly ProductInfo[];

const isMissing = ({ quantity }: ProductInfo) => quantity === 0;

export const getAllProductsWobs = (products: Products) => products.map(({ wob }) => Number(wob));
export const getAvailableProductsWobs = (products: Products) =>
  getAllProductsWobs(products.filter(product => !isMissing(product)));
export const getNotAvailableProductsWobs = (products: Products) => getAllProductsWobs(products.filter(isMissing));
export const getNumberOfMissingProducts = (products: Products) => products.filter(isMissing).length;
