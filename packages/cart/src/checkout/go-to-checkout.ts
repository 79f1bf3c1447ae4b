import { ErrorMessage, getLoginState, RaZavoDuridid, startLogin, TemporaryOverlayStyle, Throttle } from '@qv/core';
import { rememberCartOwner } from '../service/cart-owner';
import { createCartError, isOfflineError, MODULE_NAME } from '../service/perform';
import { addCartHint, resetCartAction, resetCartHints, updateCartEntryAction } from '../store/actions';
import { isUnsettled } from '../store/order-of-answers';
import type { CartAccess, CartDispatch } from '../store/state';
import { checkCartThunk, getCartThunk } from '../store/thunks';
import { doesHaveErrorsThatPreventCheckout, doesHaveFailedValidations } from '../store/validation';
import { t } from '../texts/translations';
import { trackGoToCheckout } from '../tracking/track';

const opening = new Throttle();

let isAtCheckout = false;

/**
 * Loads the cart for whoever comes to it. The host and the screen both tell that the checkout is over, in either order: the
 * first begins anew, because the host doesn't say whether the customer has ordered, and the other joins its load.
 */
export const loadOnArrival = () => (dispatch: CartDispatch) => {
  const isBack = isAtCheckout;
  isAtCheckout = false;
  if (isBack) dispatch(resetCartAction());
  void dispatch(getCartThunk({ mayJoin: !isBack }));
};

function handOver({ dispatch, getState }: CartAccess, stillTheirs: () => boolean) {
  const { cartId, tenantId = '' } = getState().cart;
  if (!cartId) throw createCartError();
  const reload = async () => {
    if (stillTheirs() || (await getLoginState())) dispatch(loadOnArrival());
  };
  trackGoToCheckout();
  opening.exec(() => {
    isAtCheckout = true;
    RaZavoDuridid.openCheckout(cartId, tenantId, reload);
  }, 300);
}

function showFailure(failure: unknown) {
  if (isOfflineError(failure)) return;
  ErrorMessage.displayTemporary(MODULE_NAME, t('cart.gotocheckout.error'), TemporaryOverlayStyle.Failure);
}

/**
 * Has the service check the cart once more; then either says what stands in the way, or hands over to the host. Whoever
 * has left the cart meanwhile hears no more of it, and whoever has changed it presses again.
 */
export const goToCheckout =
  (isInFront: () => boolean) => async (dispatch: CartDispatch, getState: CartAccess['getState']) => {
    const stillTheirs = rememberCartOwner();
    const isAwaited = () => stillTheirs() && isInFront();
    if (!(await getLoginState())) return startLogin();

    dispatch(resetCartHints());
    try {
      const checked = await dispatch(checkCartThunk()).unwrap();
      if (!isAwaited()) return;
      if (doesHaveFailedValidations(checked) || doesHaveErrorsThatPreventCheckout(checked)) {
        dispatch(addCartHint(checked));
        dispatch(updateCartEntryAction(checked));
      } else if (!isUnsettled(getState())) handOver({ dispatch, getState }, stillTheirs);
    } catch (failure) {
      if (isAwaited()) showFailure(failure);
    }
  };
