import { Navigator, useLifecycle } from '@qv/core';
import { Button, Text } from '@qv/design-system';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { couponTheme } from '../coupon/theme';
import { PaybackHeading } from '../marks/payback-heading';
import { t } from '../texts/translations';

const { palette, dimension } = couponTheme;

/** Stands below the lists until the customer has confirmed the account and the coupons are loaded again. */
export function PaybackConnectionExpiredBanner({ show, onReturn }: { show: boolean; onReturn: () => void }) {
  // Nothing tells of a confirmation, so the way back from the account has to do.
  const hasLeft = useRef(false);
  useLifecycle(() => {
    if (hasLeft.current && show) onReturn();
    hasLeft.current = false;
  });
  function openAccount() {
    hasLeft.current = true;
    Navigator.navigateToPayback();
  }

  if (!show) return null;
  const confirm = t('couponcenter.banner.payback.confirm-account');
  return (
    <View accessibilityLiveRegion="polite" style={styles.banner}>
      <PaybackHeading size={21}>{t('couponcenter.banner.payback.title')}</PaybackHeading>
      <Text>{t('couponcenter.banner.payback.token-expired')}</Text>
      <Button
        accessibilityLabel={confirm}
        buttonColor={palette.coupon.payback.hex}
        throttleDuration={300}
        onPress={openAccount}
      >
        {confirm}
      </Button>
    </View>
  );
}

const { s, xs } = dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  banner: {
    gap: xs.value,
    padding: s.value,
    borderTopWidth: 2,
    borderTopColor: palette.coupon.payback.hex,
    backgroundColor: palette.coupon.payback.background.hex,
  },
});
