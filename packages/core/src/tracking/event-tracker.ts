/*
 * Passes tracking events to the host's native EventTracker module. Methods with several required
 * values put them in an object for isComplete, which either narrows the types for the call or logs
 * what is missing; trackUserAction, trackSystemAction and trackAbTest check their single required
 * value themselves and log a plain warning. Optional values are passed along as they are or turned
 * into text, null or a boolean first. When the host has no such module, the optional chaining
 * makes the call do nothing.
 */
import { hostModules } from '../host/modules';
import { createLogger } from '../logging/logger';

type Maybe<T> = T | null | undefined;
/**
 * The event once checked: the same fields, with null and undefined taken out of their types.
 */
type Complete<Event> = { [Name in keyof Event]: NonNullable<Event[Name]> };

export interface SystemAction {
  type?: Maybe<string>;
  gtin?: Maybe<string>;
  keyword?: Maybe<string>;
  useForPersonalization?: unknown;
}
export interface UserAction extends SystemAction {
  optionEnabled?: unknown;
}

const logger = createLogger('brissel', '1023313307');
const subsystem = 'tracking';

/**
 * Falsy values become null, not just absent ones: 7 gives "7" and true gives "true", but 0, false
 * and an empty text give null.
 */
const textOrNull = (value: unknown) => (value ? String(value) : null);

/** Whether an event has all that it needs. If not, the log names what is missing, and the event by its first field. */
function isComplete<Event extends object>(
  kind: string,
  event: Event,
  logged: readonly (keyof Event)[] = [],
  level: 'warn' | 'error' = 'warn',
): event is Complete<Event> {
  // Entries keep the order of the object literal, so the field that a caller writes first is the
  // one that names the event in the log.
  const fields = Object.entries(event);
  // Only null and undefined count as missing. An empty text, 0 or false passes, so a cart event
  // with an empty sku is still sent.
  const missingArgs = fields.filter(([, value]) => value === null || value === undefined).map(([name]) => name);
  if (missingArgs.length === 0) return true;
  const attributes = Object.fromEntries(logged.map(name => [name, event[name] ?? 'unknown']));
  logger[level](`Missing arguments for tracking ${kind} ${fields[0]?.[1] ?? 'unknown'}`, subsystem, {
    missingArgs,
    ...attributes,
  });
  return false;
}

/** What customers see and do, for the host's analytics. An event that lacks something is dropped and logged, never thrown back. */
export const EventTracker = {
  trackAlertView(group: Maybe<string>, cause: Maybe<string>) {
    const event = { group, cause };
    if (isComplete('alert view', event)) hostModules.EventTracker?.trackAlertView(event.group, event.cause);
  },

  trackCartEvent(
    action: Maybe<string>,
    productId: Maybe<string>,
    productName: Maybe<string>,
    productQuantity: unknown,
    productPrice: unknown,
    productManufacturer: Maybe<string>,
    sku: Maybe<string>,
    cartId: Maybe<string>,
    cartName: Maybe<string>,
    cartType: Maybe<string>,
  ) {
    const event = {
      action,
      productId,
      productName,
      productQuantity,
      productPrice,
      productManufacturer,
      sku,
      cartId,
      cartName,
      cartType,
    };
    // With action "add" and productName null this logs an error for "cart event add" with
    // missingArgs ["productName"] and the productId, and nothing is sent.
    if (!isComplete('cart event', event, ['productId'], 'error')) return;
    hostModules.EventTracker?.trackCartEvent(
      event.action,
      event.productId,
      event.productName,
      productQuantity,
      productPrice,
      event.productManufacturer,
      event.sku,
      event.cartId,
      event.cartName,
      event.cartType,
    );
  },

  trackPageMetaInfo(type: Maybe<string>, gtin: Maybe<string>, third?: unknown, fourth?: unknown) {
    const event = { type, gtin };
    if (isComplete('page meta info', event, ['gtin']))
      hostModules.EventTracker?.trackPageMetaInfo(event.type, event.gtin, textOrNull(third), fourth);
  },

  trackUserAction(
    type: Maybe<string>,
    optionEnabled?: unknown,
    gtin?: Maybe<string>,
    keyword?: Maybe<string>,
    useForPersonalization?: unknown,
  ) {
    // Stricter than isComplete: an empty type is refused as well.
    if (!type) return logger.warn('Not tracking user action due to unknown or missing type', subsystem);
    hostModules.EventTracker?.trackUserAction(
      type,
      textOrNull(optionEnabled),
      gtin,
      keyword,
      useForPersonalization === true,
    );
  },

  trackUserActionWith({ type, optionEnabled, gtin, keyword, useForPersonalization }: UserAction) {
    // Called through EventTracker and not through this, because track-event.ts passes the method
    // on as a bare function.
    EventTracker.trackUserAction(type, optionEnabled, gtin, keyword, useForPersonalization);
  },

  trackAbTest(key: Maybe<string>, value: string) {
    if (!key) return logger.warn('Not tracking a/b test due to missing key', subsystem);
    hostModules.EventTracker?.trackAbTest(key, value);
  },

  trackSystemAction(
    type: Maybe<string>,
    gtin?: Maybe<string>,
    keyword?: Maybe<string>,
    useForPersonalization?: unknown,
  ) {
    if (!type) return logger.warn('Not tracking system action due to unknown or missing type', subsystem);
    EventTracker.trackSystemActionWith({ type, gtin, keyword, useForPersonalization });
  },

  trackSystemActionWith({ type, gtin, keyword, useForPersonalization }: SystemAction) {
    // Only the boolean true is sent as true; a text such as "yes" becomes false.
    hostModules.EventTracker?.trackSystemAction(type as string, gtin, keyword, useForPersonalization === true);
  },

  trackSeenEvent(type: Maybe<string>, gtins: Maybe<readonly string[]>, keyword?: Maybe<string>) {
    const event = { type, gtins };
    if (isComplete('seen event', event, ['gtins']))
      hostModules.EventTracker?.trackSeenEvent(event.type, event.gtins, keyword);
  },

  trackContentEvent(type: Maybe<string>, fields: Maybe<Record<string, string>>) {
    const event = { type, fields };
    if (isComplete('content event', event)) hostModules.EventTracker?.trackContentEvent(event.type, event.fields);
  },

  trackCouponSeenEvent(type: Maybe<string>, couponCode: Maybe<string>) {
    const event = { type, couponCode };
    if (isComplete('coupon seen event', event, ['couponCode']))
      hostModules.EventTracker?.trackCouponSeenEvent(event.type, event.couponCode);
  },
};
