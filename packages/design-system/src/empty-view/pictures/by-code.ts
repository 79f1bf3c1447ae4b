/*
 * Ties each error code to the component that draws its picture. The general picture is exported as
 * Error and renamed on import, so the built-in class isn't shadowed here.
 */
import type { ComponentType } from 'react';
import type { ErrorCodeTypes } from '../error-codes';
import {
  EmptyAddress,
  EmptyEBon,
  EmptyFavorites,
  EmptyOrder,
  EmptyShoppingCart,
  EmptyStateNotifications,
} from './blank-labels';
import { EmptyResults, Error404, Error500, Error as GeneralError, NoConnection, SessionExpired } from './bottles';
import { ContactCustomerService, EmptyCoupons, EmptyCustomerCard, LoggedOutCoupons } from './coupons-and-cards';
import type { PictureProps } from './scene';

/**
 * The Record type demands an entry for every code, so a code added without a picture fails the
 * type check instead of leaving EmptyView with nothing to draw.
 */
export const pictures: Record<ErrorCodeTypes, ComponentType<PictureProps>> = {
  ERROR_404: Error404,
  ERROR_500: Error500,
  ERROR: GeneralError,
  EMPTY_RESULTS: EmptyResults,
  EMPTY_COUPONS: EmptyCoupons,
  NO_CONNECTION: NoConnection,
  LOGGED_OUT_COUPONS: LoggedOutCoupons,
  EMPTY_CUSTOMER_CARD: EmptyCustomerCard,
  EMPTY_ADDRESS: EmptyAddress,
  EMPTY_SHOPPING_CART: EmptyShoppingCart,
  EMPTY_FAVORITES: EmptyFavorites,
  EMPTY_E_BON: EmptyEBon,
  EMPTY_ORDER: EmptyOrder,
  SESSION_EXPIRED: SessionExpired,
  EMPTY_STATE_NOTIFICATIONS: EmptyStateNotifications,
  CONTACT_CUSTOMER_SERVICE: ContactCustomerService,
};
