import { once } from '@qv/core';
import { registerComposingModule } from '@qv/integration';
import { startProductCategories } from './categories/product-categories';
import { initAbTests } from './results/ab-tests';
import { NavigateToSearchFakeInput } from './search-field/navigate-to-search-fake-input';
import { initializeProductSearchTexts } from './texts/results/translations';
import { initializeSearchTexts } from './texts/screen/translations';

export { initializeSearchProductCategories } from './categories/product-categories';

/** The search screen with its suggestions and history. */
export const initSearch = once(() => {
  initializeSearchTexts();
  registerComposingModule({ id: 'NavigateToSearchFakeInput', renderComponent: () => NavigateToSearchFakeInput() });
});
/** Result grids, filters and search links. */
export const initProductSearch = once(() => {
  initializeProductSearchTexts();
  initAbTests();
  startProductCategories();
});
