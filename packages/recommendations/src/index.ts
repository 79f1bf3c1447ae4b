export {
  cartRecoSliderInitializer as initializeCartRecosProvider,
  emptyCartRecoSliderInitializer as initializeEmptyCartRecosProvider,
} from './cart/start';
export { myProductsCategoryInitializer as initializeMyProductsCategory } from './category/start';
export { MyProductsScreenView as ProductRecommendations } from './my-products/my-products-screen-view';
export { PredictiveShoppingScreenView as PredictiveShoppingScreen } from './predictive-shopping/screen';
export { registerPredictiveShopping, registerProductRecommendations } from './start';
