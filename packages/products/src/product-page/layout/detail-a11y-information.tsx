import { Text } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { useT } from '../../texts/translations';
import type { DetailPageViewModel } from '../view-model';

// Screen readers skip a text that is empty.
const BLANK = ' ';

/** Tells a screen reader first what the eye takes in at a glance: name, brand and price. */
export function DetailA11yInformation({ headline, brandName, price }: DetailPageViewModel['a11y']) {
  const t = useT();
  return (
    <View style={styles.row}>
      <Text accessibilityRole="header" accessibilityLabel={`${t('details.a11y.title')}: ${headline}`}>
        {BLANK}
      </Text>
      {!!brandName && <Text accessibilityLabel={t('brand.a11y.label', { brand: brandName })}>{BLANK}</Text>}
      {!!price && <Text accessibilityLabel={t('price.a11y.price', { price })}>{BLANK}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({ row: { position: 'absolute', flexDirection: 'row' } });
