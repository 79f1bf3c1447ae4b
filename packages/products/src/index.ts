export { initCategoryList } from './start';

/** The editorial part of the categories screen. */
export function initializeCategoriesModuleList() {}
