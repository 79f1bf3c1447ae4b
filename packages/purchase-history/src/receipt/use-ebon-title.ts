import { formatLocalDate, readDate, useTenantContext } from '@qv/order-history';
import { t } from '../texts/ebon/translations';
import type { EBonSummary } from './ebon';

/** "Am 05.03.2024". A date that can't be read stays as it came. */
export function useEBonTitle(eBon?: Pick<EBonSummary, 'date' | 'followUpOrder'>) {
  const { locale } = useTenantContext();
  if (!eBon) return '';
  const day = readDate(eBon.date);
  const date = day ? formatLocalDate(day, locale).replaceAll(' ', '\u00a0') : (eBon.date ?? '');
  return t(eBon.followUpOrder ? 'ebon.heading.followUpOrder' : 'ebon.date', { date });
}
