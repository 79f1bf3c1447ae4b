import { createListeners, onNetworkAvailable, SafePart } from '@qv/core';
import { Pressable, Text } from '@qv/design-system';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { forgetFailedLoad } from '../../data/shared-answers';
import { useT } from '../../texts/translations';

// Tiles fail by the dozen, as they share a request: one press tries them all again.
const retries = createListeners();

function RetryButton({ onRetry }: { onRetry: () => void }) {
  const t = useT();
  useEffect(() => retries.add(onRetry), [onRetry]);
  useEffect(() => onNetworkAvailable(onRetry), [onRetry]);
  return (
    <Pressable accessibilityRole="button" onPress={() => retries.tell()} style={styles.retry}>
      <Text size="s" color="color2" textDecorationLine="underline">
        {t('error.retry')}
      </Text>
    </Pressable>
  );
}

interface TileBoundaryProps {
  children: ReactNode;
  /** Keeps the place while the product loads. */
  placeholder?: ReactNode;
  /** For lists that are the customer's own: a product must not vanish from them without a word. */
  canRetry?: boolean;
  /** Failed rows that shrink would bring a paging list to its end, and with it load every page. */
  failedHeight?: number;
}

/** Keeps the loading and the failing of one lent tile away from the screen around it. */
export function TileBoundary({ children, placeholder, canRetry, failedHeight }: TileBoundaryProps) {
  const [attempt, setAttempt] = useState(0);
  return (
    <SafePart
      key={attempt}
      placeholder={placeholder}
      onError={forgetFailedLoad}
      fallback={
        canRetry && (
          <View style={[styles.place, { minHeight: failedHeight }]}>
            <RetryButton onRetry={() => setAttempt(attempt + 1)} />
          </View>
        )
      }
    >
      {children}
    </SafePart>
  );
}

const styles = StyleSheet.create({
  place: { justifyContent: 'center' },
  retry: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
