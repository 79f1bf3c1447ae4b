/*
 * Turns the state of the shared product pages into flags and arguments for hints, from which the
 * screen and the empty list choose. Connection and error hints need `isKnown` to be false: once
 * pages are held, even empty ones, a later failure doesn't replace them.
 */
import { Error as AppError, getGlobalConfig, type HostLaunchProperties, statusCodeToErrorCause } from '@qv/core';
import { getPaybackModel } from './hints/payback-model';
import { MY_PRODUCTS_ERROR_GROUP, useMyProducts } from './use-my-products';

export type MyProductsScreenProps = Pick<HostLaunchProperties, 'isLoggedIn' | 'tenantId' | 'customerId'>;

export function useMyProductScreenViewModel({ isLoggedIn, tenantId = '', customerId = '' }: MyProductsScreenProps) {
  const { isKnown, isOnline, error, reloadData } = useMyProducts({ customerId });
  const code = (error as { code?: unknown } | undefined)?.code;
  // A code that isn't a string gives no error hint. With '404' and no pages held, the hint shows
  // 60-40.
  const showErrorHintView = !isKnown && typeof code === 'string';
  return {
    showNoConnectionHintView: !isKnown && !isOnline,
    noConnectionHintViewProps: [reloadData] as const,
    showLoginHintView: !isLoggedIn,
    loginHintViewProps: getPaybackModel('notLoggedIn', getGlobalConfig().localeCountry),
    showErrorHintView,
    errorHintScreenProps: showErrorHintView
      ? ([new AppError(MY_PRODUCTS_ERROR_GROUP, statusCodeToErrorCause(code)), reloadData] as const)
      : undefined,
    myProductsViewProps: { isActive: true, isLoggedIn: true, customerId, tenantId },
  };
}
