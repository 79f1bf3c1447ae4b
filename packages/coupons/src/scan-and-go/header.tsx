/*
 * Draws a title with one round icon button at its right, whose look and action come from the
 * screen. The title takes all free width and so pushes the button to the edge.
 */
import { Heading, type IconProps, Pressable, theme } from '@qv/design-system';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

interface HeaderProps {
  title: string;
  icon: ComponentType<IconProps>;
  /** What a press does, for screen readers. */
  iconLabel: string;
  onPressIcon: () => void;
}

/** Rovi&Vi shows our screens without the host's toolbar. */
export function Header({ title, icon: Icon, iconLabel, onPressIcon }: HeaderProps) {
  // The arrow function drops the press event, so a handler with optional parameters doesn't take
  // it for an argument. A radius of 22 is half of 44 and makes the button a circle.
  return (
    <View style={styles.row}>
      <Heading style={styles.title}>{title}</Heading>
      <Pressable
        testID="header-icon"
        accessibilityRole="button"
        accessibilityLabel={iconLabel}
        borderRadius={22}
        throttleDuration={300}
        onPress={() => onPressIcon()}
        style={styles.button}
      >
        <Icon color={theme.palette.icon.hex} />
      </Pressable>
    </View>
  );
}

const { s, xs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: s.value,
    paddingVertical: xs.value,
    backgroundColor: theme.palette.background.hex,
  },
  title: { flex: 1 },
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.palette.backgroundAlternative.hex,
  },
});
