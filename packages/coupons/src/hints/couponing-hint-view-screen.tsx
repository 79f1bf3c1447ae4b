/*
 * Builds the hints of the coupons from two parts, a picture with texts and a group of buttons. A
 * view that already sits in a screen combines the parts itself, while the full-screen variant adds
 * the frame and scrolls only the picture and texts, so the buttons stay in reach below. The ref
 * that moves the screen reader's focus is a function from outside the component: a new one at each
 * drawing would be called again and take the focus back.
 */
import { Screen } from '@qv/core';
import { Button, Heading, Text, theme } from '@qv/design-system';
import { cloneElement, type ReactElement } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { focusForA11y } from './focus-for-a11y';

interface HintProps {
  /**
   * Cloned with a fixed width, height and style, which replace those that the caller has set on
   * the element.
   */
  image: ReactElement<SvgProps>;
  message?: string;
  /**
   * Undefined or empty leaves the second text out, and with it the gap above.
   */
  submessage?: string;
}

/** For a hint inside a screen, which has its frame and its scrolling already. */
export const Hint = ({ image, message, submessage }: HintProps) => (
  <View style={styles.hint}>
    {cloneElement(image, { width: '100%', height: 223.5, style: styles.image })}
    <View ref={focusForA11y} accessible style={styles.texts}>
      <Heading accessible={false} style={styles.centered}>
        {message}
      </Heading>
      {submessage ? (
        <Text accessible={false} style={styles.centered}>
          {submessage}
        </Text>
      ) : null}
    </View>
  </View>
);

interface HintButtonsProps {
  primaryButtonText?: string;
  primaryButtonAction?: () => void;
  /** Shows only below a primary button. */
  secondaryButtonText?: string;
  secondaryButtonAction?: () => void;
}

export function HintButtons({
  primaryButtonText,
  primaryButtonAction,
  secondaryButtonText,
  secondaryButtonAction,
}: HintButtonsProps) {
  // Holds for an empty text as well, and takes the secondary button away too.
  if (!primaryButtonText) return null;
  return (
    <View style={styles.buttons}>
      <HintButton kind="primary" text={primaryButtonText} action={primaryButtonAction} />
      {secondaryButtonText ? (
        <HintButton kind="secondary" text={secondaryButtonText} action={secondaryButtonAction} />
      ) : null}
    </View>
  );
}

/**
 * The screen picks the hint's own props by name and passes the rest to the buttons. A prop added
 * to HintProps must be picked there too, or it never reaches the hint.
 */
export type CouponingHintViewScreenProps = HintProps & HintButtonsProps;

/** Every full-screen hint of the coupons: a picture, what is the matter, and what can be done. */
export const CouponingHintViewScreen = ({ image, message, submessage, ...buttons }: CouponingHintViewScreenProps) => (
  <Screen>
    <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
      <Hint image={image} message={message} submessage={submessage} />
    </ScrollView>
    <HintButtons {...buttons} />
  </Screen>
);

interface HintButtonProps {
  kind: 'primary' | 'secondary';
  text: string;
  action?: () => void;
}

/**
 * The text is both label and accessibility label. The action is called without the press event,
 * and a button without an action does nothing.
 */
const HintButton = ({ kind, text, action }: HintButtonProps) => (
  <Button
    kind={kind}
    accessibilityLabel={text}
    textStyle={styles.label}
    throttleDuration={300}
    onPress={() => action?.()}
  >
    {text}
  </Button>
);

const { l, m, s } = theme.dimension.spacing.spacingNext;

/**
 * Content and hint both grow, so a short hint stands centred in the free height and a long one
 * scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  hint: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: l.value, paddingBottom: l.value },
  image: { marginTop: 20, marginBottom: l.value },
  texts: { gap: s.value },
  centered: { textAlign: 'center' },
  buttons: { gap: s.value, paddingHorizontal: s.value, paddingVertical: m.value },
  label: { fontFamily: theme.typography.fontFamily.bold },
});
