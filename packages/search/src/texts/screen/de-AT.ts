import { deDE, type SearchTexts } from './de-DE';

// None of these texts addresses the customer or names a store.
export const deAT: SearchTexts = deDE;
