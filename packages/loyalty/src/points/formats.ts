import { t } from '../texts/translations';

const DECIMAL_NUMBER = /^\s*[+-]?(\d+\.?\d*|\.\d+)\s*$/;

/** The operator groups by dots in every country, so this is not the locale's number format. */
export function formatPoints(value?: number | string | null): string {
  const points = DECIMAL_NUMBER.test(`${value}`) ? Number(value) : 0;
  return `${`${points}`.replace(/\B(?=(\d{3})+(?!\d))/g, '.')} ${t('app.pointCard.points')}`;
}

/** A screen reader would read "°Punkte" as "Grad Punkte". */
export const formatPointsA11y = (text: string) => text.replace(/°/g, '');

export const maskPaybackCard = (cardNumber: string) => `******${cardNumber.slice(-4)}`;
