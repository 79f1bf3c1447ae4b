/** Availability on product pages and tiles, in the cart and as a filter. */
export function startStoreAvailability() {}
/** The address of the customer account. */
export function startCustomerAccount() {}
/** Leads other features to the store finder. */
export function initializeNavigateToStorefinder() {}
