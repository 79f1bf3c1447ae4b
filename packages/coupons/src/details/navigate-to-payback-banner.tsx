/*
 * Draws a banner that asks for confirmation before the customer leaves for the Payback app.
 * Android gets a modal that is rendered here and follows local state, while other platforms get
 * the host's alert, which needs none. Either way the answer ends in one of the caller's two
 * callbacks.
 */
import { alert } from '@qv/core';
import { Pressable, Text, theme } from '@qv/design-system';
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { ensureA11y } from '../coupon/accessibility';
import { couponTheme } from '../coupon/theme';
import { PaybackAppIcon } from '../marks/payback-marks';
import { t } from '../texts/translations';
import { AndroidAlertModal, type PaybackAppChoices } from './android-alert-modal';

export function NavigateToPaybackBanner({ onPressOpenPaybackApp, onCancelOpenPaybackApp }: PaybackAppChoices) {
  const [isDialogOpen, setIsDialogOpen] = useState(false);
  const title = t('coupon-details.payback-banner.title');

  function ask() {
    // The return keeps Android from opening the alert as well. Elsewhere the state is never set,
    // so the modal stays closed.
    if (Platform.OS === 'android') return setIsDialogOpen(true);
    alert({
      title: t('coupon-details.payback-banner.open-payback-app-alert.title'),
      message: t('coupon-details.payback-banner.open-payback-app-alert.message'),
      onSubmit: onPressOpenPaybackApp,
      onCancel: onCancelOpenPaybackApp,
    });
  }
  // Builds a press handler that passes the answer on and then closes the modal. The alert gets the
  // bare callbacks, as there is no state to reset.
  const thenClose = (choice: () => void) => () => {
    // The answer isn't awaited, so the modal closes without waiting for the app to open.
    choice();
    setIsDialogOpen(false);
  };

  return (
    <>
      <Pressable accessibilityRole="button" borderRadius={theme.radius.m.value} onPress={ask} style={styles.banner}>
        <PaybackAppIcon width={50} height={50} />
        <View style={styles.texts}>
          <Text weight="medium" accessibilityLabel={ensureA11y(title)} style={styles.title}>
            {title}
          </Text>
          <Text size="s">{t('coupon-details.payback-banner.open-payback-app')}</Text>
        </View>
      </Pressable>
      <AndroidAlertModal
        open={isDialogOpen}
        onPressOpenPaybackApp={thenClose(onPressOpenPaybackApp)}
        onCancelOpenPaybackApp={thenClose(onCancelOpenPaybackApp)}
      />
    </>
  );
}

const { s, xxs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: s.value,
    marginHorizontal: s.value,
    padding: s.value,
    backgroundColor: theme.palette.backgroundAlternative.hex,
  },
  texts: { flex: 1, gap: xxs.value },
  title: { color: couponTheme.palette.coupon.payback.hex },
});
