/** "CartScreen", and the cart buttons of product pages and tiles. */
export function registerCartScreen() {}
/** Lets every screen contain cart controls. */
export function provideCartStore() {}
