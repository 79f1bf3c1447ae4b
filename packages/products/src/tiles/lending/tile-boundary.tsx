import { SafePart } from '@qv/core';
import { Pressable, Text } from '@qv/design-system';
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { forgetFailedLoad } from '../../data/shared-answers';
import { useT } from '../../texts/translations';

function RetryButton({ onPress }: { onPress: () => void }) {
  const t = useT();
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.retry}>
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
}

/** Keeps the loading and the failing of one lent tile away from the screen around it. */
export function TileBoundary({ children, placeholder, canRetry }: TileBoundaryProps) {
  const [attempt, setAttempt] = useState(0);
  return (
    <SafePart
      key={attempt}
      placeholder={placeholder}
      onError={forgetFailedLoad}
      fallback={canRetry && <RetryButton onPress={() => setAttempt(attempt + 1)} />}
    >
      {children}
    </SafePart>
  );
}

const styles = StyleSheet.create({ retry: { minHeight: 44, alignItems: 'center', justifyContent: 'center' } });
