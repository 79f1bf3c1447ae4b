/*
 * Draws a coloured hint box with an optional icon to the left of its content. `kind` picks
 * background, icon and icon colour from one table, and a caller can replace the icon or add styles
 * to each part of the box. Caller styles come after the defaults and so win over them, even over
 * the background of the kind.
 */
import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CheckCircleIcon, CrossCircleIcon, InfoIcon } from '../icons/glyphs';
import { type ColorName, theme } from '../theme/theme';

type BannerKind = 'neutral' | 'positive' | 'warning' | 'error';
type BannerIcon = ComponentType<{ width?: number; height?: number; color?: string }>;

/**
 * Typed as a full record, so a new kind doesn't compile until it has a row here.
 */
const KINDS: Record<BannerKind, { background: ColorName; icon: BannerIcon; iconColor: ColorName }> = {
  neutral: { background: 'backgroundInfo', icon: InfoIcon, iconColor: 'color2' },
  positive: { background: 'backgroundSuccess', icon: CheckCircleIcon, iconColor: 'success' },
  warning: { background: 'backgroundWarning', icon: InfoIcon, iconColor: 'warning' },
  error: { background: 'backgroundError', icon: CrossCircleIcon, iconColor: 'error' },
};

export interface BannerProps {
  kind?: BannerKind;
  children?: ReactNode;
  /** Takes the place of the kind's own icon; `null` leaves no room for one. */
  icon?: BannerIcon | null;
  testID?: string;
  /**
   * The groups are taken from the keys of `defaults`, so a part added there can be styled by
   * callers at once.
   */
  styles?: { [group in keyof typeof defaults]?: StyleProp<ViewStyle> };
}

export function Banner({ kind = 'neutral', children, icon, testID, styles = {} }: BannerProps) {
  const { background, icon: usualIcon, iconColor } = KINDS[kind];
  // Compares with `undefined` because `null` has a meaning of its own: `??` would bring the usual
  // icon back for a caller who asked for none.
  const Icon = icon === undefined ? usualIcon : icon;
  return (
    <View
      testID={testID}
      style={[defaults.container, { backgroundColor: theme.palette[background].hex }, styles.container]}
    >
      <View style={[defaults.hintContainer, styles.hintContainer]}>
        {Icon && (
          <View style={[defaults.iconContainer, styles.iconContainer]}>
            <Icon width={20} height={20} color={theme.palette[iconColor].hex} />
          </View>
        )}
        <View style={[defaults.textContainer, styles.textContainer]}>{children}</View>
      </View>
    </View>
  );
}

const { xs, xxs } = theme.dimension.spacing.spacingNext;

/**
 * The icon is 20 points wide in a box of 15, so it reaches 2.5 points past each side into the
 * margin. The text has no left margin because the icon's box supplies the gap; without an icon the
 * text starts at the edge unless the caller styles `textContainer`.
 */
const defaults = StyleSheet.create({
  container: {
    flexDirection: 'column',
    justifyContent: 'space-between',
    marginBottom: 0,
    borderRadius: theme.radius.s.value,
  },
  hintContainer: { flexDirection: 'row', alignItems: 'flex-start' },
  iconContainer: { width: 15, height: 15, margin: xs.value, alignItems: 'center', justifyContent: 'center' },
  textContainer: { flex: 1, margin: xxs.value, marginLeft: 0 },
});
