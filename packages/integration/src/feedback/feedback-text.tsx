/*
 * Asks for free text in a field whose wording follows the chosen option. The container picks the
 * texts and passes on whether an option is missing; the inner field keeps the typed words and
 * decides whether they can be sent. Because the inner field stays mounted while options change,
 * its words outlive a change of option. Its content reaches the banner on submitting, not while
 * typing.
 */
import { Button, View as PaddedView, Text, theme } from '@qv/design-system';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import type { FeedbackTagBubble, FeedbackTextAreaConfig } from './feedback-config';

const {
  palette,
  radius,
  typography,
  dimension: { spacing },
} = theme;

interface CustomInputFieldProps {
  feedbackTextAreaConfig: FeedbackTextAreaConfig;
  onSubmit: (text: string) => void;
  onFocus?: () => void;
  /** As long as no response option is chosen. */
  submitBtnIsDisabled: boolean;
}

function CustomInputField({ feedbackTextAreaConfig, onSubmit, onFocus, submitBtnIsDisabled }: CustomInputFieldProps) {
  const { description, placeholder = '', submitButtonText = '' } = feedbackTextAreaConfig;
  const field = useRef<TextInput>(null);
  const [text, setText] = useState('');
  // The option alone says something already; only who deletes their words again has nothing to send.
  const [isEmptied, setIsEmptied] = useState(false);

  // Runs on mounting and when the first option is chosen. The focus brings up the keyboard and,
  // through the field's `onFocus`, tells the banner. Changing from one option to another leaves
  // the flag as it is, so nothing runs then.
  useEffect(() => {
    // Words deleted before an option was chosen no longer block sending: type "a", delete it,
    // choose an option, and the button is enabled.
    if (!submitBtnIsDisabled) setIsEmptied(false);
    field.current?.focus();
  }, [submitBtnIsDisabled]);

  const change = (next: string) => {
    setText(next);
    // Set on typing only, so a field that was never touched doesn't count as emptied.
    setIsEmptied(next === '');
  };
  // Clears the text directly instead of through `change`, which would mark the field as emptied
  // and disable the button.
  const submit = () => {
    onSubmit(text);
    setText('');
  };

  // The label for screen readers uses `||`, so an empty description also gives way to the
  // placeholder.
  return (
    <View>
      <TextInput
        ref={field}
        multiline
        value={text}
        onChangeText={change}
        onFocus={onFocus}
        placeholder={placeholder}
        placeholderTextColor={palette.inactive.hex}
        accessibilityLabel={description || placeholder}
        style={styles.field}
      />
      <Button
        size="m"
        onPress={submit}
        disabled={submitBtnIsDisabled || isEmptied}
        accessibilityLabel={submitButtonText}
        style={styles.submit}
        textStyle={styles.submitText}
        data-qvid="feedback-Textinput-submit-btn"
      >
        {submitButtonText}
      </Button>
    </View>
  );
}

interface TextFeedbackContainerProps {
  selectedTagBubbles?: FeedbackTagBubble;
  handleSubmitTextInputField: (text: string) => void;
  /** For the field as long as no response option is chosen. */
  feedbackTextAreaConfig?: FeedbackTextAreaConfig;
  onFocus?: () => void;
}

/** Asks for the customer's own words. */
export function TextFeedbackContainer({
  selectedTagBubbles,
  handleSubmitTextInputField,
  feedbackTextAreaConfig,
  onFocus,
}: TextFeedbackContainerProps) {
  // A chosen option never falls back to the short form's texts; if it has none of its own, the
  // empty object leaves the texts blank. The brackets matter: `?? {}` has to cover both branches.
  const config = (selectedTagBubbles ? selectedTagBubbles.textInputFeedbackConfig : feedbackTextAreaConfig) ?? {};
  return (
    <View style={styles.block} testID="textinput-screen" data-qvid="feedback-detailed-textinput">
      <PaddedView>
        <View data-qvid="feedback-textinput-container">
          <View data-qvid="feedback-textinput-description">
            <Text color="color2" marginBottom="xs">
              {config.description}
            </Text>
          </View>
          <CustomInputField
            feedbackTextAreaConfig={config}
            onSubmit={handleSubmitTextInputField}
            onFocus={onFocus}
            submitBtnIsDisabled={!selectedTagBubbles}
          />
        </View>
      </PaddedView>
    </View>
  );
}

/**
 * The field has a fixed height for several lines; `textAlignVertical` keeps the first one at the
 * top on Android, where it would otherwise stand in the middle.
 */
const styles = StyleSheet.create({
  block: { alignSelf: 'stretch' },
  field: {
    height: 100,
    borderWidth: 2,
    borderColor: palette.color3.hex,
    borderRadius: radius.s.value,
    backgroundColor: palette.background.hex,
    padding: spacing.spacingNext.xs.value,
    textAlignVertical: 'top',
    color: palette.color2.hex,
    fontFamily: typography.fontFamily.medium,
    fontSize: typography.fontSize.m.value,
  },
  submit: { alignSelf: 'flex-end', marginTop: spacing.spacingNext.xs.value },
  submitText: { fontSize: typography.fontSize.s.value },
});
