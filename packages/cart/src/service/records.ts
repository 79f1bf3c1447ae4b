import type { FoundProduct } from '@qv/integration';

// The records of the cart service. Answers to changes and events carry only a part of a cart.

export interface CartEntry {
  /** The GTIN. */
  productId: string;
  quantity: number;
  /** The highest is shown first. */
  position: number;
  singleprice?: number;
  totalprice?: number;
  formattedSingleprice?: string;
  formattedTotalprice?: string;
  /** Attached by the app, a moment after the line has come. */
  productInfo?: FoundProduct;
}

export type CartHintLocation = 'HEADER' | 'SUMMARY' | 'PAYBACK';

export interface CartErrorItem {
  errorKey: string;
  /** Such as "LOW_STOCK". An error without it means that the change was refused. */
  cartModificationStatus?: string;
  /** Where the cart shows the hint, and the key of its text. */
  errorHandlingInformation?: { errorLocation?: CartHintLocation; errorTranslation?: string };
  errorDetails?: {
    productId?: string;
    /** The new values, by GTIN. */
    additionalData?: { quantities?: Record<string, unknown>; prices?: Record<string, unknown> };
  };
  prevented?: boolean;
  cartType?: string;
  timestamp?: number;
  type?: string;
}

export interface CartTotals {
  invoiceTotal?: number;
  formattedInvoiceTotal?: string;
  /** The amount to pay. */
  total?: number;
  formattedTotal?: string;
  depositTotal?: number;
  formattedDepositTotal?: string;
  discounts?: {
    qvDiscountValue?: number;
    formattedQvDiscountValue?: string;
    manufacturerDiscountValue?: number;
    formattedManufacturerDiscountValue?: string;
  };
  /** Loyalty points; `virtualScore` is what the cart would earn with a card. */
  scores?: { normalScore?: number; specialScore?: number; sumScore?: number; virtualScore?: number };
}

export interface CartCoupon {
  name: string;
  /** Money for "GELD", points for "PUNKTE". */
  value: number;
  formattedValue?: string;
  promotionType: 'GELD' | 'PUNKTE';
  carriedByManufacturer?: boolean;
}

export interface SecondaryCurrency {
  exchangeRate: string;
  /** "/" or "*". */
  operator: string;
  currencySymbol: string;
  displayedFromCurrencySymbol: string;
  displayedToCurrencySymbol: string;
}

export interface CartLoyaltyCard {
  cardId?: string;
  valid?: boolean;
  /** Bound to the customer's account: the cart can't remove it. */
  linked?: boolean;
}

export interface ServerCart {
  cartId?: string;
  tenantId?: string;
  /** "INITIAL" until the app has loaded a cart, "PENDING" while the service works out the prices. */
  calculationState?: 'INITIAL' | 'PENDING' | 'CALCULATED';
  /** Compared as text. */
  lastModified?: string;
  entries?: CartEntry[];
  totalEntryCount?: number;
  errors?: CartErrorItem[];
  failedValidations?: CartErrorItem[];
  checkoutDisabled?: boolean;
  customerInfo?: { b2bDataRequested?: boolean; gorseDataRequested?: boolean; loyaltyCard?: CartLoyaltyCard };

  currencyCode?: string;
  currencySymbol?: string;
  secondaryCurrency?: SecondaryCurrency;
  /** The value of the goods. */
  cartValue?: number;
  formattedCartValue?: string;
  depositValue?: number;
  shippingCost?: number;
  formattedShippingCost?: string;
  freeShippingThreshold?: number;
  totals?: CartTotals;
  coupons?: CartCoupon[];

  // Carried along; nothing reads them.
  created?: string;
  domain?: { name: string };
  isAnonymous?: boolean;
  isB2B?: boolean;
  isB2BVerified?: boolean;
  isB2C?: boolean;
  isCheckoutAllowed?: boolean;
  isMultiCart?: boolean;
  isPersonalized?: boolean;
  needsRecalculation?: boolean;
  subCarts?: unknown[];
  type?: string;
  version?: number;
}

export interface CartEntryRequest {
  /** The article number; only when adding. */
  wob?: string;
  productId: string | number;
  /** When adding, how many more; when changing, the new quantity. */
  requestedQuantity: number;
}

export interface CartEntryModification {
  productId: string;
  quantityChange: number;
  /** 0 when the line is gone. */
  newQuantity: number;
}

export interface CartModificationResult {
  cart?: ServerCart;
  cartEntryModifications?: CartEntryModification[];
  totalEntryCount?: number;
}
