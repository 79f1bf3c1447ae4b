import { getLoginState, rememberCustomer, subscribeSession } from '@qv/core';

/** Until the host has said that nobody is logged in, whoever shops counts as a customer. */
function rememberShopper() {
  const shopper = { isStillThere: rememberCustomer(), isGuest: false };
  void getLoginState().then(
    isLoggedIn => {
      shopper.isGuest = !isLoggedIn && shopper.isStillThere();
    },
    () => {},
  );
  return shopper;
}

/** Calls back when somebody else shops, or in another country. A guest who logs in is the same person. */
export function onNewShopper(listener: (isAnotherCountry: boolean) => void) {
  let shopper = rememberShopper();
  return subscribeSession(() => {
    const { isGuest, isStillThere } = shopper;
    const isAnotherCountry = isStillThere();
    if (!isAnotherCountry) shopper = rememberShopper();
    if (isAnotherCountry || !isGuest) listener(isAnotherCountry);
  });
}
