/*
 * Gathers what the predictive shopping list needs to draw itself: the products with their loading
 * state, the place of the pinned summary, the tracking of seen rows and a spinner that fades. The
 * loading flag from the product hook drives the spinner, while the handlers for scrolling and size
 * changes are merged into one set of list props.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { trackRecommendationPressed } from '../recommendation/tracking';
import { useRecoListItemSeenTracking } from '../rows/seen-tracking';
import { usePredictiveProducts } from './use-predictive-products';
import { useStickyView } from './use-sticky-view';

const BASKET_SIZE = 15;

/** The spinner stays until it has faded. */
function useFadingSpinner(isLoading: boolean) {
  const [showSpinner, setShowSpinner] = useState(isLoading);
  const [opacityAnimation] = useState(() => new Animated.Value(isLoading ? 1 : 0));
  // Set while drawing, not in the effect, so the spinner is there in the same pass in which
  // loading begins.
  if (isLoading && !showSpinner) setShowSpinner(true);

  useEffect(() => {
    const fade = Animated.timing(opacityAnimation, {
      toValue: isLoading ? 1 : 0,
      duration: 100,
      easing: Easing.bezier(0.25, 0.1, 0.2, 1),
      useNativeDriver: true,
    });
    // A fade that is stopped ends with `finished` false, so one cut short by a new load cannot
    // take the spinner away.
    fade.start(({ finished }) => finished && setShowSpinner(isLoading));
    return fade.stop;
  }, [isLoading, opacityAnimation]);

  return { showSpinner, opacityAnimation };
}

export function usePredictiveShoppingListModel(customerId: string | undefined) {
  const { nextBasketData, error, isLoading, refetch, showSuccessBanner, ignorePredictiveProduct } =
    usePredictiveProducts(BASKET_SIZE, true, customerId);
  // `listProps` is taken out of the rest so that it is merged with the tracking props below; on a
  // clash of names the tracking props win.
  const { listProps, ...sticky } = useStickyView();
  const products = nextBasketData.data;
  return {
    ...useFadingSpinner(isLoading),
    ...sticky,
    products,
    isEmpty: products.length === 0,
    error,
    isLoading,
    refetch,
    showSuccessBanner,
    flatListProps: { ...listProps, ...useRecoListItemSeenTracking() },
    onPress: trackRecommendationPressed,
    onIgnore: ignorePredictiveProduct,
  };
}
