/*
 * Draws a card with a heading, one or more lines of text below it and, if one is given, an icon
 * after them. Whatever else the caller passes, such as the press handler or the outer style, goes
 * on to Card unchanged.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading } from '../text/heading';
import { Text } from '../text/text';
import { type ColorName, theme } from '../theme/theme';
import { Card, type CardProps } from './card';

export interface InfoCardProps
  extends Pick<CardProps, 'accessibilityLabel' | 'backgroundImage' | 'onPress' | 'style' | 'testID'> {
  heading: string;
  /**
   * A string gives one Text, an array one Text per element: wrapping the value in an array and
   * flattening it turns both 'a' and ['a', 'b'] into a flat list. An empty array leaves the
   * heading on its own.
   */
  text: string | string[];
  textColor?: ColorName;
  /**
   * Expects the component itself, not an element. It is rendered without props, so its size and
   * colour have to be fixed inside it.
   */
  icon?: ComponentType;
}

export function InfoCard({ heading, text, textColor = 'color3', icon: Icon, ...cardProps }: InfoCardProps) {
  return (
    <Card {...cardProps}>
      <View style={styles.texts}>
        <Heading kind="tertiary" style={styles.heading}>
          {heading}
        </Heading>
        {[text].flat().map((line, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the lines have no identity but their place.
          <Text key={place} color={textColor}>
            {line}
          </Text>
        ))}
      </View>
      {Icon && (
        <View style={styles.icon}>
          <Icon />
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1 },
  heading: { marginBottom: theme.dimension.spacing.bottomH3.value },
  icon: { justifyContent: 'center', marginLeft: theme.dimension.spacing.spacingNext.xs.value },
});
