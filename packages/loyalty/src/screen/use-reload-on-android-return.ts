import { useLifecycle } from '@qv/core';
import { useEffect, useRef } from 'react';
import { Platform } from 'react-native';

/** On Android, loads again whenever the screen comes back to the front. */
export function useReloadOnAndroidReturn(reload: () => void) {
  // The lifecycle also fires at the first display, whose load is already under way.
  const hasOpened = useRef(false);
  useLifecycle(() => {
    if (Platform.OS === 'android' && hasOpened.current) reload();
  }, [reload]);
  useEffect(() => {
    hasOpened.current = true;
  }, []);
}
