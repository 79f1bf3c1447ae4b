import type { AccessibilityActionEvent } from 'react-native';
import { getCouponAccessibility } from '../coupon/accessibility';
import type { Coupon } from '../coupon/coupon';

// Only the way to the details is tracked.
const UNTRACKED = { eventName: '', origin: '' };

/** As every tile speaks, less the action that leads to the details: the customer is there already. */
export function getDetailTileAccessibility<Kind extends Coupon>(coupon: Kind, activate: (coupon: Kind) => void) {
  const tile = getCouponAccessibility(coupon, activate, UNTRACKED);
  const accessibilityActions = tile.accessibilityActions.filter(({ name }) => name === 'magicTap');
  return {
    ...tile,
    accessible: true,
    accessibilityActions,
    onAccessibilityAction(event: AccessibilityActionEvent) {
      if (accessibilityActions.some(({ name }) => name === event.nativeEvent.actionName))
        tile.onAccessibilityAction(event);
    },
  };
}
