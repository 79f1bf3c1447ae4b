/*
 * Holds the state of the card form and takes a number from typing to the account page. A submit
 * checks the length and check digit on the device, then asks the service whether the card is
 * taken, and only then opens the page. Much can change during that request, so the session, the
 * address and the screen are looked at again after it.
 */
import { rememberSession, useIsInFront } from '@qv/core';
import { useLatest } from '@qv/design-system';
import { useState } from 'react';
import { openAccountPage } from '../binding/open-account-page';
import { useTenantContext } from '../binding/tenant-context';
import { useLoadedAccountUrl } from '../binding/use-account-url';
import { usePaybackProperties } from '../countries/countries';
import { fetchAccountBindingExists } from '../service/client';
import { t } from '../texts/translations';
import { trackAccountBinding } from '../tracking/track';
import { cardInputConfig, formatCardNumberInput, getFixedStart } from './card-input';
import { buildAccountRedirectUrl, cardNumberWithoutPrefix, isValidLength, isValidLuhn } from './card-number';

export function useCardForm() {
  const { tenantId, reloadAccountBinding } = useTenantContext();
  // Held as a ref because bind reads it after waiting: an address that arrives in the meantime
  // still counts.
  const accountUrl = useLatest(useLoadedAccountUrl());
  const { prefixNumber, countryNumber } = usePaybackProperties();
  const config = cardInputConfig(tenantId, prefixNumber);
  const [value, setValue] = useState(getFixedStart(config));
  const [error, setError] = useState<string>();
  const [busy, setBusy] = useState(false);
  const isInFront = useIsInFront();

  async function bind(cardNumber: string) {
    // Has to come before the request; taken after it, it would remember whoever is logged in by
    // then.
    const stillTheirs = rememberSession();
    const isTaken = await fetchAccountBindingExists(cardNumber, tenantId);
    // The page would open with this card in somebody else's account.
    if (!stillTheirs()) return;
    if (isTaken) return setError(t('app.bindingPage.numberField.errorAlreadyTaken'));
    if (!accountUrl.current) return setError(t('error.unspecifiedError'));
    // Whoever has gone on to another screen isn't called back.
    if (!isInFront.current) return;
    trackAccountBinding();
    openAccountPage(buildAccountRedirectUrl(accountUrl.current, cardNumber), reloadAccountBinding);
  }

  function submit() {
    // The keyboard's key isn't disabled with the button.
    if (busy) return;
    const cardNumber = cardNumberWithoutPrefix(value);
    // Must precede the check digit: from the short "904019 - 123" the line above makes
    // "904019123", which still contains the prefix.
    if (!isValidLength(value, getFixedStart(config))) return setError(t('app.bindingPage.numberField.errorLength'));
    if (!isValidLuhn(cardNumber, countryNumber, prefixNumber))
      return setError(t('app.bindingPage.numberField.errorInvalid'));
    setError(undefined);
    // Released in finally, so the form is usable again also after the silent returns in bind.
    setBusy(true);
    bind(cardNumber)
      .catch(() => setError(t('error.unspecifiedError')))
      .finally(() => setBusy(false));
  }

  // A refused change comes back as undefined, and the former value stays.
  const change = (text: string) => setValue(former => formatCardNumberInput(config, text) ?? former);

  return { value, error, busy, change, submit };
}
