import { type Error as AppError, createErrorHintView, isYoungerThan, mayHeal, useAskAgain } from '@qv/core';
import { theme } from '@qv/design-system';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { getHintHeight } from '../hint-height';

interface MissingTreeProps {
  /** Why the last load failed; without a network there was none. */
  failed?: { failure: unknown; error: AppError; at: number };
  /** Begins anew, while the screen shows that it loads. */
  reload: () => void;
  /** Changes nothing until the tree is there. */
  askAgain: () => Promise<void>;
}

/** Stands among the entries of the categories screen until the tree comes. Whoever opens that later sees no old failure. */
export function MissingTree({ failed, reload, askAgain }: MissingTreeProps) {
  const hasJustFailed = isYoungerThan(1000, failed?.at);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when the screen opens
  useEffect(() => {
    if (!hasJustFailed) reload();
  }, []);
  useAskAgain(mayHeal(failed?.failure), askAgain, 'category tree');
  return (
    <View style={[styles.hint, { height: getHintHeight() }]}>
      {failed && createErrorHintView(failed.error, reload)}
    </View>
  );
}

const styles = StyleSheet.create({
  hint: {
    marginHorizontal: theme.dimension.spacing.screenHorizontal.value,
    borderRadius: theme.radius.l.value,
    overflow: 'hidden',
  },
});
