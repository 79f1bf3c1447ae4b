/*
 * Draws one coupon as a card that takes a product's place in a grid, with picture and texts above
 * a tear-off edge and the discount with its button below it. A press on the card reports itself
 * and opens the details, and a press on the button reports itself and starts the activation. The
 * card holds no state of its own: whether the coupon is activated or on its way there comes with
 * the tile data, so the button changes once the grid hands in a newer tile.
 */
import { QvImageView } from '@qv/core';
import { Button, CheckIcon, PlusIcon, Pressable, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { getCouponAccessibility, getValidUntilText } from '../coupon/accessibility';
import { navigateToCouponDetailsById } from '../coupon/navigation';
import { getRedemptionChannelText } from '../coupon/redemption-channel';
import { getProgrammeColor } from '../faces/qv-coupon-face';
import { activateCoupon } from '../store/activation';
import { useCouponLoad } from '../store/use-coupons';
import { t } from '../texts/translations';
import { CouponTileTearOffEdge } from './tear-off-edge';
import type { CouponTileData } from './tile-data';
import { trackActivatePressed, trackTilePressed } from './tile-tracking';

/**
 * Goes to getCouponAccessibility together with the activate action. The event name equals the one
 * in trackTilePressed, but the origin is not the 'couponTile' that trackActivatePressed sends.
 */
const TRACKING = { eventName: 'couponTilePressed', origin: 'searchCouponTile' };

/** A coupon in the place of a product. */
export function CouponTileView({ tileData }: { tileData: CouponTileData }) {
  // Not `useCoupons`, which would draw this tile again for every other coupon.
  useCouponLoad();
  const { couponId, stammdaten, images } = tileData;
  // Either flag disables the button, but only activated swaps the plus for the tick and changes
  // the label. While the request runs, the button is a disabled plus.
  const { activated, isActivating } = tileData.activation;
  // Fills both the edge and the part below it, so that the two look like one piece.
  const color = getProgrammeColor(stammdaten.lumeno);
  const channel = getRedemptionChannelText(stammdaten.redemptionChannel);

  // Shared by the button and the accessibility props, so both ways report and activate alike. The
  // report describes the tile as it was drawn, hence a press on an open coupon is sent with
  // activated false.
  const activate = () => {
    trackActivatePressed(tileData);
    // Not awaited: the handler returns at once, and progress shows through isActivating in later
    // tile data.
    void activateCoupon(couponId);
  };
  const openDetails = () => {
    trackTilePressed(tileData);
    navigateToCouponDetailsById(couponId);
  };

  return (
    <Pressable
      {...getCouponAccessibility(tileData, activate, TRACKING, { contextLabelKey: 'coupon.coupon' })}
      disableRipple
      testID="couponPressableTestId"
      throttleDuration={300}
      onPress={openDetails}
      style={styles.card}
    >
      <Text size="s" color="headline" style={styles.marker}>
        {t('coupon.coupon')}
      </Text>
      <View style={styles.pictureFrame}>
        <QvImageView uri={images.couponImageUrl} resizeMode="contain" style={styles.picture} />
      </View>
      <View style={styles.texts}>
        <Text weight="medium" color="headline">
          {stammdaten.headline}
        </Text>
        <Text size="s">{stammdaten.legalLabel}</Text>
      </View>
      <CouponTileTearOffEdge width="100%" height={4} preserveAspectRatio="none" fill={color} style={styles.edge} />
      <View style={[styles.bottom, { backgroundColor: color }]}>
        <View style={styles.offer}>
          <Text size="l" weight="medium" color="headline" style={styles.discount}>
            {stammdaten.promotionDiscountValueDisplay}
          </Text>
          <Button
            icon={activated ? CheckIcon : PlusIcon}
            disabled={activated || isActivating}
            accessibilityLabel={t(activated ? 'accessibility.already-activated' : 'accessibility.activate-coupon')}
            testID="activateButtonTestId"
            onPress={activate}
          />
        </View>
        {channel ? <Text size="s">{channel}</Text> : null}
        <Text size="s">{getValidUntilText(tileData)}</Text>
      </View>
    </Pressable>
  );
}

const { s, xs, xxs } = theme.dimension.spacing.spacingNext;

/**
 * The component reads these only when it draws, after the module has been evaluated, so they can
 * stand below it. The picture gets 118 of its frame's 148, as the padding takes 15 above and
 * below. The texts take up spare height, which keeps the coloured part at the bottom of a
 * stretched card.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    backgroundColor: theme.palette.background.hex,
    borderWidth: 1,
    borderColor: theme.palette.color9.hex,
    borderRadius: theme.radius.xs.value,
    ...theme.shadow,
    shadowColor: 'black',
    shadowRadius: 2,
    shadowOpacity: 0.1,
  },
  marker: { paddingTop: xs.value, paddingHorizontal: xs.value },
  pictureFrame: { height: 148, padding: 15 },
  picture: { flex: 1 },
  texts: { flexGrow: 1, gap: xxs.value, paddingHorizontal: xs.value, paddingBottom: s.value },
  // Overlaps the part below, or a hairline shows between the two.
  edge: { marginBottom: -0.5 },
  bottom: { padding: xs.value },
  offer: { flexDirection: 'row', alignItems: 'center', gap: xs.value, marginBottom: xxs.value },
  discount: { flex: 1 },
});
