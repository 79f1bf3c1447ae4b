/*
 * Gives the slides of both coupon kinds the same frame and behaviour, while the tiles supply the
 * content as children. A press is tracked first and then opens the details by the coupon's id. The
 * accessibility props come from a helper that gets the same event name and origin.
 */
import { NarrowColumn, Pressable, theme } from '@qv/design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getCouponAccessibility } from '../coupon/accessibility';
import type { Coupon } from '../coupon/coupon';
import { navigateToCouponDetailsById } from '../coupon/navigation';
import { card } from '../faces/card';
import { trackUserAction } from '../tracking/track';

/**
 * Shared by the press and the accessibility helper, so the two can't drift apart in the tracking.
 */
const PRESS_EVENT = 'startPageSlider_navigatedToCouponDetailsPage';

export interface SlideProps<Kind extends Coupon> {
  coupon: Kind;
  onPressActivateButton: (coupon: Coupon) => void;
  /** `index` counts from 1. */
  accessibilityContext: { index: number; couponCount: number };
}

/**
 * `origin` names the tile in the tracking and so tells the two kinds apart.
 */
interface SlideCardProps extends SlideProps<Coupon> {
  origin: string;
  testID: string;
  children: ReactNode;
}

/** The card of a slide of either kind: it reads as one element, and a press opens the details. */
export function SlideCard({ coupon, origin, testID, children, ...slide }: SlideCardProps) {
  // Since the card reads as one element, the activation handler is passed along here: a screen
  // reader doesn't reach the button inside as an element of its own.
  const accessibility = getCouponAccessibility(
    coupon,
    slide.onPressActivateButton,
    { eventName: PRESS_EVENT, origin },
    { ...slide.accessibilityContext, contextLabelKey: 'start-page.accessibility.coupon-headline' },
  );
  const openDetails = () => {
    trackUserAction(PRESS_EVENT, { couponCode: coupon.couponCode, origin });
    navigateToCouponDetailsById(coupon.couponId);
  };
  // The accessibility props are spread first, so the press handler and test id set after them win
  // over any of the same name.
  return (
    <View testID="viewAroundStartPageSliderTile" style={styles.card}>
      <Pressable
        {...accessibility}
        android_ripple={{ foreground: true }}
        borderRadius={theme.radius.m.value}
        testID={testID}
        throttleDuration={300}
        onPress={openDetails}
        style={styles.fill}
      >
        <NarrowColumn>{children}</NarrowColumn>
      </Pressable>
    </View>
  );
}

/**
 * The offset follows the spread because it is meant to replace a shadow offset from the shared
 * frame.
 */
const styles = StyleSheet.create({
  card: { ...card.frame, flexGrow: 1, shadowOffset: { width: 0, height: 4 } },
  fill: { flexGrow: 1 },
});
