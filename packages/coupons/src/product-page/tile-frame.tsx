/*
 * Draws the shared body of a slider tile and handles its presses, while the caller supplies mark,
 * texts, buttons and terms as ready nodes. A press on the row is tracked and opens the layer with
 * the terms; closing it hands the focus back to the tile. Screen readers meet the tile as one
 * element, whose actions lead to the same functions as the touches or to the shared accessibility
 * handler.
 */
import { NarrowColumn, Pressable, Text, theme } from '@qv/design-system';
import { type ReactNode, useRef } from 'react';
import { type AccessibilityActionEvent, StyleSheet, View } from 'react-native';
import { getPostRedemptionLink } from '../activation-buttons/payback-button-state';
import { getCouponAccessibility, getValidUntilText } from '../coupon/accessibility';
import type { Coupon } from '../coupon/coupon';
import { focusForA11y } from '../hints/focus-for-a11y';
import { CouponTearOffEdge } from '../marks/tear-off-edge';
import { CouponDetailsLayer, useCouponDetailsLayerState } from '../terms/details-layer';
import { trackCouponPress } from '../tracking/track';

/**
 * Fits the row without stretching it: the minimum height of 80 less a padding of 5 above and below
 * leaves 70.
 */
export const MARK_HEIGHT = 58;
// A slash would otherwise stand alone on a line of a narrow phone.
const NO_BREAK = '\u00a0';
/**
 * Shared by touch and accessibility actions, so that both are counted under one event.
 */
const PRESS_EVENT = 'couponSliderElementPressed';

/**
 * Kind narrows only the coupon. Were the callback narrowed too, a tile for one kind could not pass
 * it on to TileFrame under strict function types, as the frame calls it with a plain Coupon.
 */
export interface SliderTileProps<Kind extends Coupon> {
  coupon: Kind;
  onPressActivateButton: (coupon: Coupon, showSnackbar?: boolean) => void;
}

interface TileFrameProps extends SliderTileProps<Coupon> {
  /** What its test ids begin with. */
  name: string;
  origin: string;
  /**
   * Paints the torn edge as well as the body, which have to look like one piece.
   */
  color: string;
  disableRipple?: boolean;
  mark: ReactNode;
  firstLine: ReactNode;
  /** For what the coupon counts. */
  scope?: string;
  /**
   * Spaces at its end are trimmed before the slash is added; an empty text drops the slash too.
   */
  channel?: string;
  button: ReactNode;
  /** What the layer shows that a press opens. */
  terms: ReactNode;
}

/** What the tiles of both kinds have in common. */
export function TileFrame({ coupon, onPressActivateButton, name, origin, color, ...parts }: TileFrameProps) {
  const { couponId } = coupon;
  // Points at the accessible container, not at the Pressable within, which is hidden from screen
  // readers.
  const container = useRef<View>(null);
  const { open, openLayer, closeLayer } = useCouponDetailsLayerState(false);

  function showTerms() {
    trackCouponPress(PRESS_EVENT, coupon, origin);
    openLayer();
  }

  // The layer is closed first, as the tile can take the focus only once it is no longer covered.
  function returnToTile() {
    closeLayer();
    focusForA11y(container.current);
  }

  // Its handler is kept for one case only: the spread below comes before the tile's own
  // onAccessibilityAction, which therefore wins. Swapping the two would bypass showTerms.
  const accessibility = getCouponAccessibility(coupon, onPressActivateButton, { eventName: PRESS_EVENT, origin });

  // "activate" opens the terms like a touch, "magicTap" stands for the coupon's button, and other
  // actions are ignored.
  function onAccessibilityAction(event: AccessibilityActionEvent) {
    const { actionName } = event.nativeEvent;
    if (actionName === 'activate') showTerms();
    if (actionName !== 'magicTap') return;
    // The action then promises the way to PAYBACK, and the service would refuse a second activation.
    if (getPostRedemptionLink(coupon)) accessibility.onAccessibilityAction(event);
    else onPressActivateButton(coupon);
  }

  // The layer stands beside the accessible container, because such a view merges its children into
  // one element and would swallow the terms. A channel "Online " becomes "Online", a no-break
  // space and "/ ", so the slash stays with its word when the conditions wrap.
  return (
    <View testID={`${name}${couponId}`} style={styles.fill}>
      <CouponDetailsLayer open={open} closeLayer={returnToTile}>
        {parts.terms}
      </CouponDetailsLayer>
      <View
        {...accessibility}
        ref={container}
        accessible
        onAccessibilityAction={onAccessibilityAction}
        testID={`${name}ContainerView${couponId}`}
        style={styles.fill}
      >
        <View style={couponSliderTileStyles.couponTearOff}>
          <CouponTearOffEdge width="100%" height={4} preserveAspectRatio="none" fill={color} />
        </View>
        <View style={[couponSliderTileStyles.body, { backgroundColor: color }]}>
          <Pressable
            accessibilityRole="none"
            importantForAccessibility="no"
            disableRipple={parts.disableRipple}
            testID={`${name}Pressable${couponId}`}
            onPress={showTerms}
            style={styles.row}
          >
            {parts.mark}
            <View style={styles.texts}>
              <NarrowColumn>
                {parts.firstLine}
                <View style={styles.conditions}>
                  {parts.scope ? <Text size="s" numberOfLines={1}>{`${parts.scope} / `}</Text> : null}
                  {parts.channel ? (
                    <Text size="s" flexShrink={1}>{`${parts.channel.trimEnd()}${NO_BREAK}/ `}</Text>
                  ) : null}
                  <Text size="s" flexShrink={1}>
                    {getValidUntilText(coupon)}
                  </Text>
                </View>
              </NarrowColumn>
            </View>
            {parts.button}
          </Pressable>
        </View>
      </View>
    </View>
  );
}

/**
 * Only the lower corners are round, since the torn edge joins at the top. Its height of 4 has to
 * match the height given to CouponTearOffEdge.
 */
export const couponSliderTileStyles = StyleSheet.create({
  body: { flexGrow: 1, ...theme.shadow, borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
  // Overlaps the body, or a hairline shows between the two.
  couponTearOff: { height: 4, zIndex: 10, marginBottom: -0.5, backgroundColor: theme.palette.background.hex },
});

const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  row: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', minHeight: 80, padding: 5 },
  texts: { flex: 1, marginLeft: 18, marginRight: 10 },
  conditions: { flexDirection: 'row', flexWrap: 'wrap' },
});
