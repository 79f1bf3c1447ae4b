/*
 * Maps an order's status and type to the text key, icon, optional badge and ring progress that
 * stand for it on screen. The table is built once, when the module loads: for each order type the
 * steps of its normal course are merged with the outcomes that undo it. A lookup then picks one
 * entry and, where there is a parcel hint, lays a warning over a copy of it. The ring's colour is
 * chosen apart from that, from the hint alone.
 */
import { CrossCircleIcon, theme } from '@qv/design-system';
import { isParcelStatusHint, type OrderStatus, type OrderType } from '../order/order';
import { trackOrderAction } from '../order/track';
import type { OrderHistoryTextKey as TextKey } from '../texts/translations';
import {
  type Icon,
  InactiveExpressDeliveryIcon,
  InactivePackageIcon,
  InactivePackageOpenIcon,
  InactivePaperBagIcon,
  InactiveStoreIcon,
  InactiveTruckIcon,
  LeftArrowCircleIcon,
  RedExclamationCircleIcon,
  SuccessPackageIcon,
  SuccessPaperBagIcon,
  SuccessStoreIcon,
} from './icons';

/**
 * Readonly because entries are shared: without a hint, callers get the very object that sits in
 * the table, so a change to it would show up in later lookups.
 */
export interface OrderStatusInfo {
  readonly text: TextKey;
  readonly icon: Icon;
  /**
   * Absent for the plain steps of a journey; set for returns, cancellations and orders with a
   * parcel hint.
   */
  readonly badgeIcon?: Icon;
  /** How many arcs of the ring are filled. */
  readonly activeStep: number;
  /**
   * The upper bound of activeStep, which runs from 0 (empty ring) to this number (full ring).
   */
  readonly totalNumberOfSteps: number;
}

/**
 * Partial, so a status without an entry compiles; the lookup has to cope with undefined.
 */
type Entries = Partial<Record<OrderStatus, OrderStatusInfo>>;
/**
 * Carries no number of its own: the place among the arguments of journey decides it, so moving or
 * inserting a step renumbers the ones after it.
 */
type Step = [statuses: OrderStatus[], text: TextKey, icon: Icon];

/** Each step fills one more arc. */
const journey = (...steps: Step[]): Entries =>
  Object.fromEntries(
    steps.flatMap(([statuses, text, icon], index) =>
      statuses.map(status => [status, { text, icon, activeStep: index + 1, totalNumberOfSteps: steps.length }]),
    ),
  );

/**
 * A return closes the ring: with a stepCount of 4 it shows 4 of 4 arcs.
 */
const generalReturn = (icon: Icon, stepCount: number, text: TextKey): OrderStatusInfo => ({
  text,
  icon,
  badgeIcon: LeftArrowCircleIcon,
  activeStep: stepCount,
  totalNumberOfSteps: stepCount,
});

/**
 * A cancellation empties the ring: with a stepCount of 4 it shows 0 of 4 arcs.
 */
const generalCancellation = (icon: Icon, stepCount: number, text: TextKey): OrderStatusInfo => ({
  text,
  icon,
  badgeIcon: CrossCircleIcon,
  activeStep: 0,
  totalNumberOfSteps: stepCount,
});

/**
 * The default icon also applies when undone passes undefined on, as it does for order types that
 * name no icon for returns.
 */
const buildReturnConfig = (icon: Icon = SuccessPackageIcon, stepCount = 3) =>
  generalReturn(icon, stepCount, 'order.state.completelyReturned');
const buildPartialReturnConfig = (icon: Icon = SuccessPackageIcon, stepCount = 3) =>
  generalReturn(icon, stepCount, 'order.state.partiallyReturned');
const buildReturnToStoreConfig = (icon: Icon = SuccessStoreIcon, stepCount = 3) =>
  generalReturn(icon, stepCount, 'order.state.returnedInStore');
const buildCancellationConfig = (icon: Icon = InactivePackageIcon, stepCount = 3) =>
  generalCancellation(icon, stepCount, 'order.state.canceledByQv');
const buildCancellationPendingConfig = (icon: Icon = InactivePackageIcon, stepCount = 3) =>
  generalCancellation(icon, stepCount, 'order.state.userCancellationPending');

/** The ways in which a journey is undone. */
const undone = (stepCount: number, returned?: Icon, cancelled?: Icon): Entries => ({
  RETURN: buildReturnConfig(returned, stepCount),
  PART_RETURN: buildPartialReturnConfig(returned, stepCount),
  RETURN_STORE: buildReturnToStoreConfig(SuccessStoreIcon, stepCount),
  CANCEL: buildCancellationConfig(cancelled, stepCount),
  CANCEL_PENDING: buildCancellationPendingConfig(cancelled, stepCount),
});

