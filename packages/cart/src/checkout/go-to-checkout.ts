import {
  Error as AppError,
  ErrorCause,
  ErrorMessage,
  getLoginState,
  RaZavoDuridid,
  startLogin,
  TemporaryOverlayStyle,
  Throttle,
} from '@qv/core';
import { validateCart } from '../service/calls';
import { rememberCartOwner } from '../service/cart-owner';
import { createCartError, MODULE_NAME } from '../service/perform';
import { addCartHint, resetCartAction, resetCartHints, updateCartEntryAction } from '../store/actions';
import type { CartAccess, CartDispatch } from '../store/state';
import { getCartThunk } from '../store/thunks';
import { doesHaveErrorsThatPreventCheckout, doesHaveFailedValidations } from '../store/validation';
import { t } from '../texts/translations';
import { trackGoToCheckout } from '../tracking/track';

const opening = new Throttle();

async function checkCart() {
  const cart = await validateCart();
  if (typeof cart !== 'object') throw createCartError();
  return cart;
}

function handOver({ dispatch, getState }: CartAccess, stillTheirs: () => boolean) {
  const { cartId, tenantId = '' } = getState().cart;
  if (!cartId) throw createCartError();
  // The host doesn't say whether the customer has ordered.
  const reload = async () => {
    dispatch(resetCartAction());
    if (stillTheirs() || (await getLoginState())) void dispatch(getCartThunk());
  };
  trackGoToCheckout();
  opening.exec(() => RaZavoDuridid.openCheckout(cartId, tenantId, reload), 300);
}

function showFailure(failure: unknown) {
  // The host has told already that there is no network.
  if (failure instanceof AppError && failure.cause === ErrorCause.noNetwork) return;
  ErrorMessage.displayTemporary(MODULE_NAME, t('cart.gotocheckout.error'), TemporaryOverlayStyle.Failure);
}

/**
 * Has the service check the cart once more; then either says what stands in the way, or hands over to the host. Whoever
 * has left the cart meanwhile hears no more of it.
 */
export const goToCheckout =
  (isInFront: () => boolean) => async (dispatch: CartDispatch, getState: CartAccess['getState']) => {
    const stillTheirs = rememberCartOwner();
    const isAwaited = () => stillTheirs() && isInFront();
    if (!(await getLoginState())) return startLogin();

    dispatch(resetCartHints());
    try {
      const checked = await checkCart();
      if (!isAwaited()) return;
      if (doesHaveFailedValidations(checked) || doesHaveErrorsThatPreventCheckout(checked)) {
        dispatch(addCartHint(checked));
        dispatch(updateCartEntryAction(checked));
      } else handOver({ dispatch, getState }, stillTheirs);
    } catch (failure) {
      if (isAwaited()) showFailure(failure);
    }
  };
