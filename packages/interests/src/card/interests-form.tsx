/*
 * Lets the customer pick interests and hands the whole list, with the choice marked in it, to
 * `onSubmit`. The form holds the selection and the saving status itself; the status locks the
 * tiles and the button during a save and shows an error after a failed one.
 */
import { Button, Text, theme } from '@qv/design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getSelectedKeys, toggleInterest, withSelection } from '../service/choice';
import type { CustomerInterest, InterestKey } from '../service/interests';
import { trackSelectionChanged, trackSubmit } from '../service/tracking';
import { t } from '../texts/translations';
import { InterestsList } from '../tiles/interests-list';

export interface InterestsFormProps {
  interests: readonly CustomerInterest[];
  /** Fails when the choice could not be saved. */
  onSubmit: (interests: CustomerInterest[]) => Promise<void>;
}

export function InterestsForm({ interests, onSubmit }: InterestsFormProps) {
  // Read from the interests on the first render only; a later change of the prop does not alter
  // the choice.
  const [selected, setSelected] = useState(() => getSelectedKeys(interests));
  const [status, setStatus] = useState<'idle' | 'saving' | 'failed'>('idle');

  const choose = (key: InterestKey) => {
    // Worked out once for both uses, because `selected` keeps its old value until the next render.
    const next = toggleInterest(selected, key);
    setSelected(next);
    trackSelectionChanged(next);
  };
  const submit = () => {
    trackSubmit(selected);
    setStatus('saving');
    // A failure changes only the status, so the selection survives and the button can be pressed
    // again.
    onSubmit(withSelection(interests, selected)).then(
      () => setStatus('idle'),
      () => setStatus('failed'),
    );
  };

  // The count picks the wording: one gives "Ein Interesse speichern", two give "2 Interessen
  // speichern". With none the button is disabled.
  const submitText = t('startPage.interestsForm.submit', { count: selected.length });
  return (
    <View testID="interests-form">
      <Text>{t('startPage.interestsForm.cta')}</Text>
      <View style={styles.grid}>
        <InterestsList
          interests={interests}
          selectedInterests={selected}
          onPress={choose}
          disabled={status === 'saving'}
        />
      </View>
      {status === 'failed' && (
        <Text testID="interests-form-error-text" kind="error" accessibilityLiveRegion="polite" style={styles.error}>
          {t('startPage.interestsForm.error')}
        </Text>
      )}
      <Button
        testID="interests-form-button"
        accessibilityLabel={submitText}
        disabled={status === 'saving' || selected.length === 0}
        onPress={submit}
      >
        {submitText}
      </Button>
    </View>
  );
}

const { s, xs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  grid: { marginVertical: xs.value },
  error: { marginBottom: s.value },
});
