/*
 * Keeps the picked delivery option in React state and in storage: it is read once on mount, and
 * each later change goes to state, storage and tracking.
 */
import { Storage } from '@qv/core';
import { useEffect, useState } from 'react';
import { type DeliveryOptionKey, toDeliveryOption } from './options';
import { trackDeliveryOptionsChanged } from './tracking';

const STORAGE_KEY = 'STORAGE_DELIVERY_OPTION_KEY';
const DEFAULT_OPTION = 'in-store';

/** The option that was picked last on this phone, by whomever. Absent until it has been read. */
export function useDeliveryOptionStorage() {
  const [deliveryOption, setDeliveryOption] = useState<DeliveryOptionKey>();

  useEffect(() => {
    // A stored text that matches no option ends as 'in-store', just like a failed read, so the
    // option doesn't stay absent once the read has settled.
    Storage.read(STORAGE_KEY).then(
      stored => setDeliveryOption(toDeliveryOption(stored) ?? DEFAULT_OPTION),
      () => setDeliveryOption(DEFAULT_OPTION),
    );
  }, []);

  function changeDeliveryOption(newDeliveryOption: DeliveryOptionKey) {
    setDeliveryOption(newDeliveryOption);
    Storage.store(STORAGE_KEY, newDeliveryOption);
    trackDeliveryOptionsChanged(newDeliveryOption);
  }

  return { deliveryOption, changeDeliveryOption };
}
