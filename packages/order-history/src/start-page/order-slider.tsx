/*
 * Lays the orders and the closing teaser out as a horizontal slider, choosing the tile by the kind
 * of item.
 */
import { Slider, theme } from '@qv/design-system';
import { StyleSheet } from 'react-native';
import { isOrderInfo, type SliderItem } from './items';
import { OrderTile, TeaserTile } from './tiles';

interface OrderSliderProps {
  items: readonly SliderItem[];
  onItemVisibilityChange: (index: number, isVisible: boolean) => void;
}

/**
 * A width of 1.25 slides leaves a quarter of the next tile in view. The teaser has no order id, so
 * it needs a fixed key of its own.
 */
export const OrderSlider = (props: OrderSliderProps) => (
  <Slider
    {...props}
    slidesPerView={1.25}
    styles={styles}
    keyExtractor={item => (isOrderInfo(item) ? String(item.orderId) : 'teaser')}
    renderItem={item => (isOrderInfo(item) ? <OrderTile order={item} /> : <TeaserTile />)}
  />
);

/**
 * The vertical padding makes room for the tiles' shadows.
 */
const { screenHorizontal, spacingNext } = theme.dimension.spacing;
const styles = StyleSheet.create({
  // A scroll view cuts off the shadows that reach beyond it.
  innerContainerStyle: { paddingHorizontal: screenHorizontal.value, paddingVertical: spacingNext.xxs.value },
});
