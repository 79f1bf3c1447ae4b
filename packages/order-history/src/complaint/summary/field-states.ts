/*
 * Keeps the state of the two checked text fields of the complaint summary and decides whether each
 * is asked for at all. Both hooks share one mechanism: typing stores the raw text and clears the
 * error, and a later validation answers the text in its sendable form or raises the error. The
 * IBAN depends on how the order was paid, the personal id on the configured country.
 */
import { getGlobalConfig } from '@qv/core';
import { useState } from 'react';
import { isPersonalIdRequired } from '../../order/countries';
import { PaymentValues } from '../../order/order';
import { useComplaint } from '../complaint-context';
import { isValidIBANNumber, normalizeIban } from './iban';

/** `accept` answers the text as it is sent, or nothing. It is asked on sending, never while the customer types. */
function useCheckedText(initialText: string | undefined, accept: (text: string) => string | undefined) {
  const [text, setText] = useState(initialText);
  const [error, setError] = useState(false);
  function update(typed: string) {
    setText(typed);
    setError(false);
  }
  // Hands the result back directly, since the error set here is seen only in the next render. A
  // field never touched counts as empty, which both accept functions refuse.
  function validate() {
    const accepted = accept(text ?? '');
    setError(accepted === undefined);
    return accepted;
  }
  return { text, error, update, validate };
}

export function acceptIban(text: string) {
  // Normalising comes first, because the check knows only capitals and compares the exact length.
  const iban = normalizeIban(text);
  return isValidIBANNumber(iban) ? iban : undefined;
}

export const acceptPersonalId = (text: string) => /^\d{2}:\d{3,17}$/.exec(text.trim())?.[0];

export function useIBANInputField(initialText?: string) {
  const { text, error, update, validate } = useCheckedText(initialText, acceptIban);
  return {
    // After cash on delivery there is no account to pay back to.
    shouldAskForIBAN: useComplaint().orderPaymentMethod === PaymentValues.NAC,
    ibanText: text,
    ibanError: error,
    updateIbanText: update,
    validateIban: validate,
  };
}

export function usePersonalIdInputField(initialText?: string) {
  const { text, error, update, validate } = useCheckedText(initialText, acceptPersonalId);
  return {
    shouldAskForPersonalId: isPersonalIdRequired(getGlobalConfig().localeCountry),
    personalIdText: text,
    personalIdError: error,
    updatePersonalIdText: update,
    validatePersonalId: validate,
  };
}
