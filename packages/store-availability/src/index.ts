export { startCustomerAccount, startStoreAvailability } from './start';
export { initializeNavigateToStorefinder } from './store-finder/start';
