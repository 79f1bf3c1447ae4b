/** The categories screen, and every kind of product tile. */
export function initCategoryList() {}
/** The editorial part of the categories screen. */
export function initializeCategoriesModuleList() {}
