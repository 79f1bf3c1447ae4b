/*
 * Turns the answer to a cart change into one short message and the style of its overlay. A warning
 * picked by the first error status comes before the sentence on the net change, and showResult
 * displays the pair only if both parts are there.
 */
import { TemporaryOverlayStyle } from '@qv/core';
import { type CartTextKey, t } from '../texts/translations';
import type { CartEntryModification, CartModificationResult } from './records';

const { Failure, Success } = TemporaryOverlayStyle;

const warnings: Record<string, CartTextKey | undefined> = {
  LOW_STOCK: 'cart.modifyproduct.lowStock',
  NOT_A_ANCHOR_AMOUNT: 'cart.modifyproduct.notAAnchorAmount',
  NOT_A_MULTIPLE_OF_ANCHOR_AMOUNT: 'cart.modifyproduct.notAAnchorAmount',
  MAX_ORDER_QUANTITY_EXCEEDED: 'cart.modifyproduct.maxOrderQuantityExceeded',
};

/**
 * Additions and removals offset each other: changes of 3 and -1 give 2, and an empty list gives 0.
 */
export const getNetChange = (modifications: readonly CartEntryModification[]) =>
  modifications.reduce((sum, { quantityChange }) => sum + quantityChange, 0);

function describeChange(change: number) {
  if (change < 0) return t('cart.modifyproduct.products.removed', { count: -change });
  return change > 0 ? t('cart.modifyproduct.products.added', { count: change }) : '';
}

interface ResultMessage {
  message?: string;
  style?: TemporaryOverlayStyle;
}

/** Tells how many articles came or went, after a warning if the service did less than it was asked. */
export function buildMessageConfig({ data }: { data?: CartModificationResult }): ResultMessage {
  if (!data) return { message: t('cart.getcart.error'), style: Failure };
  if (!data.cartEntryModifications?.length) return {};
  // Errors without a status are passed over here, and a status missing from the table leaves the
  // message a success.
  const status = data.cart?.errors?.find(error => error.cartModificationStatus)?.cartModificationStatus;
  const warning = warnings[status ?? ''];
  const sentences = [warning ? t(warning) : '', describeChange(getNetChange(data.cartEntryModifications))];
  // An empty part still leaves the joining space, which the second trim removes.
  const message = sentences.map(sentence => sentence.trim()).join(' ');
  return { message: message.trim(), style: warning ? Failure : Success };
}
