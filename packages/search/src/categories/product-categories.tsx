import {
  Error as AppError,
  createErrorHintView,
  createLoader,
  EventTracker,
  getFailureCode,
  Network,
  onHostEvent,
  serviceAddresses,
  statusCodeToErrorCause,
  UrlProvider,
} from '@qv/core';
import { theme } from '@qv/design-system';
import {
  type CategoriesProvider,
  handleShowLoading,
  registerCategoriesProvider,
  removeCategoriesProvider,
} from '@qv/integration';
import { PixelRatio, StyleSheet, View } from 'react-native';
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

const provide = (content: Pick<CategoriesProvider<ProductCategory>, 'categories' | 'renderCustomEntry'>) =>
  registerCategoriesProvider<ProductCategory>({
    ID: CATEGORIES_PROVIDER_ID,
    order: 3,
    getCategoryId: getCategoryIdAsFirstElementOfArrayOrName,
    getCategoryImage: ({ imageUrlTemplate }) => getBackgroundImage(imageUrlTemplate),
    onCategoryClick: navigateToOverviewPage,
    ...content,
  });

const withdraw = () => removeCategoriesProvider({ ID: CATEGORIES_PROVIDER_ID });

const tree = createLoader({
  load: loadProductCategories,
  onResult: categories => {
    isShown = true;
    withdraw();
    provide({ categories });
    handleShowLoading(false);
  },
  onError: failure => {
    const error = new AppError('80', statusCodeToErrorCause(getFailureCode(failure)));
    EventTracker.trackAlertView(error.group, error.cause);
    const reload = () => {
      withdraw();
      initializeProductCategories();
    };
    // The host's view has no height of its own, and large type needs more of it.
    const height = 480 * Math.max(1, PixelRatio.getFontScale());
    // The screen ignores it where it shows a tree already.
    provide({
      categories: [],
      renderCustomEntry: () => <View style={[styles.hint, { height }]}>{createErrorHintView(error, reload)}</View>,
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
  onHostEvent('Network', 'EventNetworkAvailable', isAvailable => {
    if (isAvailable) initializeProductCategories();
  });
}

const styles = StyleSheet.create({
  hint: {
    marginHorizontal: theme.dimension.spacing.screenHorizontal.value,
    borderRadius: theme.radius.l.value,
    overflow: 'hidden',
  },
});
