/*
 * Holds the data from which the sample orders are made, split in two. One table says for each
 * customer what was ordered and how long ago; the other says for each kind of order what state it
 * is in. The kind is the key that joins them, and an order's own values stand for where it departs
 * from its kind. Times are relative to now or today, so the samples don't grow old.
 */
import type { OrderDocument } from '@qv/order-history';
import { customers } from '../../host/customers';

/**
 * Both tables are typed by this list, so a new kind doesn't compile until it has a state and an
 * order for each customer listed. Its sequence isn't that of the orders' age: Béla's open order is
 * newer than his express one.
 */
export const orderKinds = ['express', 'open', 'onItsWay', 'inStore', 'destroyed', 'unpaid', 'delivered'] as const;
export type OrderKind = (typeof orderKinds)[number];

export interface SampleOrder {
  /**
   * Within each customer's orders a newer one has the higher number.
   */
  orderId: number;
  /**
   * With the present ages, the delivered and the unpaid order are the two oldest of both
   * customers, and so fall outside the newest five.
   */
  hoursAgo: number;
  /**
   * A quantity can be 0, as in both unpaid orders. Such a line stays in the order, but can't be
   * complained about.
   */
  lines: [wob: number, quantity: number][];
  /** Instead of the usual payment of its kind. */
  payment?: string;
  /** What paid for a part of it. */
  partPayment?: string;
  /** Where it differs from the other orders of its kind. */
  own?: Partial<OrderState>;
}

/** Each customer has one order of every kind. The start page asks for the newest five. */
export const sampleOrders: Record<string, Record<OrderKind, SampleOrder> | undefined> = {
  [customers.anna.id]: {
    express: {
      orderId: 41873307,
      hoursAgo: 2,
      lines: [
        [285641, 1],
        [544481, 2],
      ],
    },
    open: {
      orderId: 41872954,
      hoursAgo: 7,
      lines: [
        [911726, 2],
        [649007, 1],
        [725616, 1],
      ],
    },
    onItsWay: {
      orderId: 41859116,
      hoursAgo: 45,
      lines: [
        [1289074, 2],
        [245616, 1],
        [1218164, 1],
        [989619, 3],
      ],
    },
    inStore: {
      orderId: 41851482,
      hoursAgo: 74,
      lines: [
        [1443425, 1],
        [454268, 2],
      ],
      partPayment: 'PYB',
    },
    destroyed: {
      orderId: 41846029,
      hoursAgo: 101,
      lines: [
        [839357, 1],
        [328066, 2],
      ],
    },
    unpaid: {
      orderId: 41790663,
      hoursAgo: 221,
      lines: [
        [545002, 2],
        [530380, 0],
        [1311682, 1],
        [1000000, 1],
      ],
    },
    delivered: {
      orderId: 41762871,
      hoursAgo: 293,
      lines: [
        [285641, 2],
        [479787, 1],
        [1322022, 3],
      ],
    },
  },
  [customers.bela.id]: {
    open: {
      orderId: 52094418,
      hoursAgo: 1,
      lines: [
        [1102320, 2],
        [333598, 6],
      ],
      payment: 'GEK',
    },
    express: {
      orderId: 52094105,
      hoursAgo: 4,
      lines: [
        [969327, 1],
        [615624, 4],
      ],
      payment: 'MAS',
    },
    inStore: { orderId: 52081730, hoursAgo: 52, lines: [[1100262, 3]], payment: 'KLA', own: { pickupOption: 'EMPTY' } },
    onItsWay: {
      orderId: 52079264,
      hoursAgo: 67,
      lines: [
        [249737, 2],
        [886272, 1],
        [1545732, 2],
      ],
      payment: 'LAS',
      partPayment: 'GEK',
      own: { parcels: ['SENT'], parcelListComplete: false },
    },
    destroyed: {
      orderId: 52070851,
      hoursAgo: 110,
      lines: [
        [376208, 3],
        [615624, 6],
      ],
      payment: 'MAS',
    },
    delivered: {
      orderId: 52033597,
      hoursAgo: 170,
      lines: [
        [1102320, 1],
        [731204, 2],
      ],
      own: { returnLinkUrl: 'https://www.paket.example/retoure/qv?auftrag=52033597' },
    },
    unpaid: {
      orderId: 51987042,
      hoursAgo: 388,
      lines: [
        [333598, 8],
        [284938, 0],
        [1175619, 1],
      ],
    },
  },
};

/** An hour of a day, counted from today. */
export type Moment = [days: number, hour: number];

/**
 * An order document with two parts in short form: the parcels are given by their status alone, and
 * the time hint by moments that still have to be turned into dates. All other fields are written
 * as they are in the document.
 */
export interface OrderState extends Partial<Omit<OrderDocument, 'parcels' | 'fulfillmentTimeHint'>> {
  /**
   * ['ESTIMATED_EXPRESS_DELIVERY', [0, 18], [0, 20]] means today from 18 to 20 o'clock, and [-6,
   * 11] is 11 o'clock six days ago. Without an end it is a single moment.
   */
  hint?: [kind: string, from: Moment, until?: Moment];
  parcels: string[];
}

/**
 * Only the open kind can be cancelled, with the reasons a request may name, and only the delivered
 * kind allows complaints. Three kinds share the status SENT and differ in hints and parcels. The
 * finished ones must end after they were placed: 'delivered' ends five days ago, and the youngest
 * such order is 170 hours old, about seven days. The pickup order names its shipping address as
 * undefined on purpose, since a key that is present overwrites an earlier value when spread, and a
 * missing one doesn't.
 */
export const orderStates: Record<OrderKind, OrderState> = {
  express: {
    status: 'SENT',
    orderType: 'EXPRESS_DELIVERY',
    shippingType: 'KUR',
    orderPayment: 'PAY',
    hint: ['ESTIMATED_EXPRESS_DELIVERY', [0, 18], [0, 20]],
    parcels: ['SENT_STORE_KUR'],
  },
  open: {
    status: 'OPEN',
    orderPayment: 'KLA',
    hint: ['ESTIMATED_DELIVERY', [3, 12], [4, 12]],
    parcels: [],
    parcelListComplete: false,
    invoiceAvailable: false,
    cancellationPossible: true,
    cancellationReasons: [
      'CXL001',
      'CXL002',
      'CXL003',
      'CXL004',
      'CXL005',
      'CXL006',
      'CXL007',
      'CXL008',
      'CXL009',
      'CXL010',
    ],
  },
  onItsWay: {
    status: 'SENT',
    orderPayment: 'VIS',
    hint: ['ESTIMATED_DELIVERY', [1, 12], [2, 12]],
    parcels: ['IN_DELIVERY', 'SENT'],
  },
  inStore: {
    status: 'IN_STORE',
    orderType: 'STORE_PICKUP',
    orderPayment: 'GEK',
    hint: ['PICKUP_UNTIL', [6, 20]],
    parcels: ['IN_STORE'],
    pickupOption: 'STANDARD',
    shippingAddress: undefined,
  },
  destroyed: { status: 'SENT', orderPayment: 'PAY', parcelStatusHint: 'DESTROYED', parcels: ['TRANSPORTDAMAGE'] },
  unpaid: { status: 'DELIVERED', orderPayment: 'OFF', hint: ['FINISHED', [-6, 11]], parcels: ['DELIVERED'] },
  delivered: {
    status: 'DELIVERED',
    orderPayment: 'NAC',
    hint: ['FINISHED', [-5, 14]],
    parcels: ['DELIVERED'],
    complaintPossible: true,
  },
};
