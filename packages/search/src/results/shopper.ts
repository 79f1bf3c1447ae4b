import { getLoginState, rememberCustomer, subscribeSession } from '@qv/core';

/** Until the host has said that nobody is logged in, whoever shops counts as a customer. */
function rememberShopper() {
  const isStillThere = rememberCustomer();
  const shopper = { isGuest: false };
  void getLoginState().then(
    isLoggedIn => {
      shopper.isGuest = !isLoggedIn && isStillThere();
    },
    () => {},
  );
  return shopper;
}

/** Calls back when somebody else shops, or in another country. A guest who logs in is the same person. */
export function onNewShopper(listener: (isAnotherCountry: boolean) => void) {
  let shopper = rememberShopper();
  return subscribeSession(change => {
    if (change === 'country') return listener(true);
    const { isGuest } = shopper;
    shopper = rememberShopper();
    if (!isGuest) listener(false);
  });
}
