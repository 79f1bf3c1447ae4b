/*
 * Holds the state of the complaint summary and shares it through a context with the page and its
 * parts. Entries start from the order in the complaint context and stay local while the customer
 * edits. Going back writes them into that order; finishing copies them into a complaint, checks
 * the fields that are asked for and sends it. A ref keeps sending to one request at a time, and a
 * failed request opens the way for another try.
 */
import { ErrorMessage, rememberSession, TemporaryOverlayStyle, useIsInFront } from '@qv/core';
import { createContext, type ReactNode, use, useRef, useState } from 'react';
import { OrderHistoryModules } from '../../order/screen-key';
import { t } from '../../texts/translations';
import { useComplaint } from '../complaint-context';
import type { ComplaintOrder, ComplaintType } from '../complaint-order';
import type { ProductReasonKey } from '../reasons';
import { requestOrderComplaint } from '../requests';
import { trackSubmittingOrderComplaint } from '../tracking';
import { useIBANInputField, usePersonalIdInputField } from './field-states';

// "Other" and "quality other than expected" say little by themselves.
const REASONS_TO_EXPLAIN: readonly ProductReasonKey[] = ['70', '170'];

/**
 * One product with such a reason is enough; for an entire order the reasons of the products do not
 * matter.
 */
const needsFreeText = ({ products }: ComplaintOrder, type: ComplaintType) =>
  type === 'entireOrderComplaint' ||
  products.some(({ selectedReason }) => REASONS_TO_EXPLAIN.includes(selectedReason.code));

interface Exits {
  onBack: () => void;
  /** The service has taken the complaint. */
  onSubmit: () => void;
}

function useSummaryState({ onBack, onSubmit }: Exits) {
  const { order, setOrder, complaintType } = useComplaint();
  // Initial values are read on the first render only, so a later change of the order does not
  // reach the entries.
  const [freetext, setFreetext] = useState(order.freetext);
  const [reimbursementType, setReimbursementType] = useState(order.reimbursementType);
  // The validators are split off and so stay out of the shared value: the page can run them only
  // by finishing.
  const { validateIban, ...ibanField } = useIBANInputField(order.iban);
  const { validatePersonalId, ...personalIdField } = usePersonalIdInputField(order.personalId);
  const [request, setRequest] = useState<'none' | 'running' | 'failed'>('none');
  // On a busy phone a second press arrives before the button is drawn disabled.
  const isSending = useRef(false);
  const isInFront = useIsInFront();

  async function send(complaint: ComplaintOrder) {
    if (isSending.current) return;
    // Set before anything is awaited and lifted only on failure, so a complaint that was taken
    // cannot be sent again from here.
    isSending.current = true;
    const stillTheirs = rememberSession();
    setRequest('running');
    // The two-argument `then` keeps an exception from `onSubmit` out of the failure branch, which
    // is for the request alone.
    await requestOrderComplaint(complaint, complaintType).then(onSubmit, () => {
      isSending.current = false;
      setRequest('failed');
      // Whoever has closed the layer waits for her money.
      if (!isInFront.current && stillTheirs())
        ErrorMessage.displayTemporary(
          OrderHistoryModules.ORDER_HISTORY_DETAILS,
          t('order.complaint.summary.error'),
          TemporaryOverlayStyle.Failure,
        );
    });
    if (stillTheirs()) trackSubmittingOrderComplaint(complaint, complaintType);
  }

  /** False when a field has to be corrected first. */
  function handleFinishButtonPress(): boolean {
    // Works on a copy, so a refused field leaves the order in the complaint context as it was.
    const complaint = { ...order, freetext, reimbursementType };
    // A refused IBAN ends the attempt, so an error in the personal id shows only once the IBAN is
    // right.
    if (ibanField.shouldAskForIBAN) {
      complaint.iban = validateIban();
      if (!complaint.iban) return false;
    }
    if (personalIdField.shouldAskForPersonalId) {
      complaint.personalId = validatePersonalId();
      if (!complaint.personalId) return false;
    }
    void send(complaint);
    return true;
  }

  function handleBackButtonPress() {
    // Texts are kept as typed and unchecked: a half-finished "de89 37" is stored just so, and can
    // be the starting text next time.
    setOrder({
      ...order,
      freetext,
      reimbursementType,
      iban: ibanField.ibanText,
      personalId: personalIdField.personalIdText,
    });
    onBack();
  }

  return {
    freetext,
    setFreetext,
    shouldAskForFreeText: needsFreeText(order, complaintType),
    reimbursementType,
    setReimbursementType,
    shouldAskForReimbursementType: order.possibleReimbursementTypes.length > 1,
    ...ibanField,
    ...personalIdField,
    loading: request === 'running',
    error: request === 'failed',
    handleBackButtonPress,
    handleFinishButtonPress,
  };
}

/**
 * Without a provider the value is an empty object: its entries read as undefined, and nothing is
 * thrown at this point.
 */
export const ComplaintSummaryContext = createContext({} as ReturnType<typeof useSummaryState>);
export const useComplaintSummary = () => use(ComplaintSummaryContext);

export function ComplaintSummaryContextProvider({ children, ...exits }: Exits & { children: ReactNode }) {
  return <ComplaintSummaryContext value={useSummaryState(exits)}>{children}</ComplaintSummaryContext>;
}
