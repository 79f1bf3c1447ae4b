/*
 * Chooses the receipt or the order row for an entry and keeps a row that throws from taking the
 * list with it.
 */
import { ErrorBoundary } from '@qv/core';
import { errorBoundariesContext, OrderListItem } from '@qv/order-history';
import { memo } from 'react';
import { EBonListItem } from './ebon-list-item';
import { isReceipt, type PurchaseEntry } from './purchases';

/**
 * Compares purchase by reference, so unchanged entries must remain the same objects.
 */
export const PurchaseListItem = memo(function PurchaseListItem({ purchase }: { purchase: PurchaseEntry }) {
  return (
    <ErrorBoundary errorContext={errorBoundariesContext}>
      {isReceipt(purchase) ? (
        <EBonListItem eBon={purchase.purchaseData} />
      ) : (
        <OrderListItem order={purchase.purchaseData} />
      )}
    </ErrorBoundary>
  );
});
