/*
 * Draws the energy arrow and makes it a button if there is a chart to open; a link to the data
 * sheet follows if both its title and address are known. Both open their document through openPDF.
 */
import { Pressable, Text, useFontScale } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { useT } from '../texts/translations';
import { EnergyArrow } from './energy-arrow';
import type { EnergyEfficiency } from './energy-efficiency';
import { openPDF } from './open-pdf';

interface EnergyLabelViewProps extends EnergyEfficiency {
  size?: 'small' | 'large';
}

/**
 * Multiplied by the font scale, so the label grows with the text around it: at 1.5 the small one
 * is 66 wide and, by the arrow's proportions, 36 high.
 */
const widths = { small: 44, large: 55 };

/** The energy label of a product, with its chart and data sheet where the shop has them. */
export function EnergyLabelView({
  infoChartDocumentUrl,
  dataSheetTitle,
  dataSheetDocumentUrl,
  size = 'small',
  ...energy
}: EnergyLabelViewProps) {
  const t = useT();
  const fontScale = useFontScale();
  const title = t('energyEfficiencyInfo.infoChart');
  // Shared by both forms of the arrow, so a screen reader says the same whether or not it can be
  // pressed.
  const speech = {
    accessibilityLabel: title,
    accessibilityHint: t('energyEfficiencyInfo.efficiencyClass', { efficiencyClass: energy.efficiencyClass }),
  };
  const arrow = <EnergyArrow {...energy} width={widths[size] * fontScale} />;
  const open = (url: string, documentTitle: string) => () => {
    // A document that fails to open leaves the view as it is; without the catch the rejection
    // would go unhandled.
    openPDF(url, documentTitle).catch(() => {});
  };
  return (
    <View style={styles.row}>
      {infoChartDocumentUrl ? (
        <Pressable {...speech} accessibilityRole="button" hitSlop={10} onPress={open(infoChartDocumentUrl, title)}>
          {arrow}
        </Pressable>
      ) : (
        <View accessible {...speech}>
          {arrow}
        </View>
      )}
      {dataSheetDocumentUrl && dataSheetTitle && (
        <Pressable accessibilityRole="link" hitSlop={10} onPress={open(dataSheetDocumentUrl, dataSheetTitle)}>
          <Text size="s" textDecorationLine="underline">
            {dataSheetTitle}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 5 } });
