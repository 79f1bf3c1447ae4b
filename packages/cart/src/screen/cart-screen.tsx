/*
 * Mounts the cart page inside its own store and chooses between login hint, spinner, load error
 * and the cart. Loading and catching up run above the login check, so their hooks stay mounted
 * while the hint is shown and are told of the login as an argument. The content gets the loading
 * result, and the error view reuses its load function for the retry button.
 */
import { ConnectionChecker, HintScreenImage, HintScreenView, LoginHintView, Screen, TabBarBadge } from '@qv/core';
import { Loading } from '@qv/design-system';
import { type ReactNode, useEffect } from 'react';
import { CartStoreProvider } from '../store/provider';
import { t } from '../texts/translations';
import { CartView } from './cart-view';
import { type CartScreenProps, useCartLoading } from './use-cart-loading';
import { useCatchingUp } from './use-catching-up';

const NotLoggedInView = () => (
  <LoginHintView
    image={HintScreenImage.emptyCart}
    title={t('cart.login.title')}
    descriptionText={t('cart.login.message')}
    buttonText={t('cart.login.buttonTitle')}
  />
);

const LoginChecker = ({ isLoggedIn, children }: { isLoggedIn?: boolean; children: ReactNode }) =>
  isLoggedIn ? children : <NotLoggedInView />;

const LoadFailedView = ({ reload }: { reload: () => void }) => (
  <HintScreenView
    image={HintScreenImage.error}
    title={t('cart.technicalError.title')}
    descriptionText={t('cart.technicalError.subtitle')}
    buttonText={t('cart.technicalError.reload')}
    onButtonClick={reload}
  />
);

function CartContent({ isLoading, isWaiting, isUnknown, load }: ReturnType<typeof useCartLoading>) {
  // Waiting is tested first because it can hold together with a failure, as when the session has
  // changed since a failed load. With lines in the cart neither flag is set, so they stay visible
  // during a reload.
  if (isWaiting) return <Loading />;
  return isUnknown ? <LoadFailedView reload={load} /> : <CartView isLoading={isLoading} />;
}

function CartScreen({ isLoggedIn, customerId }: CartScreenProps) {
  const loading = useCartLoading({ isLoggedIn, customerId });
  useCatchingUp(isLoggedIn);
  useEffect(() => {
    if (!isLoggedIn) TabBarBadge.clearCartBadge();
  });
  return (
    <Screen>
      <ConnectionChecker>
        <LoginChecker isLoggedIn={isLoggedIn}>
          <CartContent {...loading} />
        </LoginChecker>
      </ConnectionChecker>
    </Screen>
  );
}

export const CartScreenWithStore = (props: CartScreenProps) => (
  <CartStoreProvider>
    <CartScreen {...props} />
  </CartStoreProvider>
);
