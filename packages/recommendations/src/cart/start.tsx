import { registerCartRecosSlider, registerEmptyCartRecosSlider } from '@qv/integration';
import { CartRecoSliderView, EmptyCartRecosSliderView } from './cart-sliders';

/** The slider below the cart. */
export const cartRecoSliderInitializer = () =>
  registerCartRecosSlider(({ wobs }) => <CartRecoSliderView wobs={wobs} />);

/** The slider of the empty cart. */
export const emptyCartRecoSliderInitializer = () => registerEmptyCartRecosSlider(() => <EmptyCartRecosSliderView />);
