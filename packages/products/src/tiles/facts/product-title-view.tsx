/*
 * Stacks the title's texts, 2 apart, and leaves out the lines above and below the headline when
 * they are missing. The testID sits on the headline, so a test finds that text and not the block.
 */
import { Text } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import type { ProductTitle } from '../../data/tile-product';

/** Brand, name and kind of a product. */
export function ProductTitleView({
  preheadline,
  tileHeadline,
  subheadline,
  testID,
}: ProductTitle & { testID?: string }) {
  return (
    <View style={styles.title}>
      {preheadline && <Text size="s">{preheadline}</Text>}
      <Text weight="medium" color="color2" testID={testID}>
        {tileHeadline}
      </Text>
      {subheadline && <Text size="s">{subheadline}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({ title: { gap: 2 } });
