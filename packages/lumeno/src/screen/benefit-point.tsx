/*
 * Draws one benefit as a row of a check icon and its translated text. The text may shrink, so a
 * long one wraps beside the icon instead of running out of the row.
 */
import { CheckCircleIcon, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { type LumenoTextKey, t } from '../texts/translations';

export const BenefitPoint = ({ i18nKey }: { i18nKey: LumenoTextKey }) => (
  <View style={styles.row}>
    <CheckCircleIcon width={28} height={28} />
    <Text flexShrink={1} lineHeight={24}>
      {t(i18nKey)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.dimension.spacing.spacingNext.xs.value },
});
