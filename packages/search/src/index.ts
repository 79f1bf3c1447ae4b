import { once } from '@qv/core';
import { registerComposingModule } from '@qv/integration';
import { startProductCategories } from './categories/product-categories';
import { NavigateToSearchFakeInput } from './search-field/navigate-to-search-fake-input';
import { initializeSearchTexts } from './texts/translations';

export { initializeSearchProductCategories } from './categories/product-categories';

/** The search screen with its suggestions and history. */
export const initSearch = once(() => {
  initializeSearchTexts();
  registerComposingModule({ id: 'NavigateToSearchFakeInput', renderComponent: () => NavigateToSearchFakeInput() });
});
/** Result grids, filters and search links. */
export const initProductSearch = once(() => {
  startProductCategories();
});
