import { theme, View } from '@qv/design-system';
import { StyleSheet } from 'react-native';
import { useTranslation } from '../texts/translations';
import { Text } from './text';

/** Says on a tile's picture that its place is paid for. */
export function SponsoredMarker() {
  const { t } = useTranslation();
  return (
    <View testID="sponsored-marker" styles={styles.marker}>
      <Text size="small" accessibilityLabel={t('sponsored.ariaLabel')}>
        {t('sponsored.marker')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // A ground of its own keeps it readable on every picture.
  marker: {
    paddingHorizontal: theme.dimension.spacing.spacingNext.xxs.value,
    borderRadius: theme.radius.xs.value,
    backgroundColor: theme.palette.background.hex,
  },
});
