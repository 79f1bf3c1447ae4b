import type { ScrollAnchor } from '@qv/integration';
import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';

interface AnchorBlockProps extends Pick<ViewProps, 'children' | 'style'> {
  anchor: ScrollAnchor;
  /** Above each piece. Lent pieces often draw nothing, and then leave no space either. */
  spacing: number;
  ref: Ref<View>;
}

/** Lent pieces to which the page can scroll. */
export const AnchorBlock = ({ anchor, spacing, children, style, ref }: AnchorBlockProps) => (
  <View ref={ref} nativeID={anchor} collapsable={false} style={[{ gap: spacing }, style]}>
    {/* A gap needs something on both sides. */}
    <View />
    {children}
  </View>
);
