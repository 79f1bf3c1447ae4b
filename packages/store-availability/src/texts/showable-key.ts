import type { TextOptions } from '@qv/core';
import { getTranslation, hasText } from './translations';

/** The part of a hint that decides which text it shows. */
export interface HintWording {
  code?: string;
  hintText: string;
  values?: object;
  count?: number;
}

const SUCCESS_TEXTS = ['CHECK_SUCCESSFUL', 'PURCHASABLE'];
const FAILURE_TEXTS = ['CHECK_FAILED', 'ERROR', 'NOT_PURCHASABLE'];
const ONLINE_BANNER_WITH_DAYS = 'summary.aggregateCheck.onlineAvailability.banner.codes.CHECK_SUCCESSFUL';
const ONLINE_BANNER_WITHOUT_DAYS = 'basic.hints.onlineAvailability.codes.PURCHASABLE';

const isValue = (value: unknown) => (typeof value === 'string' ? value !== '' : Number.isFinite(value));

/** Whether the key has a text, and each of its placeholders a value. */
export function canShowText(key: string, values?: object, count?: number) {
  const given: TextOptions = { ...values };
  given.count = count ?? given.count;
  if (!hasText(key, given)) return false;
  const text = getTranslation(key, { count: given.count, skipInterpolation: true });
  return (text.match(/{{.*?}}/g) ?? []).every(placeholder => isValue(given[placeholder.slice(2, -2).trim()]));
}

/** The hint's own key, else a stand-in from its group; nothing when the line is better left out. */
export function findShowableKey({ code, hintText, values, count }: HintWording) {
  const group = /^.*?\.codes\./.exec(hintText)?.[0];
  const names = code === 'OK' ? [...SUCCESS_TEXTS, ...FAILURE_TEXTS] : FAILURE_TEXTS;
  const standIns = group ? names.map(name => group + name) : [];
  return [hintText, ...standIns]
    .flatMap(key => (key === ONLINE_BANNER_WITH_DAYS ? [key, ONLINE_BANNER_WITHOUT_DAYS] : key))
    .find(key => canShowText(key, values, count));
}
