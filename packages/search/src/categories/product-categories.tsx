import {
  Error as AppError,
  createErrorHintView,
  createLoader,
  EventTracker,
  getFailureCode,
  isYoungerThan,
  mayHeal,
  Network,
  rememberSession,
  serviceAddresses,
  statusCodeToErrorCause,
  UrlProvider,
  useAskAgain,
} from '@qv/core';
import {
  type CategoriesProvider,
  handleShowLoading,
  registerCategoriesProvider,
  removeCategoriesProvider,
} from '@qv/integration';
import { type ReactNode, useEffect } from 'react';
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
    const failedAt = Date.now();
    // The screen ignores it where it shows a tree already.
    provide({
      categories: [],
      renderCustomEntry: () => (
        <MissingTree {...{ failure, failedAt }}>{createErrorHintView(error, reload)}</MissingTree>
      ),
    });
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

interface MissingTreeProps {
  failure?: unknown;
  failedAt?: number;
  children?: ReactNode;
}

/** Stands where the tree belongs. Whoever opens the screen later sees it load anew, and no failure of before. */
function MissingTree({ failure, failedAt, children }: MissingTreeProps) {
  useEffect(() => {
    if (!isYoungerThan(1000, failedAt)) reload();
  }, [failedAt]);
  useAskAgain(mayHeal(failure), askAgain, CATEGORIES_PROVIDER_ID);
  return <CategoriesHint>{children}</CategoriesHint>;
}

/** Fills the categories screen, which the caller has emptied, with the country's tree. */
export function initializeSearchProductCategories() {
  isShown = false;
  Network.isNetworkAvailable(isAvailable => {
    if (isAvailable) initializeProductCategories();
    else provide({ categories: [], renderCustomEntry: () => <MissingTree /> });
  });
}

export const startProductCategories = () =>
  UrlProvider.registerUrl('product-search', serviceAddresses['product-search']);
