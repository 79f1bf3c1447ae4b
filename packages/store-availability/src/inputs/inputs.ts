// What must be known of the country, the customer and the store before availability is asked for.

/** The working days that shipping takes. */
export type OnlineDeliveryTimeBounds = { lowerBound: number; upperBound: number };

/** Whether a store delivers to the customer's main address, and when. */
export interface ExpressDeliveryStatus {
  storeId: string;
  /** "OK" or "ERROR". */
  status: string;
  /** Such as "DELIVERY_POSSIBLE" or "TOUR_CAPACITY_REACHED". */
  message: string;
  /** With "MAXIMUM_ARTICLE_COUNT_EXCEEDED", the most articles that are delivered. */
  messageParam?: string;
  timeslot?: {
    date?: 'DATE_TODAY' | 'DATE_TOMORROW' | 'DATE_GIVEN';
    /** The day, such as "2026-05-06". */
    dateParam?: string;
    from?: string;
    to?: string;
  };
}

export interface StoreAddress {
  street?: string;
  streetAdditional?: string;
  city?: string;
}

/** Written by the service, and shown as they are. */
export interface PickupTime {
  date: string;
  time: string;
}

export type PickupStoreStatus =
  'NO_STORE_SELECTED' | 'IS_ALLOWED' | 'STORE_CLOSED_4EVER' | 'CONSTANTLY_NOT_ALLOWED' | 'EMERGENCY_OFF';

/** Whether the chosen store can pack an order now. Only the cart's state holds address and time. */
export interface PickupStoreState {
  status: PickupStoreStatus;
  storeId?: string;
  address?: StoreAddress;
  pickupTime?: PickupTime;
  /** Why the store couldn't be asked. The state is then good for the running load, not for keeping. */
  failure?: unknown;
}
