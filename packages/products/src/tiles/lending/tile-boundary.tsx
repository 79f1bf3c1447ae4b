import { createListeners, SafePart } from '@qv/core';
import { Pressable, Text } from '@qv/design-system';
import { type ComponentType, type ReactNode, useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { forgetFailedLoad, useFailedAnswer } from '../../data/shared-answers';
import { useT } from '../../texts/translations';
import { VERTICAL_SKELETON_HEIGHT } from '../row-tile/vertical-tile-skeleton';
import type { TileSkeletonProps } from '../skeleton-lines';

// Tiles fail by the dozen, as they share a request: one press tries them all again.
const retries = createListeners();

function RetryButton({ onRetry }: { onRetry: () => void }) {
  const t = useT();
  useEffect(() => retries.add(onRetry), [onRetry]);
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
  /** Keeps the place until the product is there. */
  Placeholder?: ComponentType<TileSkeletonProps>;
  /** For lists that are the customer's own: a product must not vanish from them without a word. */
  canRetry?: boolean;
}

interface FailedTileProps extends Omit<TileBoundaryProps, 'children'> {
  failure: unknown;
  drawAnew: () => void;
}

/** Loads behind what it shows, so that a tile comes back without a word. */
function FailedTile({ failure, drawAnew, Placeholder, canRetry }: FailedTileProps) {
  const mayCome = useFailedAnswer(failure, drawAnew);
  if (!canRetry) return mayCome && Placeholder && <Placeholder isStill />;
  return (
    <View style={[styles.place, Placeholder && styles.row]}>
      <RetryButton onRetry={drawAnew} />
    </View>
  );
}

/** Keeps the loading and the failing of one lent tile away from the screen around it. */
export function TileBoundary({ children, ...place }: TileBoundaryProps) {
  const { Placeholder } = place;
  const [{ attempt, failure }, setState] = useState<{ attempt: number; failure?: unknown }>({ attempt: 0 });
  const drawAnew = useCallback(() => setState({ attempt: attempt + 1 }), [attempt]);
  return (
    <SafePart
      key={attempt}
      placeholder={Placeholder && <Placeholder />}
      onError={error => {
        forgetFailedLoad(error);
        setState({ attempt, failure: error });
      }}
      fallback={<FailedTile {...place} failure={failure} drawAnew={drawAnew} />}
    >
      {children}
    </SafePart>
  );
}

const styles = StyleSheet.create({
  place: { justifyContent: 'center' },
  // Failed rows that shrink would bring a paging list to its end, and with it load every page.
  row: { minHeight: VERTICAL_SKELETON_HEIGHT },
  retry: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
