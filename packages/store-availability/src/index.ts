export { initializeNavigateToStorefinder, startCustomerAccount, startStoreAvailability } from './start';
