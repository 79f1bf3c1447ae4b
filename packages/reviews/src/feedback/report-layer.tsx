/*
 * Asks whether a review should really be reported, and hands the answer to its owner. It holds no
 * state: `onConfirm` and `onClose` only call back, and the layer stays until the owner changes
 * `open`.
 */
import { Button, Layer, LayerContent, LayerHeader, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';

interface ReportLayerProps {
  open: boolean;
  onClose: () => void;
  onConfirm: () => void;
}

export function ReportLayer({ open, onClose, onConfirm }: ReportLayerProps) {
  return (
    <Layer open={open} onClose={onClose} isDynamicHeight>
      <LayerHeader headline="Bewertung melden" />
      <LayerContent>
        <View style={styles.content}>
          <Text>Bist Du Dir sicher, dass Du diese Bewertung melden möchtest?</Text>
          <Text>Bei einer Meldung wird die Bewertung von uns geprüft und gegebenenfalls entfernt.</Text>
          <Button accessibilityLabel="" onPress={onConfirm}>
            Bestätigen
          </Button>
        </View>
      </LayerContent>
    </Layer>
  );
}

/**
 * These run once when the module loads, before the component first draws and reads `styles`.
 */
const { m, xs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({ content: { padding: xs.value, gap: m.value } });
