/*
 * Draws a wide button with an icon and free content, and a second, smaller button where an action
 * is given. The two stand side by side rather than one inside the other, so a press on the action
 * doesn't run the offer's onPress as well, and a screen reader reaches each by its own label.
 */
import { type IconProps, Pressable, theme } from '@qv/design-system';
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

const ICON_SIZE = 20;
/**
 * Used as a minimum, so longer content makes the row grow instead of being cut off.
 */
const HEIGHT = 45;

interface Control {
  Icon: ComponentType<IconProps>;
  /** For screen readers. */
  label: string;
  onPress: () => void;
}

interface RowProps extends Control {
  /** A second button, at the end of the row. */
  action?: Control & { throttleDuration?: number };
  children: ReactNode;
}

/** One offer under the search field. */
export function Row({ Icon, label, onPress, action, children }: RowProps) {
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        throttleDuration={300}
        onPress={onPress}
        style={styles.offer}
      >
        <Icon width={ICON_SIZE} height={ICON_SIZE} />
        <View style={styles.words}>{children}</View>
      </Pressable>
      {action && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={action.label}
          onPress={action.onPress}
          throttleDuration={action.throttleDuration}
          style={styles.action}
        >
          <action.Icon width={ICON_SIZE} height={ICON_SIZE} color={theme.palette.inactive.hex} />
        </Pressable>
      )}
    </View>
  );
}

const { m, xs } = theme.dimension.spacing.spacingNext;

/**
 * The offer's flex: 1 takes all the width that the action leaves, or the whole row without one.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  offer: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: m.value, minHeight: HEIGHT, paddingLeft: m.value },
  words: { flex: 1, paddingVertical: xs.value, paddingRight: xs.value },
  action: { justifyContent: 'center', paddingHorizontal: m.value },
});
