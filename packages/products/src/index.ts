export { initializeCategoriesModuleList } from './categories/start';
export type { DetailPageProduct } from './data/detail-page-product';
export type { SearchProduct } from './data/search-product';
export type { TileProduct } from './data/tile-product';
export type { ServiceProductPrice } from './prices/price-models';
export { initCategoryList } from './start';
