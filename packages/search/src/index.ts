import { once } from '@qv/core';
import { registerComposingModule } from '@qv/integration';
import { NavigateToSearchFakeInput } from './search-field/navigate-to-search-fake-input';
import { initializeSearchTexts } from './texts/translations';

/** The search screen with its suggestions and history. */
export const initSearch = once(() => {
  initializeSearchTexts();
  registerComposingModule({ id: 'NavigateToSearchFakeInput', renderComponent: () => NavigateToSearchFakeInput() });
});
/** Result grids, filters and search links. */
export function initProductSearch() {}
/** The category tree of the product search. */
export function initializeSearchProductCategories() {}
