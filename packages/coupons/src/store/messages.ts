/*
 * Words the short messages about coupons and shows them for a moment, with a code for each failure
 * that is built from a prefix and the failure's own code.
 */
import { ErrorMessage, getFailureCode, TemporaryOverlayStyle } from '@qv/core';
import { t } from '../texts/translations';

const suffixes: Record<number, string | undefined> = {
  [-1]: '00',
  401: '41',
  403: '43',
  901: '01',
  903: '00',
  904: '49',
};

/** The second half of the code that a customer reads to the customer service. */
export function getFetchErrorSuffix(failure: unknown) {
  // A failure without a numeric code becomes NaN, which lies in neither range and ends as 88.
  const code = Number(getFailureCode(failure));
  const ofItsClass = code >= 400 && code <= 499 ? '40' : code >= 500 && code <= 599 ? '50' : '88';
  // The table goes before the class: 403 gives 43, while 404 isn't listed and gives 40, and 502
  // gives 50.
  return suffixes[code] ?? ofItsClass;
}

const say = (text: string, style: TemporaryOverlayStyle) => ErrorMessage.displayTemporary('couponcenter', text, style);

export const sayNoConnection = () => say(t('user-messages.no-connection'), TemporaryOverlayStyle.Default);

export const sayActivated = () => say(t('user-messages.activation-successful'), TemporaryOverlayStyle.Success);

export const sayActivationFailed = (errorCode: string) =>
  say(t('user-messages.activation-failed', { errorCode }), TemporaryOverlayStyle.Failure);

export const getRefreshFailure = (error: unknown) =>
  t('user-messages.coupon-refresh-failed', { errorCode: `50-${getFetchErrorSuffix(error)}` });

export const sayRefreshFailed = (error: unknown) => say(getRefreshFailure(error), TemporaryOverlayStyle.Failure);
