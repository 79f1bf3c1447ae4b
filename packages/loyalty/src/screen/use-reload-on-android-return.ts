import { mayHeal, useLifecycle } from '@qv/core';
import { useEffect, useRef } from 'react';
import { Platform } from 'react-native';

/** On Android, loads again whenever the screen comes back to the front. After a failure that happens anyway. */
export function useReloadOnAndroidReturn({ reload, error }: { reload: () => void; error?: unknown }) {
  // The lifecycle also fires at the first display, whose load is already under way.
  const hasOpened = useRef(false);
  useLifecycle(() => {
    if (Platform.OS === 'android' && hasOpened.current && !mayHeal(error)) reload();
  });
  useEffect(() => {
    hasOpened.current = true;
  }, []);
}
