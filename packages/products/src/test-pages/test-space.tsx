import { Environment, registerComponent, subscribeGlobalConfig } from '@qv/core';
import { type CategoriesProvider, registerCategoriesProvider } from '@qv/integration';
import { ProductTestspace } from './product-testspace';
import { TestPageLauncher } from './test-page-launcher';

const testSpace: CategoriesProvider = {
  ID: 'Testdata',
  order: 9999,
  categories: [],
  getCategoryId: () => '',
  getCategoryImage: () => undefined,
  renderCustomEntry: ({ scrollTo }) => <ProductTestspace scrollTo={scrollTo} />,
};

export const registerTestPages = () =>
  registerComponent('ProductStaticOverviewLauncher', launch => <TestPageLauncher {...launch} />);

/** Outside production the categories screen ends with a way to the test pages. */
export function initializeTestSpace() {
  if (Environment.current === 'prod') return;
  // The categories are emptied for every locale, after this listener has run.
  subscribeGlobalConfig(() => {
    setTimeout(registerCategoriesProvider, 10, testSpace);
  });
}
