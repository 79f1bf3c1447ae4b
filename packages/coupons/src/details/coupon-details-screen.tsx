/*
 * Shows one requested coupon and connects its buttons to activation, tracking and navigation. The
 * login state goes into useRequestedCoupon, and the two together decide between a login hint, a
 * load error, a spinner and the coupon itself. CouponDetails draws the body and reports presses
 * back to the handlers here.
 */
import { LauncherParams, Navigator, Screen, useLogin } from '@qv/core';
import { Button, Loading, theme } from '@qv/design-system';
import { ScrollView, StyleSheet } from 'react-native';
import type { Coupon } from '../coupon/coupon';
import { CouponsNotLoadedView } from '../hints/coupons-not-loaded-view';
import { NotLoggedInScreen } from '../hints/gate-screens';
import { COMPONENT_COUPON_PRODUCTS_LAUNCHER } from '../products/screen-key';
import { t } from '../texts/translations';
import { trackCouponPress, trackUserAction } from '../tracking/track';
import { CouponDetails } from './coupon-details';
import { openPaybackApp, usePaybackOpenAppUrl } from './payback-app';
import { type CouponRequest, useRequestedCoupon } from './use-requested-coupon';

const origin = 'couponDetailScreen';

export function CouponDetailsScreen(request: CouponRequest) {
  const [isLoggedIn, startLogin] = useLogin();
  const { coupon, activateCoupon, loadError, fetching, refetch } = useRequestedCoupon(request, isLoggedIn);
  // The hooks stand above the early returns below, because React needs them to run in the same
  // order at every render.
  const paybackAppUrl = usePaybackOpenAppUrl();

  // Compared with false on purpose: an undefined login state passes this line and ends at the
  // spinner, so the login hint doesn't flash up too early.
  if (isLoggedIn === false) return <NotLoggedInScreen startLogin={startLogin} />;
  // This must come before the spinner, which would catch the same state and hide the retry. A
  // coupon that is already there wins over a load error, and a running retry falls through to the
  // spinner.
  if (isLoggedIn && !coupon && loadError && !fetching)
    return (
      <Screen title={t('coupon-details.your-coupon')}>
        <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.hint}>
          <CouponsNotLoadedView error={loadError} retry={() => void refetch({ showSnackbar: false })} />
        </ScrollView>
      </Screen>
    );
  // Also covers a missing coupon while useRequestedCoupon asks the service again or closes the
  // screen.
  if (!isLoggedIn || !coupon) return <Loading />;

  function activate(pressed: Coupon) {
    trackCouponPress('activateButtonPressed', pressed, origin);
    void activateCoupon(pressed.couponId);
  }
  function goToPayback() {
    trackUserAction('couponCenter_pressOpenPaybackApp', {});
    void openPaybackApp(paybackAppUrl, 'coupon-details-screen');
  }

  return (
    <Screen title={t('coupon-details.your-coupon')}>
      <CouponDetails
        coupon={coupon}
        onPressActivateButton={activate}
        onPressOpenPaybackApp={goToPayback}
        onCancelOpenPaybackApp={() => trackUserAction('couponCenter_cancelOpenPaybackApp', {})}
      >
        {coupon.meta.showProductsButton && <ProductsButton coupon={coupon} />}
      </CouponDetails>
    </Screen>
  );
}

function ProductsButton({ coupon }: { coupon: Coupon }) {
  const title = t('coupon-details.products-for-coupon');
  function showProducts() {
    trackUserAction('productsForCouponPressed', { couponCode: coupon.couponCode, origin });
    Navigator.navigateTo(COMPONENT_COUPON_PRODUCTS_LAUNCHER, new LauncherParams(title, { coupon }));
  }
  return (
    <Button
      kind="secondary"
      accessibilityLabel={title}
      accessibilityHint={t('coupon-details.accessibility.products-for-coupon-info-text')}
      throttleDuration={300}
      onPress={showProducts}
      style={styles.button}
      textStyle={styles.label}
    >
      {title}
    </Button>
  );
}

const { m, s } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  hint: { flexGrow: 1 },
  button: { marginHorizontal: s.value, marginBottom: m.value },
  label: { fontFamily: theme.typography.fontFamily.bold },
});