/**
 * The statuses that belong to the first step of every order type. The express types add one more
 * by spreading into a new array, which leaves this shared one as it is.
 */
const preparing: OrderStatus[] = ['OPEN', 'IN_LVS', 'PICK'];

/**
 * The same status can mean different progress: DELIVERED is step 2 of 3 for EXPRESS_PICKUP, where
 * the goods then wait in the store, but step 3 of 3 for DIRECT_DELIVERY. The number given to
 * undone must equal the number of steps in the journey above it, or the ring changes its division
 * once an order is returned or cancelled. Since undone is spread last, its entry would win over a
 * journey step with the same status.
 */
const statusTable: Record<OrderType, Entries> = {
  EXPRESS_PICKUP: {
    ...journey(
      [[...preparing, 'SENT'], 'order.state.openForDelivery', InactivePaperBagIcon],
      [['DELIVERED', 'IN_STORE'], 'order.state.readyForPickup', InactiveStoreIcon],
      [['SENT_STORE'], 'order.state.pickedUp', SuccessStoreIcon],
    ),
    ...undone(3),
  },
  EXPRESS_DELIVERY: {
    ...journey(
      [[...preparing, 'IN_STORE'], 'order.state.openForDelivery', InactivePaperBagIcon],
      [['SENT_STORE', 'SENT'], 'order.state.sentHome', InactiveExpressDeliveryIcon],
      [['DELIVERED'], 'order.state.delivered', SuccessPaperBagIcon],
    ),
    ...undone(3, SuccessPaperBagIcon, InactivePaperBagIcon),
  },
  STORE_PICKUP: {
    ...journey(
      [preparing, 'order.state.openForDelivery', InactivePackageOpenIcon],
      [['SENT', 'DELIVERED'], 'order.state.sentToStore', InactiveTruckIcon],
      [['IN_STORE'], 'order.state.readyForPickup', InactiveStoreIcon],
      [['SENT_STORE'], 'order.state.pickedUp', SuccessStoreIcon],
    ),
    ...undone(4),
  },
  DIRECT_DELIVERY: {
    ...journey(
      [preparing, 'order.state.openForDelivery', InactivePackageOpenIcon],
      [['SENT'], 'order.state.sentHome', InactiveTruckIcon],
      [['DELIVERED'], 'order.state.delivered', SuccessPackageIcon],
    ),
    ...undone(3),
  },
};

/**
 * An empty ring of three arcs, for a pair of status and type that the table doesn't hold.
 */
const unknownStatus: OrderStatusInfo = {
  text: 'order.state.UNKNOWN',
  icon: InactivePackageOpenIcon,
  activeStep: 0,
  totalNumberOfSteps: 3,
};

/** Takes any text, because the purchase list hands over the service's own codes. */
export function getOrderStatusInfo(orderStatus: string, orderType: string, parcelStatusHint?: string): OrderStatusInfo {
  // The casts only quiet the compiler, as both values may be any text. An unlisted type yields
  // undefined, and the optional chaining keeps the second lookup from throwing.
  const entry = statusTable[orderType as OrderType]?.[orderStatus as OrderStatus];
  // Reports on each call, so a view that asks again reports again. A parcel hint is dropped here,
  // since there is no entry to lay it over.
  if (!entry) {
    trackOrderAction('orderhistory_unknown_status', JSON.stringify({ orderStatus, orderType }));
    return unknownStatus;
  }
  // An empty string counts as no hint, just like undefined.
  if (!parcelStatusHint) return entry;
  // A copy, so that the shared table keeps its own text and badge. Icon and progress stay, while
  // the warning replaces a badge that was there: a RETURN with the hint DELAYED loses its arrow. A
  // hint without a text of its own still brings the warning badge but keeps the entry's text.
  return {
    ...entry,
    badgeIcon: RedExclamationCircleIcon,
    text: isParcelStatusHint(parcelStatusHint) ? `order.parcelStatusHint.${parcelStatusHint}` : entry.text,
  };
}

/**
 * Partial damage counts as well; delays and an absent hint don't.
 */
export const isDestroyed = (parcelStatusHint?: string) =>
  parcelStatusHint === 'DESTROYED' || parcelStatusHint === 'DESTROYED_PART';

/**
 * Goes by damage alone, so a delayed, returned or cancelled order still gets the success colour.
 */
export const getStepColor = (parcelStatusHint?: string): string =>
  theme.palette[isDestroyed(parcelStatusHint) ? 'error' : 'success'].hex;
