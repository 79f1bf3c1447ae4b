/*
 * Draws progress steps as a centred row of circles joined by lines. Each circle holds an icon and,
 * for some steps, a badge at its upper right corner. Icon, badge and line height all follow from
 * the caller's `stepSize`, so the parts keep their proportions at any size.
 */
import { theme } from '@qv/design-system';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, Line, Svg } from 'react-native-svg';
import type { ProgressStep } from './steps';

const STROKE_WIDTH = 2;
const ICON_SCALE = 0.75;
const BADGE_SCALE = 0.85;

function Step({ step: { icon: Icon, outlineColor, badgeIcon: Badge }, size }: { step: ProgressStep; size: number }) {
  // A stroke lies half inside and half outside the circle's edge, so the drawing needs one stroke
  // width more than the diameter. Size 35 gives a side of 37 and a radius of 17.5; with a side of
  // 35 the outline would be cut off.
  const side = size + STROKE_WIDTH;
  // For size 35 the icon is 26.25 wide and the badge 22.3125; the badge sticks out by a quarter of
  // the icon, about 6.6.
  const iconSide = size * ICON_SCALE;
  const badgeSide = iconSide * BADGE_SCALE;
  return (
    <View>
      <Svg width={side} height={side}>
        <Circle
          cx={side / 2}
          cy={side / 2}
          r={size / 2}
          fill={theme.palette.background.hex}
          stroke={outlineColor}
          strokeWidth={STROKE_WIDTH}
        />
      </Svg>
      <View style={[StyleSheet.absoluteFill, styles.centred]}>
        <Icon width={iconSide} height={iconSide} />
      </View>
      {Badge && (
        <View testID="progress-steps-badge" style={[styles.badge, { top: -iconSide / 4, right: -iconSide / 4 }]}>
          <Badge width={badgeSide} height={badgeSide} />
        </View>
      )}
    </View>
  );
}

/**
 * `height` has to equal the full side of a step, outline included, for the line to meet the
 * circles at their centres.
 */
const Connection = ({ color, width, height }: { color: string; width: number; height: number }) => (
  <Svg width={width} height={height}>
    <Line
      testID="progress-steps-line"
      x1={0}
      y1={height / 2}
      x2={width}
      y2={height / 2}
      stroke={color}
      strokeWidth={STROKE_WIDTH}
    />
  </Svg>
);

interface ProgressStepsProps {
  steps: readonly ProgressStep[];
  stepSize: number;
  gapWidth: number;
}

/**
 * Each step but the first draws the line that leads to it, in its own outline colour. Four steps
 * of size 35 with gaps of 32 take 4 × 37 + 3 × 32 = 244.
 */
export const ProgressSteps = ({ steps, stepSize, gapWidth }: ProgressStepsProps) => (
  <View style={styles.row}>
    {steps.map((step, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a step is known by its place
      <Fragment key={place}>
        {place > 0 && <Connection color={step.outlineColor} width={gapWidth} height={stepSize + STROKE_WIDTH} />}
        <Step step={step} size={stepSize} />
      </Fragment>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', marginVertical: theme.dimension.spacing.spacingNext.m.value },
  centred: { alignItems: 'center', justifyContent: 'center' },
  badge: { position: 'absolute' },
});
