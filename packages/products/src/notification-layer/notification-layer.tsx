import { useToggleState } from '@qv/core';
import { Layer, LayerContent, LayerHeader } from '@qv/design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export function useLayerState(initial: boolean) {
  const [open, openLayer, closeLayer] = useToggleState(initial);
  return { open, openLayer, closeLayer };
}

interface NotificationLayerProps {
  open: boolean;
  closeLayer: () => void;
  title?: string;
  children?: ReactNode;
}

/** A sheet that shows something of the product at a larger size, such as a seal with its explanation. */
export function NotificationLayer({ open, closeLayer, title, children }: NotificationLayerProps) {
  return (
    <Layer isDynamicHeight open={open} onClose={closeLayer}>
      {title && <LayerHeader headline={title} />}
      <LayerContent>
        <View style={styles.content}>{children}</View>
      </LayerContent>
    </Layer>
  );
}

const styles = StyleSheet.create({ content: { alignItems: 'center' } });
