import { theme } from '@qv/design-system';
import { type ReactNode, type Ref, useRef } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';

interface LayerPageProps {
  children: ReactNode;
  /** Stays at the foot while the rest scrolls. */
  button: ReactNode;
  scrollRef?: Ref<ScrollView>;
  onScrollAreaLayout?: (event: LayoutChangeEvent) => void;
}

/** One step of a layer. */
export const LayerPage = ({ children, button, scrollRef, onScrollAreaLayout }: LayerPageProps) => (
  <View style={styles.fill}>
    <ScrollView
      ref={scrollRef}
      onLayout={onScrollAreaLayout}
      keyboardShouldPersistTaps="handled"
      style={styles.fill}
      contentContainerStyle={styles.padded}
    >
      {children}
    </ScrollView>
    <View style={[styles.padded, styles.foot]}>{button}</View>
  </View>
);

// An error text may be about to appear there.
const ROOM_BELOW = 48;

/** Scrolls a direct child of a `LayerPage` to just above the button: the one place that an open keyboard leaves in view. */
export function useReveal<Name>() {
  const scrollRef = useRef<ScrollView>(null);
  const height = useRef(0);
  const lowerEdges = useRef(new Map<Name, number>());
  return {
    page: {
      scrollRef,
      onScrollAreaLayout({ nativeEvent }: LayoutChangeEvent) {
        height.current = nativeEvent.layout.height;
      },
    },
    measure:
      (name: Name) =>
      ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
        void lowerEdges.current.set(name, layout.y + layout.height),
    reveal(name: Name) {
      const edge = lowerEdges.current.get(name);
      if (edge === undefined) return;
      scrollRef.current?.scrollTo({ y: Math.max(0, edge + ROOM_BELOW - height.current), animated: true });
    },
  };
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  padded: { padding: theme.dimension.spacing.spacingNext.s.value },
  foot: { borderTopWidth: 1, borderColor: theme.palette.border.hex },
});
