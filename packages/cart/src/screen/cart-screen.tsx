import { ConnectionChecker, HintScreenImage, LoginHintView, Screen, TabBarBadge } from '@qv/core';
import { Loading } from '@qv/design-system';
import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { CartStoreProvider } from '../store/provider';
import { t } from '../texts/translations';
import { CartView } from './cart-view';
import { type CartScreenProps, useCartLoading } from './use-cart-loading';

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

/** Drawn anew whenever the connection has come; its content waits until `onConnected` has run. */
function Connected({ onConnected, children }: { onConnected: () => void; children: ReactNode }) {
  const [hasTold, setHasTold] = useState(false);
  useLayoutEffect(() => {
    if (hasTold) return;
    onConnected();
    setHasTold(true);
  });
  return hasTold && children;
}

function CartScreen({ isLoggedIn, customerId }: CartScreenProps) {
  const { isLoading, isWaiting, catchUp } = useCartLoading({ isLoggedIn, customerId });
  useEffect(() => {
    if (!isLoggedIn) TabBarBadge.clearCartBadge();
  });
  return (
    <Screen>
      <ConnectionChecker>
        <Connected onConnected={catchUp}>
          <LoginChecker isLoggedIn={isLoggedIn}>
            {isWaiting ? <Loading /> : <CartView isLoading={isLoading} />}
          </LoginChecker>
        </Connected>
      </ConnectionChecker>
    </Screen>
  );
}

export const CartScreenWithStore = (props: CartScreenProps) => (
  <CartStoreProvider>
    <CartScreen {...props} />
  </CartStoreProvider>
);
