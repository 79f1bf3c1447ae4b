/*
 * Turns an order's state into words and a picture. `describeStatus` gathers both, and its
 * `picture` can be spread straight into `OrderProgressVisualization`, which stacks a ring, an icon
 * and perhaps a badge.
 */
import { theme } from '@qv/design-system';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ListedOrder } from '../order/order';
import { t } from '../texts/translations';
import type { Icon } from './icons';
import { CircularIterativeProgress } from './ring';
import { getOrderStatusInfo, getStepColor } from './status-info';

interface OrderProgressVisualizationProps {
  activeSteps: number;
  totalSteps: number;
  stepColor?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
  icon: Icon;
  badgeIcon?: Icon;
}

/** What a row, a tile and the header show of an order's state: its words, and the props of its picture. */
export function describeStatus({ status, orderType, parcelStatusHint }: ListedOrder) {
  // `text` is a translation key at this point and becomes words only in the result.
  const { text, icon, badgeIcon, activeStep, totalNumberOfSteps } = getOrderStatusInfo(
    status,
    orderType,
    parcelStatusHint,
  );
  // If this is undefined, the picture falls back to its default, the success colour.
  const stepColor = getStepColor(parcelStatusHint);
  return {
    text: t(text),
    picture: { icon, badgeIcon, stepColor, activeSteps: activeStep, totalSteps: totalNumberOfSteps },
  };
}

/** Screen readers pass it over: the status stands beside it in words. */
export function OrderProgressVisualization({
  stepColor = theme.palette.success.hex,
  size = 62,
  style,
  icon: Glyph,
  badgeIcon: Badge,
  ...steps
}: OrderProgressVisualizationProps) {
  // Negative, so the badge juts out over the top right corner: by 2.48 at the default size of 62.
  // The parts all scale with `size`; at 56 the icon measures 36.4.
  const overhang = -0.04 * size;
  return (
    <View aria-hidden style={[{ width: size, height: size }, style]}>
      <CircularIterativeProgress {...steps} stepColor={stepColor} size={size} />
      <View style={[StyleSheet.absoluteFill, styles.middle]}>
        <Glyph width={0.65 * size} height={0.65 * size} />
      </View>
      {Badge && (
        <View style={{ position: 'absolute', top: overhang, right: overhang }}>
          <Badge width={0.41 * size} height={0.41 * size} />
        </View>
      )}
    </View>
  );
}

/**
 * The layer covers the whole ring, so centring within it puts the icon in the ring's middle.
 */
const styles = StyleSheet.create({ middle: { alignItems: 'center', justifyContent: 'center' } });
