/*
 * Draws the text fields for IBAN and personal id, with text, error flag and update function taken
 * from the summary context. Neither checks anything itself: a field turns invalid when finishing
 * was tried with a text that is refused, and the next change of the text clears that again.
 */
import { InputField } from '@qv/design-system';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { t } from '../../texts/translations';
import { useComplaintSummary } from './summary-context';

interface FieldProps {
  style?: StyleProp<ViewStyle>;
  onFocus?: () => void;
}

export function IBANInputField({ style, onFocus }: FieldProps) {
  // The text is undefined as long as nothing was stored or typed; the empty string keeps the input
  // controlled from the start.
  const { ibanText = '', ibanError, updateIbanText } = useComplaintSummary();
  return (
    <View style={style}>
      <InputField
        testID="complaint-iban-field"
        label={t('order.complaint.summary.iban.label')}
        error={t('order.complaint.summary.iban.error')}
        required
        autoCapitalize="characters"
        autoCorrect={false}
        returnKeyType="done"
        value={ibanText}
        invalid={ibanError}
        onChangeText={updateIbanText}
        onFocus={onFocus}
      />
    </View>
  );
}

/**
 * Built like the IBAN field, but without forced capitals, as an accepted id has only digits and a
 * colon.
 */
export function PersonalIdInputField({ style, onFocus }: FieldProps) {
  const { personalIdText = '', personalIdError, updatePersonalIdText } = useComplaintSummary();
  return (
    <View style={style}>
      <InputField
        testID="complaint-personal-id-field"
        label={t('order.complaint.summary.personalId.inputLabel')}
        error={t('order.complaint.summary.personalId.invalidInput')}
        required
        // A number pad has no colon.
        keyboardType="numbers-and-punctuation"
        autoCorrect={false}
        returnKeyType="done"
        value={personalIdText}
        invalid={personalIdError}
        onChangeText={updatePersonalIdText}
        onFocus={onFocus}
      />
    </View>
  );
}
