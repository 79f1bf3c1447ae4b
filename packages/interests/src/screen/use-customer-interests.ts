import {
  debounce,
  ErrorMessage,
  getLoginState,
  getSessionKey,
  rememberSession,
  TemporaryOverlayStyle,
  useIsInFront,
  useLoad,
} from '@qv/core';
import { useRef, useState } from 'react';
import { hideCard } from '../card/use-do-not-show-again';
import { getSelectedKeys } from '../service/choice';
import { type CustomerInterest, fetchCustomerInterests, updateInterests, waitForUpdates } from '../service/interests';
import { t } from '../texts/translations';

async function loadInterests() {
  if (!(await getLoginState())) throw new Error('Nobody is logged in.');
  // Changes from before the screen was last closed may still be on their way.
  await waitForUpdates();
  return fetchCustomerInterests();
}

export function useFetchCustomerInterests() {
  const { data: interests, error, reload } = useLoad(loadInterests, []);
  return { interests, error, reload };
}

/** Saves the customer's choice; the newest save decides whether it counts as failed, and tells the customer how it went. */
export function useUpdateCustomerInterests() {
  const [failure, setFailure] = useState<{ error: unknown; session: string }>();
  const newestSave = useRef<Promise<unknown>>(undefined);
  const isInFront = useIsInFront();

  const update = async (interests: readonly CustomerInterest[]) => {
    const save = updateInterests(interests);
    newestSave.current = save;
    const stillTheirs = rememberSession();
    const isNewest = () => save === newestSave.current && stillTheirs();
    setFailure(undefined);
    try {
      await save;
      // The card would ask again, and save its own choice over this one, also if a newer save fails.
      if (stillTheirs() && getSelectedKeys(interests).length > 0) hideCard();
      if (!isNewest()) return;
      debounce(() => {
        if (isNewest())
          ErrorMessage.displayTemporary('InterestsPage', t('notifications.success'), TemporaryOverlayStyle.Success);
      }, 500);
    } catch (error) {
      if (!isNewest()) return;
      setFailure({ error, session: getSessionKey() });
      // Whoever has gone on doesn't read it on this screen.
      if (!isInFront.current)
        ErrorMessage.displayTemporary('InterestsPage', t('notifications.error'), TemporaryOverlayStyle.Failure);
    }
  };
  return { error: failure?.session === getSessionKey() ? failure.error : undefined, update };
}
