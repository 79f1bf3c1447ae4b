/*
 * Gives help views their common frame: a screen that scrolls, a heading, and the content below it
 * at even gaps.
 */
import { Screen } from '@qv/core';
import { Heading, theme, View } from '@qv/design-system';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { formatPointsA11y } from '../points/formats';

/**
 * Only the heading loses its degree sign for screen readers; content with "°Punkte" needs a label
 * of its own.
 */
export const HelpPage = ({ heading, children }: { heading: string; children: ReactNode }) => (
  <Screen>
    <ScrollView style={styles.page}>
      <View styles={styles.content}>
        <Heading accessibilityLabel={formatPointsA11y(heading)}>{heading}</Heading>
        {children}
      </View>
    </ScrollView>
  </Screen>
);

const { spacingNext } = theme.dimension.spacing;

const styles = StyleSheet.create({
  page: { backgroundColor: theme.palette.backgroundPage.hex },
  content: { paddingVertical: spacingNext.l.value, gap: spacingNext.s.value },
});
