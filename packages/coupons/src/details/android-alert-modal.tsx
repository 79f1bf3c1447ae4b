/*
 * Draws a dialog with a title, a message and two answers over a dimmed page. It holds no state:
 * the caller decides by `open` whether it shows, and hears of the answer through one of the two
 * callbacks.
 */
import { translationModuleKey as commonTexts, getTranslation } from '@qv/core';
import { Heading, Pressable, Text, theme } from '@qv/design-system';
import { Modal, StyleSheet, View } from 'react-native';
import { t } from '../texts/translations';

export interface PaybackAppChoices {
  /**
   * Neither callback closes the dialog by itself; the caller has to set `open` to false after
   * both.
   */
  onPressOpenPaybackApp: () => void;
  onCancelOpenPaybackApp: () => void;
}

/** Asks before the PAYBACK app opens. It waits for an answer: the back key doesn't close it. */
export function AndroidAlertModal({
  open,
  onPressOpenPaybackApp,
  onCancelOpenPaybackApp,
}: PaybackAppChoices & { open: boolean }) {
  // The button texts come from the core's common translations, title and message from this
  // package's own.
  return (
    <Modal transparent visible={open} animationType="fade">
      <View style={styles.backdrop}>
        <View style={styles.card}>
          <Heading>{t('coupon-details.payback-banner.open-payback-app-alert.title')}</Heading>
          <Text>{t('coupon-details.payback-banner.open-payback-app-alert.message')}</Text>
          <View style={styles.buttons}>
            <ModalButton onPress={onPressOpenPaybackApp}>{getTranslation('alert.submit', commonTexts)}</ModalButton>
            <ModalButton onPress={onCancelOpenPaybackApp}>{getTranslation('alert.cancel', commonTexts)}</ModalButton>
          </View>
        </View>
      </View>
    </Modal>
  );
}

/**
 * `children` has to be a plain string, because it is also the label that a screen reader reads.
 */
function ModalButton({ onPress, children }: { onPress: () => void; children: string }) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={children}
      // Behind the text, which a solid ripple would cover.
      android_ripple={{ color: theme.palette.color4.hex, foreground: false }}
      onPress={onPress}
      style={styles.button}
    >
      <Text weight="medium" color="color2">
        {children}
      </Text>
    </Pressable>
  );
}

const { l, s } = theme.dimension.spacing.spacingNext;

/**
 * `row-reverse` puts the first button, the consent, on the right, and long texts wrap onto a
 * second row. The negative margin takes back the button's own padding at the card's edge. The card
 * fills the width up to 400 and stays centred beyond that.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', padding: l.value, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  card: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 400,
    gap: s.value,
    padding: l.value,
    paddingBottom: s.value,
    borderRadius: theme.radius.m.value,
    backgroundColor: theme.palette.background.hex,
  },
  buttons: { flexDirection: 'row-reverse', flexWrap: 'wrap', marginRight: -s.value },
  button: { minWidth: 64, minHeight: 44, paddingHorizontal: s.value, alignItems: 'center', justifyContent: 'center' },
});
