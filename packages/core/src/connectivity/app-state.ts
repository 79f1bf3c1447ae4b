import { useEffect } from 'react';
import { AppState } from 'react-native';

interface AppStateCallbacks {
  onActive?: () => void;
  onBackground?: () => void;
  onInactive?: () => void;
}

/** Tells a screen when the app comes to the foreground or leaves it; closing the screen counts as leaving. */
export function useAppState({ onActive, onBackground, onInactive }: AppStateCallbacks) {
  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') onActive?.();
      if (state === 'background') onBackground?.();
      if (state === 'inactive') onInactive?.();
    });
    return () => {
      onBackground?.();
      subscription.remove();
    };
  }, [onActive, onBackground, onInactive]);
}

export function AppStateListener(callbacks: AppStateCallbacks) {
  useAppState(callbacks);
  return null;
}
