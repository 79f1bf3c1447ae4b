import { Platform, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { theme } from '../theme/theme';

/** How far the sheet reaches past the bottom edge. */
export const BELOW_EDGE = 40;
const { m, xs } = theme.dimension.spacing.spacingNext;

const common = StyleSheet.create({
  container: { width: '100%', height: '100%', justifyContent: 'flex-end' },
  fadingContainer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: 'rgba(0,0,0,0.3)' },
  touchableStyle: { flex: 1 },
  layerContent: { flexShrink: 0, maxHeight: '100%', bottom: -BELOW_EDGE, overflow: 'hidden' },
  // Shrinks when it would get higher than the window, so that its content can scroll.
  innerContainer: { flexShrink: 1, maxHeight: '100%', overflow: 'hidden', backgroundColor: theme.palette.color5.hex },
  cancelButton: { position: 'absolute', top: 0 },
  innerScreenHeaderItem: { justifyContent: 'center', paddingTop: m.value, paddingBottom: xs.value },
  innerCancelButton: {},
});

export type LayerStyles = { [group in keyof typeof common]?: StyleProp<ViewStyle> };

// The close button stands where each platform has it; its wide side faces the middle of the sheet.
const onIos = StyleSheet.create({
  innerContainer: { borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  cancelButton: { right: 0 },
  innerCancelButton: { paddingLeft: 50, paddingRight: m.value },
});
const elsewhere = StyleSheet.create({
  cancelButton: { left: 0 },
  innerCancelButton: { paddingLeft: m.value, paddingRight: 50 },
});

/** The style of a group, with what the caller says over it. */
export function layerStyle(
  group: keyof LayerStyles,
  custom: LayerStyles = {},
  ...more: StyleProp<ViewStyle>[]
): StyleProp<ViewStyle> {
  const platform: LayerStyles = Platform.OS === 'ios' ? onIos : elsewhere;
  return [common[group], platform[group], more, custom[group]];
}
