import { t } from '../texts/translations';

const DECIMAL_NUMBER = /^\s*[+-]?(\d+\.?\d*|\.\d+)\s*$/;

/** A number, or a text that reads as one; anything else counts as no points. */
export const toPoints = (value: unknown) => (DECIMAL_NUMBER.test(`${value}`) ? Number(value) : 0);

/** The operator groups by dots in every country, so this is not the locale's number format. */
export function formatPoints(value?: number | string): string {
  const digits = String(toPoints(value)).replace(/\B(?=(\d{3})+(?!\d))/g, '.');
  return `${digits} ${t('app.pointCard.points')}`;
}

/** A screen reader would read "°Punkte" as "Grad Punkte". */
export const formatPointsA11y = (text: string) => text.replace(/°/g, '');

export const maskPaybackCard = (cardNumber: string) => `******${cardNumber.slice(-4)}`;
