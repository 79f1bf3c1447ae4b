import { getLoginState, Login, RaZavoDuridid, Throttle } from '@qv/core';
import { validateCart } from '../service/calls';
import { rememberCartOwner } from '../service/cart-owner';
import { addCartHint, resetCartAction, resetCartHints, updateCartEntryAction } from '../store/actions';
import type { CartDispatch, CartRootState } from '../store/state';
import { getCartThunk } from '../store/thunks';
import { doesHaveErrorsThatPreventCheckout, doesHaveFailedValidations } from '../store/validation';
import { trackGoToCheckout } from '../tracking/track';

const opening = new Throttle();

/** Has the service check the cart once more; then either says what stands in the way, or hands over to the host. */
export async function goToCheckout(dispatch: CartDispatch, getState: () => CartRootState) {
  const stillTheirs = rememberCartOwner();
  if (!(await getLoginState())) return Login.startLogin();

  dispatch(resetCartHints());
  const validated = await validateCart().catch(() => undefined);
  if (typeof validated !== 'object' || !stillTheirs()) return;
  if (doesHaveFailedValidations(validated) || doesHaveErrorsThatPreventCheckout(validated)) {
    dispatch(addCartHint(validated));
    dispatch(updateCartEntryAction(validated));
    return;
  }

  const { cartId, tenantId = '' } = getState().cart;
  if (!cartId) return;
  // The host doesn't say whether the customer has ordered.
  const reload = async () => {
    dispatch(resetCartAction());
    if (stillTheirs() || (await getLoginState())) void dispatch(getCartThunk());
  };
  trackGoToCheckout();
  opening.exec(() => RaZavoDuridid.openCheckout(cartId, tenantId, reload), 300);
}
