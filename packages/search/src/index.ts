import { once } from '@qv/core';
import { registerComposingModule } from '@qv/integration';
import { NavigateToSearchFakeInput } from './search-field/navigate-to-search-fake-input';
import { initializeSearchTexts } from './texts/screen/translations';

export { initializeSearchProductCategories } from './categories/product-categories';
export { initProductSearch } from './start-product-search';

/** The search screen with its suggestions and history. */
export const initSearch = once(() => {
  initializeSearchTexts();
  registerComposingModule({ id: 'NavigateToSearchFakeInput', renderComponent: () => NavigateToSearchFakeInput() });
});
