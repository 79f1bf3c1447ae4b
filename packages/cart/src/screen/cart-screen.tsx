import { ConnectionChecker, HintScreenImage, HintScreenView, Login, Screen, TabBarBadge } from '@qv/core';
import { Loading } from '@qv/design-system';
import { type ReactNode, useEffect } from 'react';
import { CartStoreProvider } from '../store/provider';
import { t } from '../texts/translations';
import { CartView } from './cart-view';
import { type CartScreenProps, useCartLoading } from './use-cart-loading';

const NotLoggedInView = () => (
  <HintScreenView
    image={HintScreenImage.emptyCart}
    title={t('cart.login.title')}
    descriptionText={t('cart.login.message')}
    buttonText={t('cart.login.buttonTitle')}
    onButtonClick={() => Login.startLogin()}
  />
);

const LoginChecker = ({ isLoggedIn, children }: { isLoggedIn?: boolean; children: ReactNode }) =>
  isLoggedIn ? children : <NotLoggedInView />;

function CartScreen({ isLoggedIn, customerId }: CartScreenProps) {
  const { isLoading, isWaiting } = useCartLoading({ isLoggedIn, customerId });
  useEffect(() => {
    if (!isLoggedIn) TabBarBadge.clearCartBadge();
  });
  return (
    <Screen>
      <ConnectionChecker>
        <LoginChecker isLoggedIn={isLoggedIn}>
          {isWaiting ? <Loading /> : <CartView isLoading={isLoading} />}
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
