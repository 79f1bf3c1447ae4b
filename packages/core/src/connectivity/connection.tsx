import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { createNoConnectionHintView } from '../hints/hint-views';
import { checkConnection, onConnection } from './is-online';

type Connection = [isConnected: boolean | undefined, check: () => void];

/** Whether the phone is online, absent until the host has answered, and a way to ask again. */
export function useHasNetworkConnection(): Connection {
  const [isConnected, setIsConnected] = useState<boolean>();
  const check = useCallback(() => checkConnection(), []);
  useEffect(() => onConnection(setIsConnected), []);
  useEffect(check, [check]);
  return [isConnected, check];
}

/**
 * Shows its content while the phone is online, and a hint with a retry while it isn't. Content that was drawn once
 * stays mounted beneath the hint, out of reach, so that nothing of it is lost when the network comes back.
 */
export function ConnectionCover({ connection, children }: { connection: Connection; children?: ReactNode }) {
  const [isConnected, check] = connection;
  const [wasDrawn, setWasDrawn] = useState(false);
  if (isConnected && !wasDrawn) setWasDrawn(true);
  const isCovered = isConnected === false;
  useEffect(() => {
    if (isCovered) Keyboard.dismiss();
  }, [isCovered]);
  return (
    <>
      {wasDrawn && (
        <View style={styles.content} aria-hidden={isCovered}>
          {children}
        </View>
      )}
      {isCovered && <View style={wasDrawn ? styles.cover : styles.content}>{createNoConnectionHintView(check)}</View>}
    </>
  );
}

/** `ConnectionCover` for a screen that needs to know nothing of the connection itself. */
export const ConnectionChecker = ({ children }: { children?: ReactNode }) => (
  <ConnectionCover connection={useHasNetworkConnection()}>{children}</ConnectionCover>
);

const styles = StyleSheet.create({
  content: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
});
