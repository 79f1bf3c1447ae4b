/*
 * Draws the buttons that fetch an order's documents. The exported buttons choose label, tracked
 * action and way of opening; DocumentButton tracks the press first and then opens, so a press
 * counts even if nothing appears.
 */
import { Button } from '@qv/design-system';
import { Linking } from 'react-native';
import type { OrderDetails } from '../order/order';
import { trackOrderAction } from '../order/track';
import { t } from '../texts/translations';
import { type DocumentType, fetchFileContent } from './fetch-file-content';

interface DocumentButtonProps {
  type: DocumentType;
  label: string;
  action: string;
  /**
   * Has to report failure through its promise: the press handler catches a rejection, not an error
   * thrown before there is a promise.
   */
  open: () => Promise<unknown>;
}

function DocumentButton({ type, label, action, open }: DocumentButtonProps) {
  function handleButtonPress() {
    trackOrderAction(action);
    // The button stays, and the next press tries again.
    open().catch(() => {});
  }
  return (
    <Button
      kind="secondary"
      testID={`order-detail-${type.toLowerCase()}-button`}
      accessibilityLabel={label}
      onPress={handleButtonPress}
    >
      {label}
    </Button>
  );
}

/**
 * The type yields all the names: FISCALRECEIPT gives the text order.button.FISCALRECEIPT, the
 * action order_fiscalreceipt and the test ID order-detail-fiscalreceipt-button.
 */
export const InvoiceButton = ({ orderId, type }: { orderId: number; type: 'INVOICE' | 'FISCALRECEIPT' }) => (
  <DocumentButton
    type={type}
    label={t(`order.button.${type}`)}
    action={`order_${type.toLowerCase()}`}
    open={() => fetchFileContent(orderId, type)}
  />
);

/** The carrier's page for a label where the order names one, else our own return note. */
export const ReturnButton = ({ orderId, returnLinkUrl }: Pick<OrderDetails, 'orderId' | 'returnLinkUrl'>) => (
  <DocumentButton
    type="RETURN"
    label={t(returnLinkUrl ? 'order.button.RETURN.link' : 'order.button.RETURN.label')}
    action="order_returnnote"
    open={() => (returnLinkUrl ? Linking.openURL(returnLinkUrl) : fetchFileContent(orderId, 'RETURN'))}
  />
);
