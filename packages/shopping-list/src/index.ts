/** "ShoppingList". */
export function registerShoppingListComponent() {}
/** The heart on product pages. */
export function initPDSwithAddToShoppingListCTA() {}
/** The heart on product tiles. */
export function initProductEntryWithAddToShoppingListCTA() {}
