/*
 * Draws the card number field with its help row and the button that binds the card. All state and
 * checks live in useCardForm: each change goes there and comes back as the value to show, so a
 * refused character doesn't stay in the field. Pressing the button and finishing on the keyboard
 * lead to the same submit, which guards itself against a second run.
 */
import { Button, Card, InfoStrokeIcon, InputField, Pressable, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { formatPointsA11y } from '../points/formats';
import { useNavigation } from '../screen/use-navigation';
import { t } from '../texts/translations';
import { trackCardHelp } from '../tracking/track';
import { useCardForm } from './use-card-form';

function HelpRow() {
  const navigate = useNavigation();
  // Shared by the row and its icon, so that both ways are tracked and lead to the same view.
  function openHelp() {
    trackCardHelp();
    navigate('PaybackCardHelpView', { title: t('app.cardNumberHelpView.nativeHeading') });
  }
  // A finger may press the whole row; a screen reader finds the icon as its button.
  return (
    <Pressable accessible={false} onPress={openHelp} style={styles.helpRow}>
      <Text size="s" color="color2" flexShrink={1}>
        {t('app.bindingPage.numberField.hintText')}
      </Text>
      <InfoStrokeIcon
        size={20}
        accessibilityLabel={formatPointsA11y(t('app.cardNumberHelpView.heading'))}
        onPress={openHelp}
      />
    </Pressable>
  );
}

export function PaybackCardForm() {
  const { value, error, busy, change, submit } = useCardForm();
  // Kept once, because the button shows it and also reads it out as its label.
  const buttonText = t('app.bindingPage.numberField.bindingButton');
  return (
    <Card>
      <View style={styles.card}>
        <InputField
          label={t('app.bindingPage.numberField.fieldLabel')}
          keyboardType="numeric"
          returnKeyType="done"
          testID="payback-accountbinding-input"
          value={value}
          error={error}
          invalid={Boolean(error)}
          onChangeText={change}
          onSubmitEditing={submit}
        />
        <HelpRow />
        <Button accessibilityLabel={buttonText} disabled={busy} onPress={submit}>
          {buttonText}
        </Button>
      </View>
    </Card>
  );
}

const { spacingNext } = theme.dimension.spacing;

/**
 * The row keeps a height of at least 44 even though its icon is only 20 high, which leaves a
 * finger enough room.
 */
const styles = StyleSheet.create({
  card: { flex: 1, gap: spacingNext.xxs.value },
  helpRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacingNext.xs.value,
    minHeight: 44,
    paddingVertical: spacingNext.xxs.value,
  },
});
