import { Screen } from '@qv/core';
import { theme } from '@qv/design-system';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

/** A screen that is one scrolling column of fields and buttons. */
export function Column({ children }: { children: ReactNode }) {
  return (
    <Screen>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        style={styles.page}
        contentContainerStyle={styles.column}
      >
        {children}
      </ScrollView>
    </Screen>
  );
}

const { m } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  page: { backgroundColor: theme.palette.background.hex },
  // Wide enough that the touch areas of two buttons don't overlap.
  column: { gap: m.value, padding: m.value },
});
