import {
  Error as AppError,
  createErrorHintView,
  createLoader,
  EventTracker,
  getFailureCode,
  Network,
  onNetworkAvailable,
  serviceAddresses,
  statusCodeToErrorCause,
  UrlProvider,
} from '@qv/core';
import {
  type CategoriesProvider,
  handleShowLoading,
  registerCategoriesProvider,
  removeCategoriesProvider,
} from '@qv/integration';
import { CategoriesHint } from './categories-hint';
import {
  getBackgroundImage,
  getCategoryIdAsFirstElementOfArrayOrName,
  loadProductCategories,
  navigateToOverviewPage,
  type ProductCategory,
} from './category';

const CATEGORIES_PROVIDER_ID = 'product-categories';

/** Customers may go on with the tree that they see while a newer one loads. */
let isShown = false;

type Content = Pick<CategoriesProvider<ProductCategory>, 'categories' | 'loadedAt' | 'renderCustomEntry'>;

const provide = (content: Content) =>
  registerCategoriesProvider<ProductCategory>({
    ID: CATEGORIES_PROVIDER_ID,
    order: 3,
    getCategoryId: getCategoryIdAsFirstElementOfArrayOrName,
    getCategoryImage: ({ imageUrlTemplate }) => getBackgroundImage(imageUrlTemplate),
    onCategoryClick: navigateToOverviewPage,
    onReload: initializeProductCategories,
    ...content,
  });

const withdraw = () => removeCategoriesProvider({ ID: CATEGORIES_PROVIDER_ID });

const tree = createLoader({
  load: () => loadProductCategories(),
  onResult: categories => {
    isShown = true;
    withdraw();
    provide({ categories, loadedAt: Date.now() });
    handleShowLoading(false);
  },
  onError: failure => {
    const error = new AppError('80', statusCodeToErrorCause(getFailureCode(failure)));
    EventTracker.trackAlertView(error.group, error.cause);
    const reload = () => {
      withdraw();
      initializeProductCategories();
    };
    // The screen ignores it where it shows a tree already.
    provide({
      categories: [],
      renderCustomEntry: () => <CategoriesHint>{createErrorHintView(error, reload)}</CategoriesHint>,
    });
    handleShowLoading(false);
  },
});

function initializeProductCategories() {
  if (!isShown) handleShowLoading(true);
  tree.start();
}

/** Fills the categories screen, which the caller has emptied, with the country's tree. */
export function initializeSearchProductCategories() {
  isShown = false;
  Network.isNetworkAvailable(isAvailable => {
    if (isAvailable) initializeProductCategories();
  });
}

export function startProductCategories() {
  UrlProvider.registerUrl('product-search', serviceAddresses['product-search']);
  onNetworkAvailable(() => initializeProductCategories());
}
