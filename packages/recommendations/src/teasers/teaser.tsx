/*
 * Lays out the frame that the teasers share, with the caller's content inside the card. Only the
 * card reacts to a press, as the heading stands outside it.
 */
import { Card, Heading, theme } from '@qv/design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * The name my-products, for example, yields my-products-headline-test-id and
 * my-products-container-test-id.
 */
interface TeaserProps {
  /** Begins the test ids. */
  name: string;
  headline: string;
  onPress: () => void;
  children: ReactNode;
}

/** A heading above a card that leads to a screen. */
export function Teaser({ name, headline, onPress, children }: TeaserProps) {
  return (
    <View style={styles.module}>
      <Heading testID={`${name}-headline-test-id`}>{headline}</Heading>
      <Card testID={`${name}-container-test-id`} onPress={onPress}>
        <View style={styles.content}>{children}</View>
      </Card>
    </View>
  );
}

const { bottomH1, screenHorizontal, spacingNext } = theme.dimension.spacing;
const styles = StyleSheet.create({
  module: { gap: bottomH1.value, paddingHorizontal: screenHorizontal.value },
  content: { flex: 1, gap: spacingNext.s.value },
});
