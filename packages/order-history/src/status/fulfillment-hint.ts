import { getGlobalConfig } from '@qv/core';
import { daysFromNow, formatDate, formatDayMonth, formatTime, readDate } from '../order/dates';
import { isOrderStatusHintKey, type ListedOrder, type OrderStatusHintKey } from '../order/order';
import { t } from '../texts/translations';
import { useToday } from './today';

function getDayWord(date: Date) {
  const isIn = (days: number) => date.toDateString() === daysFromNow(days).toDateString();
  if (isIn(0)) return 'today';
  return isIn(1) ? 'tomorrow' : 'other';
}

function writeHintDate(date: Date, kind: OrderStatusHintKey) {
  const { locale } = getGlobalConfig();
  const isExpress = kind === 'ESTIMATED_EXPRESS_DELIVERY' || kind === 'ESTIMATED_EXPRESS_PICKUP';
  if (isExpress && getDayWord(date) !== 'other') return formatTime(date);
  return kind === 'FINISHED' || kind === 'RETURNED' ? formatDate(date, locale) : formatDayMonth(date, locale);
}

/** When the order comes or came, in words. A hint of an unknown kind, or with a date that can't be read, is none. */
export function useFormatFulfillmentHint(hint: ListedOrder['fulfillmentTimeHint']): string | undefined {
  useToday();
  const kind = hint?.orderStatusHint;
  const date = readDate(hint?.date);
  const untilDate = readDate(hint?.untilDate);
  if (!isOrderStatusHintKey(kind) || !date || (hint?.untilDate && !untilDate)) return undefined;
  // The words for a courier's time window need both of its ends.
  const wording = kind === 'ESTIMATED_EXPRESS_DELIVERY' && !untilDate ? 'ESTIMATED_DELIVERY' : kind;
  return t(`order.fulfillmentTimeHint.${getDayWord(date)}.${wording}`, {
    date: writeHintDate(date, kind),
    ...(untilDate && { untilDate: writeHintDate(untilDate, kind) }),
  });
}
