/*
 * Shows a layer about data usage with a button that closes it. The content is asked for by the
 * identifier in dataUsage, and NoContent is handed to the renderer as the fallback. Whether the
 * layer is open is up to the caller: the layer and the button only report through onClose.
 */
import { Button, Heading, Layer, Text, theme } from '@qv/design-system';
import { type ComposingModuleConfig, ContentListRenderer } from '@qv/integration';
import { StyleSheet, View } from 'react-native';
import { t } from '../texts/translations';

/**
 * Kept outside the component, so that renders pass on the same array and not a new one.
 */
const dataUsage: ComposingModuleConfig[] = [
  { type: 'ContentContainer', query: { identifier: 'Interessen_dataUsage' } },
];

function NoContent() {
  return (
    <View style={styles.noContent}>
      <Heading style={styles.headline}>{t('layer.noContentHeader')}</Heading>
      <Text>{t('layer.noContentText')}</Text>
    </View>
  );
}

/** What the chain does with the customer's choice, in the words of its editors. */
export function ContentLayer({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  return (
    <Layer open={isOpen} onClose={onClose}>
      <View style={styles.column}>
        <View style={styles.upper}>
          <ContentListRenderer moduleList={dataUsage} fallback={<NoContent />} style={styles.content} />
        </View>
        <Button accessibilityLabel="close" onPress={onClose}>
          {t('layer.closeButton')}
        </Button>
      </View>
    </Layer>
  );
}

const { bottomH1, spacingNext, xl, xxl } = theme.dimension.spacing;

/**
 * column and upper both have flex: 1, so the content takes the height that is left and the button
 * stays below it.
 */
const styles = StyleSheet.create({
  column: { flex: 1, padding: spacingNext.s.value },
  upper: { flex: 1, marginBottom: spacingNext.s.value },
  content: { marginTop: xl.value },
  noContent: { marginTop: xxl.value },
  headline: { marginBottom: bottomH1.value },
});
