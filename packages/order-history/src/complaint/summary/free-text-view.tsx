/*
 * Draws an optional free text box behind a switch, and the styled multiline input that it uses.
 * The text is owned by the summary context and each change goes straight there, while only the
 * switch position is kept locally. When the box appears or gets the focus, the surrounding scroll
 * area is moved to its end.
 */
import { Banner, Switch, Text, theme } from '@qv/design-system';
import { type RefObject, useState } from 'react';
import { type ScrollView, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { Spacer } from '../../details/layout';
import { t } from '../../texts/translations';
import { useComplaintSummary } from './summary-context';

/**
 * The text and its handler have names of their own here; only these few props of `TextInput` are
 * passed through.
 */
interface TextBoxProps
  extends Pick<TextInputProps, 'style' | 'onLayout' | 'onFocus' | 'accessibilityLabel' | 'placeholder'> {
  freetext: string;
  onUpdate: (text: string) => void;
}

/**
 * The caller's input props are spread first, so the fixed ones after them win. For styles it is
 * the other way round: the caller's entry comes last and overrides the box.
 */
export const TextBox = ({ style, freetext, onUpdate, ...input }: TextBoxProps) => (
  <TextInput
    {...input}
    multiline
    testID="textinput-freetext-textarea"
    placeholderTextColor={theme.palette.inactive.hex}
    value={freetext}
    onChangeText={onUpdate}
    style={[styles.box, style]}
  />
);

/** Stands at the end of the scrolling area. Switching it off only hides the box: its text is sent all the same. */
export function FreeTextView({ scrollRef }: { scrollRef: RefObject<ScrollView | null> }) {
  const { freetext, setFreetext } = useComplaintSummary();
  const [isOn, setIsOn] = useState(false);
  // Called on layout and not by the switch itself: before the box is laid out, the content would
  // still end without it. On focus it runs again, as the customer may have scrolled away
  // meanwhile.
  const showBox = () => scrollRef.current?.scrollToEnd();
  return (
    <View>
      <View style={styles.row}>
        <Switch accessibilityLabel="complaint-show-freetext-switch" isSelected={isOn} onChange={setIsOn} />
        <Text flex={1}>{t('order.complaint.summary.freetext.freeTextHeadline')}</Text>
      </View>
      {isOn && (
        <View testID="complaint-summary-free-text-view">
          <Spacer />
          <Banner>
            <Text>{t('order.complaint.summary.freetext.explanationTextBanner')}</Text>
          </Banner>
          <TextBox
            accessibilityLabel={t('order.complaint.summary.freetextDescription')}
            placeholder={t('order.complaint.summary.freetext.placeholderTextField')}
            freetext={freetext}
            onUpdate={setFreetext}
            onLayout={showBox}
            onFocus={showBox}
            style={styles.belowBanner}
          />
        </View>
      )}
    </View>
  );
}

const { s } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: s.value },
  belowBanner: { marginTop: s.value },
  box: {
    height: 132,
    padding: s.value,
    textAlignVertical: 'top',
    borderWidth: 2,
    borderRadius: 4,
    borderColor: theme.palette.inactive.hex,
    fontFamily: theme.typography.fontFamily.normal,
    fontSize: theme.typography.fontSize.m.value,
    color: theme.palette.text.hex,
  },
});
