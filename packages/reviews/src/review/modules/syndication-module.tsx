/*
 * Shows the logo and the label of the shop a review was written in, side by side; with an empty or
 * missing `src` the image is left out and the label fills the row.
 */
import { Text, theme } from '@qv/design-system';
import { Image, StyleSheet, View } from 'react-native';
import type { Syndication } from '../review';

export function SyndicationModule({ src, label }: Syndication) {
  return (
    <View style={styles.row}>
      {src ? <Image source={{ uri: src }} resizeMode="contain" style={styles.logo} /> : null}
      <Text size="s" flex={1}>
        {label}
      </Text>
    </View>
  );
}

const { xl, xs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: xl.value, gap: xs.value },
  logo: { width: '20%', height: '100%' },
});
