/*
 * Fills the common tile frame for a PAYBACK coupon with its mark, texts, a button, and terms that
 * hold a button of their own. Both buttons end in the caller's handler; its second argument says
 * whether a message should confirm the activation. `TileFrame` gets the same coupon and handler.
 */
import { StyleSheet } from 'react-native';
import { PaybackActivationButton } from '../activation-buttons/payback-activation-button';
import type { PaybackCoupon } from '../coupon/coupon';
import { couponTheme } from '../coupon/theme';
import { AurelleBrandIcon } from '../marks/aurelle-marks';
import { isPaybackCountry } from '../marks/countries';
import { PaybackHeading } from '../marks/payback-heading';
import { PaybackWordmark } from '../marks/payback-marks';
import { PaybackCouponTextDetails } from '../terms/payback-coupon-text-details';
import { MARK_HEIGHT, type SliderTileProps, TileFrame } from './tile-frame';

/**
 * The country is read on each drawing, and the prefix of the test id tells which mark was chosen.
 */
function Mark({ couponId }: { couponId: number }) {
  // Only the height is replaced; the width stays at the wordmark's own 55.
  if (isPaybackCountry()) return <PaybackWordmark height={MARK_HEIGHT} testID={`pb_testid_${couponId}`} />;
  // The wordmark has an empty strip at its left edge. This icon fills its view box, and gets a
  // margin instead.
  return <AurelleBrandIcon width={40} height={MARK_HEIGHT} testID={`au_testid_${couponId}`} style={styles.aurelle} />;
}

export function PaybackCouponSliderTile({ coupon, onPressActivateButton }: SliderTileProps<PaybackCoupon>) {
  // The defaults keep the word "undefined" out of the joined offer when a text is missing.
  const { headline = '', couponDescription = '' } = coupon.stammdaten;
  const offer = `${headline} ${couponDescription}`;
  // The tile's button passes `true` and the one in the terms `false`, so an activation from within
  // the terms shows no message. Each has a test id of its own, as both can be on the screen at
  // once.
  return (
    <TileFrame
      {...{ coupon, onPressActivateButton }}
      name="PaybackCouponSliderTile"
      origin="paybackCouponSliderTile"
      color={couponTheme.palette.coupon.payback.background.hex}
      mark={<Mark couponId={coupon.couponId} />}
      firstLine={
        <PaybackHeading size={18} numberOfLines={1} style={styles.heading}>
          {headline}
        </PaybackHeading>
      }
      scope={couponDescription}
      button={
        <PaybackActivationButton
          coupon={coupon}
          isTextButton={false}
          testID={`PaybackActivationButton-${coupon.couponId}`}
          onActivationButtonPressed={() => onPressActivateButton(coupon, true)}
          style={styles.roundButton}
        />
      }
      terms={
        <>
          <PaybackHeading style={styles.heading}>{offer}</PaybackHeading>
          <PaybackCouponTextDetails coupon={coupon} />
          <PaybackActivationButton
            coupon={coupon}
            testID="PaybackLayerActivationButton"
            onActivationButtonPressed={() => onPressActivateButton(coupon, false)}
            style={styles.layerButton}
          />
        </>
      }
    />
  );
}

/**
 * `heading` serves the tile's first line and the offer in the terms, so a change moves both.
 */
const styles = StyleSheet.create({
  aurelle: { marginLeft: 8 },
  heading: { marginLeft: 10 },
  roundButton: { marginHorizontal: 5 },
  layerButton: { marginBottom: 10 },
});
