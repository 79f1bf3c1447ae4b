/** Loaded early, so that its grid tiles come before those of later features. */
export function startRetailMedia() {}
/** Sponsored products in result grids. */
export function initRetailMedia() {}
