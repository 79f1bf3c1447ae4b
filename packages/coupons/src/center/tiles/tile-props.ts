import { getCouponAccessibility } from '../../coupon/accessibility';
import type { Coupon } from '../../coupon/coupon';
import { couponTheme } from '../../coupon/theme';
import { trackCouponPress } from '../../tracking/track';

export interface CenterTileProps<Kind extends Coupon> {
  coupon: Kind;
  /** The list of activated coupons has none. */
  onPressActivateButton?: (coupon: Coupon) => void;
  onPress: (coupon: Coupon) => void;
  /** "COUPONCENTER"; anything else means Rovi&Vi. */
  origin: string;
}

/** For the area that takes a press and speaks for the whole tile. */
export const getPressableArea = (
  { coupon, onPress, onPressActivateButton }: CenterTileProps<Coupon>,
  origin: string,
) => ({
  ...getCouponAccessibility(coupon, onPressActivateButton, {
    eventName: 'couponCenter_navigatedToCouponDetailsPage',
    origin,
  }),
  accessible: true,
  android_ripple: { foreground: true },
  borderRadius: couponTheme.radius.m.value,
  throttleDuration: 300,
  onPress: () => onPress(coupon),
});

export function pressActivateButton({ coupon, origin, onPressActivateButton }: CenterTileProps<Coupon>, tile: string) {
  const center = origin === 'COUPONCENTER' ? 'couponCenter' : 'scan-and-go';
  trackCouponPress('activateButtonPressed', coupon, `${center}_${tile}`);
  onPressActivateButton?.(coupon);
}
