import { type ReactNode, useEffect, useState } from 'react';
import { BackHandler, Keyboard, StyleSheet, View } from 'react-native';
import { createNoConnectionHintView } from '../hints/hint-views';
import { useOpenedScreen } from '../screens/screen-context';
import { checkConnection, onConnection } from './is-online';

type Connection = [isConnected: boolean | undefined, check: () => void];

/** Whether the phone is online, absent until the host has answered, and a way to ask again. */
export function useHasNetworkConnection(): Connection {
  const [isConnected, setIsConnected] = useState<boolean>();
  useEffect(() => onConnection(setIsConnected), []);
  useEffect(checkConnection, []);
  return [isConnected, checkConnection];
}

/** As if nothing lay beneath the hint: no keyboard stays open, and Android's back key leaves the screen. */
function useHintInFront(isInFront: boolean) {
  useEffect(() => {
    if (!isInFront) return;
    Keyboard.dismiss();
    const { remove } = BackHandler.addEventListener('hardwareBackPress', () => {
      BackHandler.exitApp();
      return true;
    });
    return remove;
  }, [isInFront]);
}

/**
 * Shows its content while the phone is online, and a hint with a retry while it isn't. Content that was drawn once
 * stays mounted beneath the hint, out of reach, so that nothing of it is lost when the network comes back.
 */
export function ConnectionCover({ connection, children }: { connection: Connection; children?: ReactNode }) {
  const [isConnected, check] = connection;
  const [wasDrawn, setWasDrawn] = useState(false);
  if (isConnected && !wasDrawn) setWasDrawn(true);
  const isOffline = isConnected === false;
  const { isVisible } = useOpenedScreen();
  useHintInFront(isOffline && isVisible);
  return (
    <View style={styles.frame}>
      {wasDrawn && (
        // Else the phone would move it into another native view for the hint: layers close then, and videos end.
        <View style={styles.frame} aria-hidden={isOffline} collapsable={false}>
          {children}
        </View>
      )}
      {isOffline && <View style={styles.cover}>{createNoConnectionHintView(check)}</View>}
    </View>
  );
}

/** `ConnectionCover` for a screen that needs to know nothing of the connection itself. */
export const ConnectionChecker = ({ children }: { children?: ReactNode }) => (
  <ConnectionCover connection={useHasNetworkConnection()}>{children}</ConnectionCover>
);

const styles = StyleSheet.create({
  frame: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
});
