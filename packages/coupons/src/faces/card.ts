import { theme } from '@qv/design-system';

const radius = theme.radius.m.value;

// A card that clipped its content would cut its badge and its shadow, so its parts round their own corners.
export const card = {
  frame: { minHeight: 160, borderRadius: radius, backgroundColor: theme.palette.background.hex, ...theme.shadow },
  top: { borderTopLeftRadius: radius, borderTopRightRadius: radius, overflow: 'hidden' },
  bottom: { borderBottomLeftRadius: radius, borderBottomRightRadius: radius },
} as const;
