/*
 * Puts a heading and a close button in one row and the children in a shadowed card beneath. It
 * holds no state: what the cross needs arrives in one object, which is spread unchanged onto
 * CloseButton.
 */
import { Heading, type HeadingProps, Shadow, theme } from '@qv/design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CloseButton } from './close-button';

interface TitledCardProps {
  headline: string;
  headlineKind: HeadingProps['kind'];
  /**
   * Derived from CloseButton's own parameter, so the two can't drift apart.
   */
  close: Parameters<typeof CloseButton>[0];
  testID: string;
  children: ReactNode;
}

/** A heading with a cross beside it, and a card below. */
export function TitledCard({ headline, headlineKind, close, testID, children }: TitledCardProps) {
  return (
    <View testID={testID} style={styles.module}>
      <View style={styles.header}>
        <Heading kind={headlineKind} style={styles.headline}>
          {headline}
        </Heading>
        <CloseButton {...close} />
      </View>
      <Shadow style={styles.card}>{children}</Shadow>
    </View>
  );
}

const { bottomH1, screenHorizontal, spacingNext } = theme.dimension.spacing;

/**
 * The headline's flex: 1 takes the width the cross leaves over, so a long headline wraps beside
 * it.
 */
const styles = StyleSheet.create({
  module: { paddingTop: spacingNext.s.value, paddingHorizontal: screenHorizontal.value },
  header: { flexDirection: 'row', alignItems: 'flex-start', marginBottom: bottomH1.value },
  headline: { flex: 1 },
  card: { borderRadius: theme.radius.m.value, padding: spacingNext.s.value },
});
