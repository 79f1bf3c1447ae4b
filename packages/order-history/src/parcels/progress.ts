/*
 * Decides which status text and which progress steps a parcel shows, from the type of its order
 * and its own status. A table names the kinds of steps for each pair, and `stepKinds` turns those
 * names into what `ProgressSteps` draws. A status that the table lacks for a type falls back to
 * `UNKNOWN` for text and steps alike, so the two never contradict each other.
 */
import type { OrderType, ParcelStatus } from '../order/order';
import type { OrderHistoryTextKey } from '../texts/translations';
import { type ProgressStep, stepKinds } from './steps';

export interface ParcelProgressInfo {
  textKey: OrderHistoryTextKey;
  steps: ProgressStep[];
}

/**
 * Names are checked against `stepKinds`, so a misspelt or removed kind does not compile.
 */
type Steps = (keyof typeof stepKinds)[];
/** `UNKNOWN` also stands for every status that makes no sense for the type of order. */
type Journey = Partial<Record<ParcelStatus, Steps>> & { UNKNOWN: Steps };

/**
 * The steps are drawn in the order in which they stand here. A new type of order does not compile
 * without a journey, but a new parcel status does: until it gets an entry, it shows as unknown.
 * EXPRESS_PICKUP, for one, has no SENT.
 */
const journeys: Record<OrderType, Journey> = {
  STORE_PICKUP: {
    SENT: ['PACK_OPEN_OK', 'TRUCK_OK', 'STORE_PENDING', 'CHECK_PENDING'],
    IN_DELIVERY: ['PACK_OPEN_OK', 'TRUCK_OK', 'STORE_PENDING', 'CHECK_PENDING'],
    TRANSPORTDAMAGE: ['PACK_OPEN_OK', 'TRUCK_OK_EXCL', 'STORE_PENDING', 'CHECK_PENDING'],
    RETURN_KEP: ['PACK_OPEN_OK', 'TRUCK_ERR_EXCL', 'PACK_CLOSE_PENDING_CROSS'],
    DELIVERED: ['PACK_OPEN_OK', 'TRUCK_OK', 'STORE_OK', 'CHECK_PENDING'],
    IN_STORE: ['PACK_OPEN_OK', 'TRUCK_OK', 'STORE_OK', 'CHECK_PENDING'],
    SENT_STORE: ['PACK_OPEN_OK', 'TRUCK_OK', 'STORE_OK', 'CHECK_OK'],
    CLOSED: ['PACK_OPEN_OK', 'TRUCK_OK', 'STORE_OK', 'PACK_CLOSE_PENDING_CROSS'],
    UNKNOWN: ['PACK_OPEN_OK_QUESTION', 'TRUCK_PENDING', 'STORE_PENDING', 'CHECK_PENDING'],
  },
  EXPRESS_PICKUP: {
    IN_STORE: ['BAG_OK', 'STORE_OK', 'CHECK_PENDING'],
    SENT_STORE: ['BAG_OK', 'STORE_OK', 'CHECK_OK'],
    CLOSED: ['BAG_OK', 'STORE_OK', 'BAG_PENDING_CROSS'],
    UNKNOWN: ['BAG_OK_QUESTION', 'STORE_PENDING', 'CHECK_PENDING'],
  },
  DIRECT_DELIVERY: {
    SENT: ['PACK_OPEN_OK', 'TRUCK_OK', 'CHECK_PENDING'],
    IN_DELIVERY: ['PACK_OPEN_OK', 'TRUCK_OK', 'CHECK_PENDING'],
    TRANSPORTDAMAGE: ['PACK_OPEN_OK', 'TRUCK_OK_EXCL', 'CHECK_PENDING'],
    RETURN_KEP: ['PACK_OPEN_OK', 'TRUCK_ERR_EXCL', 'PACK_CLOSE_PENDING_CROSS'],
    DELIVERED: ['PACK_OPEN_OK', 'TRUCK_OK', 'CHECK_OK'],
    UNKNOWN: ['PACK_OPEN_OK_QUESTION', 'TRUCK_PENDING', 'CHECK_PENDING'],
  },
  EXPRESS_DELIVERY: {
    IN_STORE_KUR: ['BAG_OK', 'EXP_BAG_PENDING', 'CHECK_PENDING'],
    IN_STORE: ['BAG_OK', 'EXP_BAG_PENDING', 'CHECK_PENDING'],
    SENT: ['BAG_OK', 'EXP_BAG_OK', 'CHECK_PENDING'],
    SENT_STORE_KUR: ['BAG_OK', 'EXP_BAG_OK', 'CHECK_PENDING'],
    SENT_STORE: ['BAG_OK', 'EXP_BAG_OK', 'CHECK_PENDING'],
    IN_DELIVERY: ['BAG_OK', 'EXP_BAG_OK', 'CHECK_PENDING'],
    TRANSPORTDAMAGE: ['BAG_OK', 'EXP_BAG_OK_EXCL', 'CHECK_PENDING'],
    RETURN_KEP: ['BAG_OK', 'EXP_BAG_ERR_EXCL', 'BAG_PENDING_CROSS'],
    DELIVERED: ['BAG_OK', 'EXP_BAG_OK', 'CHECK_OK'],
    CLOSED: ['BAG_OK', 'EXP_BAG_OK', 'BAG_PENDING_CROSS'],
    UNKNOWN: ['BAG_OK_QUESTION', 'EXP_BAG_PENDING', 'CHECK_PENDING'],
  },
};

/**
 * Damage in transit is worded as a delay, and other statuses use their own name as the key.
 * Whether the status suits the type of order is not checked here; `getParcelProgressInfo` does
 * that before it calls.
 */
export const getParcelStatusTextKey = (parcelStatus: ParcelStatus): OrderHistoryTextKey =>
  `order.packageInfo.state.${parcelStatus === 'TRANSPORTDAMAGE' ? 'DELAYED' : parcelStatus}`;

export function getParcelProgressInfo(orderType: OrderType, parcelStatus: ParcelStatus): ParcelProgressInfo {
  // `orderType` must be a key of the table, as anything else would make this line throw. For the
  // status UNKNOWN both names hold the same list.
  const { [parcelStatus]: steps, UNKNOWN: fallback } = journeys[orderType];
  // CLOSED in a DIRECT_DELIVERY has no entry: the text key ends in UNKNOWN, and the steps are
  // PACK_OPEN_OK_QUESTION, TRUCK_PENDING and CHECK_PENDING. TRANSPORTDAMAGE has one, so it keeps
  // its own steps and only its text reads DELAYED.
  return {
    textKey: getParcelStatusTextKey(steps ? parcelStatus : 'UNKNOWN'),
    steps: (steps ?? fallback).map(kind => stepKinds[kind]),
  };
}
