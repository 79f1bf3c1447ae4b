/*
 * Turns the state of an addition into the label, the disabled flag and the test ID of a button,
 * and supplies the spinner for the wait.
 */
import { theme } from '@qv/design-system';
import { ActivityIndicator } from 'react-native';
import { t } from '../texts/translations';

interface ButtonState {
  awaitResponse: boolean;
  isAddableToCart: boolean;
}

/**
 * Not being addable outweighs waiting: with both flags set, the button reads as unavailable and
 * not as loading.
 */
export function getAddToCartButtonProps({ awaitResponse, isAddableToCart }: ButtonState) {
  if (!isAddableToCart) {
    const accessibilityLabel = t('cart.modifyproduct.addToCartDisabled');
    return { accessibilityLabel, disabled: true, testID: 'add-to-cart-button-disabled' };
  }
  const accessibilityLabel = t(awaitResponse ? 'cart.modifyproduct.addToCartLoading' : 'cart.modifyproduct.addToCart');
  return { accessibilityLabel, disabled: awaitResponse, testID: 'add-to-cart-button' };
}

export const AddToCartLoading = () => (
  <ActivityIndicator color={theme.palette.color5.hex} testID="add-to-cart-loading" />
);
