/*
 * Lists three benefits, each a row with a check sign and a translated text. The screen shows the
 * text as it is, while screen readers get what formatPointsA11y makes of it.
 */
import { CheckCircleIcon, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { formatPointsA11y } from '../points/formats';
import { t } from '../texts/translations';

/**
 * The key's type is taken from t itself, so the component accepts just what t does.
 */
export function BenefitPoint({ i18nKey }: { i18nKey: Parameters<typeof t>[0] }) {
  const text = t(i18nKey);
  return (
    <View style={styles.row}>
      <CheckCircleIcon />
      <Text style={styles.text} accessibilityLabel={formatPointsA11y(text)}>
        {text}
      </Text>
    </View>
  );
}

export const Benefits = () => (
  <View style={styles.column}>
    <BenefitPoint i18nKey="app.accountbinding.benefits.benefit1" />
    <BenefitPoint i18nKey="app.accountbinding.benefits.benefit2" />
    <BenefitPoint i18nKey="app.accountbinding.benefits.benefit3" />
  </View>
);

const { spacingNext } = theme.dimension.spacing;

const styles = StyleSheet.create({
  column: { gap: spacingNext.s.value },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: spacingNext.xs.value },
  // The first line stands level with the sign.
  text: { flex: 1, paddingTop: 2 },
});
