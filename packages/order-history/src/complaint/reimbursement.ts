/*
 * Translates reimbursement types between the service's names, the app's own and the texts for
 * people. Unknown names are dropped on the way in, while an unknown type throws on the way out.
 */
import { t } from '../texts/translations';

export const reimbursementTypes = ['refund', 'replacementDelivery'] as const;
export type ReimbursementType = (typeof reimbursementTypes)[number];

const wireNames: Record<ReimbursementType, string> = { refund: 'REFUND', replacementDelivery: 'REPLACEMENTDELIVERY' };

/** Never empty: money back is always possible. */
export function reimbursementTypesFromDTO(names: readonly string[]): ReimbursementType[] {
  // Keeps the service's order. `VOUCHER` matches no wire name, so `['VOUCHER']` leaves an empty
  // list and ends as `['refund']`.
  const types = names.flatMap(name => reimbursementTypes.filter(type => wireNames[type] === name));
  return types.length > 0 ? types : ['refund'];
}

export function reimbursementTypeToDTO(type: ReimbursementType): string {
  // The types rule this out at compile time only; a cast value would otherwise yield an undefined
  // name.
  if (!reimbursementTypes.includes(type)) throw new Error(`unsupported reimbursement type ${type}`);
  return wireNames[type];
}

export const reimbursementTypeFromString = (value: string): ReimbursementType =>
  value === 'replacementDelivery' ? value : 'refund';

export const getReimbursementLabel = (type: ReimbursementType) =>
  t(`order.complaint.summary.reimbursementType.${type}`);

/** What the customer service reads, in the customer's language. */
export const buildReimbursementText = (type: ReimbursementType) =>
  `<strong>${t('order.complaint.summary.reimbursementType.snowLabel')}</strong> ${getReimbursementLabel(type)}`;
