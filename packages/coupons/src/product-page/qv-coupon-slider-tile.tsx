/*
 * Fills the slots of TileFrame for a QvCoupon: the coupon's stammdaten give the mark, the colour,
 * the discount line and the conditions. Both activation buttons end in the same callback of the
 * parent, while the frame decides when the terms are open.
 */
import { Text } from '@qv/design-system';
import { QvCouponActivationButton } from '../activation-buttons/qv-coupon-activation-button';
import type { QvCoupon } from '../coupon/coupon';
import { getRedemptionChannelText } from '../coupon/redemption-channel';
import { getProgrammeColor } from '../faces/qv-coupon-face';
import { QvCouponTextDetails } from '../terms/qv-coupon-text-details';
import { LumenoIcon, QvCouponIcon } from './icons';
import { MARK_HEIGHT, type SliderTileProps, TileFrame } from './tile-frame';

export function QvCouponSliderTile({ coupon, onPressActivateButton }: SliderTileProps<QvCoupon>) {
  const { lumeno, promotionDiscountValueDisplay, headline, legalLabel, redemptionChannel } = coupon.stammdaten;
  // The capital letter matters, as JSX takes a lower-case name for a built-in element. The same
  // flag picks the prefix of the test id: coupon 7 with lumeno set gets "lq_testid_7", otherwise
  // "qv_testid_7".
  const Mark = lumeno ? LumenoIcon : QvCouponIcon;
  // The button in the terms passes false for showSnackbar, whereas the one on the tile leaves it
  // unset and so keeps the receiver's default.
  return (
    <TileFrame
      {...{ coupon, onPressActivateButton }}
      name="QvCouponSliderTile"
      origin="qvCouponSliderTile"
      color={getProgrammeColor(lumeno)}
      disableRipple
      mark={<Mark height={MARK_HEIGHT} testID={`${lumeno ? 'lq' : 'qv'}_testid_${coupon.couponId}`} />}
      firstLine={
        <Text color="headline" numberOfLines={1}>
          <Text weight="bold" color="headline" fontSize={18}>
            {promotionDiscountValueDisplay}
          </Text>{' '}
          {headline}
        </Text>
      }
      scope={legalLabel}
      channel={getRedemptionChannelText(redemptionChannel)}
      button={
        <QvCouponActivationButton
          coupon={coupon}
          isTextButton={false}
          onActivationButtonPressed={() => onPressActivateButton(coupon)}
        />
      }
      terms={
        <>
          <QvCouponTextDetails coupon={coupon} />
          <QvCouponActivationButton
            coupon={coupon}
            testId="layerActivateButtonTestId"
            onActivationButtonPressed={() => onPressActivateButton(coupon, false)}
          />
        </>
      }
    />
  );
}
