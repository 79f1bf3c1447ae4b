/*
 * Shows a title with a sum, and the details below once it is pressed. Whether it is open is the
 * row's own state: it starts closed, and closes again when the row is unmounted.
 */
import { AngleDownIcon, Pressable, Text, type TextProps, theme } from '@qv/design-system';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { box } from './box';

interface FoldingRowProps extends Pick<TextProps, 'size' | 'weight' | 'color'> {
  title: string;
  sum: ReactNode;
  /** What the sum is made of. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * `color` is taken out of `look` and has a default because the icon needs it too, as a key of the
 * palette. Size and weight go to the title alone.
 */
export function FoldingRow({ title, sum, children, style, color = 'text', ...look }: FoldingRowProps) {
  // While closed, the children aren't rendered at all. Once open they lie inside the pressable
  // area, so a press on plain details folds the row again.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ expanded: isOpen }}
      hitSlop={xxs.value}
      onPress={() => setIsOpen(!isOpen)}
      style={style}
    >
      <View style={box.row}>
        <View style={[box.label, styles.title]}>
          <Text {...look} color={color} flexShrink={1}>
            {title}
          </Text>
          <AngleDownIcon width={12} height={12} color={theme.palette[color].hex} style={isOpen && styles.turned} />
        </View>
        {sum}
      </View>
      {isOpen && <View style={styles.details}>{children}</View>}
    </Pressable>
  );
}

const { s, xxs } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: xxs.value },
  turned: { transform: [{ rotate: '180deg' }] },
  details: { paddingLeft: s.value },
});
