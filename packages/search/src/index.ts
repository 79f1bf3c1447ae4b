export { initializeSearchProductCategories } from './categories/product-categories';
export { initSearch } from './search-screen/start';
export { initProductSearch } from './start-product-search';
