import { trackOrderAction } from '../order/track';
import { storeSeenOrderId } from '../service/cache';
import { temporarilyShownStates } from './current-orders';
import { isTeaserTile, type SliderItem } from './items';

function reportSeen(item: SliderItem, index: number) {
  if (isTeaserTile(item)) return trackOrderAction('order_teaser_startpage_viewed');
  const { orderId, status } = item;
  trackOrderAction('order_startpage_viewed', JSON.stringify({ index, orderId, deliveryState: status }));
  if (temporarilyShownStates.includes(status)) void storeSeenOrderId(orderId);
}

/** The slider only knows what is in view from side to side: a tile is seen when the newest word of both, slider and page, says so. */
export function watchSightings(items: readonly SliderItem[]) {
  let visibleIndex: number | undefined;
  let isSectionVisible = false;

  function check() {
    if (!isSectionVisible || visibleIndex === undefined) return;
    const item = items[visibleIndex];
    if (item) reportSeen(item, visibleIndex);
  }

  return {
    onTile(index: number, isVisible: boolean) {
      visibleIndex = isVisible ? index : undefined;
      check();
    },
    onSection(isVisible: boolean) {
      isSectionVisible = isVisible;
      check();
    },
  };
}
