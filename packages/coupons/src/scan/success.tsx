/*
 * Shows the customer the coupons that a scan has just granted, with a button that leads back. The
 * list decides both picture and wording: `CouponSlider` draws the coupons, and an illustration
 * takes its place when a granted coupon came without data. The page is recorded as a success in
 * either case.
 */
import { Navigator, Screen } from '@qv/core';
import { Button, Heading, Slider, Text } from '@qv/design-system';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { focusForA11y } from '../hints/focus-for-a11y';
import { CouponTicketsIllustration } from '../pictures/illustrations';
import { t } from '../texts/translations';
import { layout } from './layout';
import { type ScanViewProps, usePageRecord } from './page-record';
import type { ScannedCouponStammdaten } from './scan-request';
import { ScannedCouponView } from './scanned-coupon-view';

interface Granted {
  couponStammdaten: ScannedCouponStammdaten[];
}

export function Success({ couponStammdaten, scannerInput }: Granted & ScanViewProps) {
  usePageRecord(scannerInput, 'success');
  // The singular also covers an empty list: 0 or 1 coupon gives `success`, 2 give `successPlural`.
  // A grant without data thus still reads as one coupon.
  const wording = couponStammdaten.length > 1 ? 'successPlural' : 'success';
  const done = t('qrCodeScan.buttons.done');
  return (
    <Screen>
      <ScrollView bounces={false}>
        {couponStammdaten.length > 0 ? (
          <CouponSlider couponStammdaten={couponStammdaten} />
        ) : (
          <CouponTicketsIllustration width="100%" height={200} testID="successFallbackImage" style={styles.picture} />
        )}
        <View style={layout.texts}>
          <Heading style={[layout.heading, styles.centred]}>{t(`qrCodeScan.messages.${wording}`)}</Heading>
          <Text style={styles.centred}>{t(`qrCodeScan.subMessages.${wording}`)}</Text>
        </View>
      </ScrollView>
      <Button
        accessibilityLabel={done}
        throttleDuration={300}
        onPress={() => Navigator.navigateBack()}
        style={layout.buttonArea}
      >
        {done}
      </Button>
    </Screen>
  );
}

/**
 * Gets at least one coupon, since `Success` shows the illustration for an empty list; its label
 * therefore only has to tell one from several.
 */
function CouponSlider({ couponStammdaten }: Granted) {
  // Read by a hook so that the slides follow when the window changes its size, for instance on
  // rotation. Each slide is as wide as the window, and paging moves by one coupon at a time.
  const { width } = useWindowDimensions();
  return (
    <Slider
      accessibilityLabel={t(
        couponStammdaten.length > 1 ? 'accessibility.your-new-coupons' : 'accessibility.your-new-coupon',
      )}
      width={width}
      slidesPerView={1}
      pagingEnabled
      items={couponStammdaten}
      renderItem={coupon => (
        <View accessible ref={focusForA11y} style={layout.coupon}>
          <ScannedCouponView couponStammdaten={coupon} />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  picture: { marginVertical: 20 },
  centred: { textAlign: 'center' },
});
