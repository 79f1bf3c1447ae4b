/*
 * Maps a hint's code to an icon and a theme color and draws it at a size that follows the font
 * scale. Without a code it draws nothing.
 */
import {
  CheckCircleIcon,
  type ColorName,
  CrossCircleIcon,
  ExclamationCircleIcon,
  type IconProps,
  QuestionCircleIcon,
  theme,
  useFontScale,
} from '@qv/design-system';
import type { ComponentType } from 'react';
import type { HintCode } from './hint';

/**
 * The Record type makes the compiler ask for an entry here when HintCode gets a new value.
 */
const icons: Record<HintCode, { Icon: ComponentType<IconProps>; color: ColorName }> = {
  OK: { Icon: CheckCircleIcon, color: 'success' },
  WARN: { Icon: QuestionCircleIcon, color: 'warning' },
  ERROR: { Icon: CrossCircleIcon, color: 'error' },
  EMPTY: { Icon: ExclamationCircleIcon, color: 'text' },
};

/** Grows with the customer's text size. */
export function AvailabilityStatusIcon({ statusCode, size = 20 }: { statusCode?: HintCode; size?: number }) {
  // A size of 18 at a font scale of 1.5 gives 27.
  const side = size * useFontScale();
  const { Icon, color } = (statusCode && icons[statusCode]) ?? {};
  if (!Icon || !color) return null;
  return <Icon width={side} height={side} color={theme.palette[color].hex} testID={`availability-${statusCode}`} />;
}
