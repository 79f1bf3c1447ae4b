/*
 * Draws its children as a bulleted list, with the text beside the bullet so that wrapped lines
 * stay indented. A fragment counts as one child, and an empty child such as null would still get a
 * bullet.
 */
import { Text, theme } from '@qv/design-system';
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * Shared with the paragraphs around the list, so that their lines are spaced alike.
 */
export const LINE_HEIGHT = 22;

/** Gives each child a row and a bullet. */
export const UnorderedListItem = ({ children }: { children: ReactNode }) => (
  <View style={styles.list}>
    {Children.map(children, child => (
      <View style={styles.row}>
        <Text lineHeight={LINE_HEIGHT} accessible={false}>
          •
        </Text>
        <Text lineHeight={LINE_HEIGHT} flex={1}>
          {child}
        </Text>
      </View>
    ))}
  </View>
);

const { s, xs } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({
  list: { gap: xs.value, marginVertical: s.value },
  row: { flexDirection: 'row', gap: xs.value, paddingLeft: xs.value },
});
