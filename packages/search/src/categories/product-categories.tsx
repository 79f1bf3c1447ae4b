import {
  Error as AppError,
  createLoader,
  EventTracker,
  getFailureCode,
  Network,
  rememberSession,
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
import type { ComponentProps } from 'react';
import {
  getBackgroundImage,
  getCategoryIdAsFirstElementOfArrayOrName,
  loadProductCategories,
  navigateToOverviewPage,
  type ProductCategory,
} from './category';
import { MissingTree } from './missing-tree';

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

function show(categories: readonly ProductCategory[]) {
  isShown = true;
  withdraw();
  provide({ categories, loadedAt: Date.now() });
  handleShowLoading(false);
}

const tree = createLoader({
  load: () => loadProductCategories(),
  onResult: show,
  onError: failure => {
    const error = new AppError('80', statusCodeToErrorCause(getFailureCode(failure)));
    EventTracker.trackAlertView(error.group, error.cause);
    // The screen ignores it where it shows a tree already.
    provideHint({ failure, error, at: Date.now() });
    handleShowLoading(false);
  },
});

function initializeProductCategories() {
  if (!isShown) handleShowLoading(true);
  tree.start();
}

function reload() {
  withdraw();
  initializeProductCategories();
}

async function askAgain() {
  const stillWanted = rememberSession();
  const categories = await loadProductCategories();
  if (stillWanted()) show(categories);
}

const provideHint = (failed?: ComponentProps<typeof MissingTree>['failed']) =>
  provide({ categories: [], renderCustomEntry: () => <MissingTree {...{ failed, reload, askAgain }} /> });

/** Fills the categories screen, which the caller has emptied, with the country's tree. */
export function initializeSearchProductCategories() {
  isShown = false;
  Network.isNetworkAvailable(isAvailable => {
    if (isAvailable) initializeProductCategories();
    else provideHint();
  });
}

export const startProductCategories = () =>
  UrlProvider.registerUrl('product-search', serviceAddresses['product-search']);
