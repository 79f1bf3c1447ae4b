/** The search screen with its suggestions and history. */
export function initSearch() {}
/** Result grids, filters and search links. */
export function initProductSearch() {}
/** The category tree of the product search. */
export function initializeSearchProductCategories() {}
