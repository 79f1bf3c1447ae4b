import type { ReactNode } from 'react';
import { type AccessibilityRole, Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { theme } from '../theme/theme';

export type IconProps = {
  width?: number | string;
  height?: number | string;
  /** Counts where `width` or `height` is missing. */
  size?: number;
  color?: string;
  fill?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessible?: boolean;
  accessibilityLabel?: string;
  accessibilityRole?: AccessibilityRole;
  onPress?: () => void;
  /** Icons are part of the app and appear at once; nothing has to stand in for them. */
  suspenseFallback?: ReactNode;
};

const { palette } = theme;
const outline = { strokeLinecap: 'round', strokeLinejoin: 'round', fill: 'none' } as const;

/** What a path becomes: everything but the coloured pieces follows the colour that the icon is given. */
const paints = {
  line: (ink: string) => ({ ...outline, stroke: ink, strokeWidth: 1.75 }),
  solid: (ink: string) => ({ fill: ink }),
  sign: (ink: string) => ({ ...outline, stroke: signOn(ink), strokeWidth: 2 }),
};

const signOn = (ink: string) => (ink.toUpperCase() === palette.color5.hex ? palette.color2.hex : palette.color5.hex);

type Paint = keyof typeof paints;
/** Paths by paint, drawn in the order in which they are written. */
export type Layer = { [paint in Paint]?: string };

export const disc = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0 ${radius} ${radius} 0 1 0 ${-2 * radius} 0z`;

type PictureProps = IconProps & { naturalSize: readonly [number, number]; children: (ink: string) => ReactNode };

/** Without a label a picture is decoration: screen readers pass it over. */
export function Picture({ naturalSize: [naturalWidth, naturalHeight], children: draw, ...props }: PictureProps) {
  const { width, height, size, color, fill, style, testID, accessible = true, accessibilityLabel, accessibilityRole, onPress } = props;
  const spoken = accessible && Boolean(accessibilityLabel);
  const place = { style, testID };
  const framed = spoken || Boolean(onPress);
  const picture = (
    <Svg
      width={width ?? size ?? naturalWidth}
      height={height ?? size ?? naturalHeight}
      viewBox={`0 0 ${naturalWidth} ${naturalHeight}`}
      aria-hidden
      {...(framed ? undefined : place)}
    >
      {draw(color ?? fill ?? palette.icon.hex)}
    </Svg>
  );
  if (!framed) return picture;
  const speech = { accessible: spoken, accessibilityLabel, 'aria-hidden': !spoken };
  if (!onPress) return <View {...place} {...speech} accessibilityRole={accessibilityRole ?? 'image'}>{picture}</View>;
  return <Pressable {...place} {...speech} accessibilityRole={accessibilityRole ?? 'button'} hitSlop={12} onPress={onPress}>{picture}</Pressable>;
}

const glyphSize = [24, 24] as const;

export const createIcon = (...layers: Layer[]) => (props: IconProps) => (
  <Picture {...props} naturalSize={glyphSize}>
    {ink => layers.flatMap(layer => Object.entries(layer)).map(([paint, d]) => <Path key={paint + d} d={d} {...paints[paint as Paint](ink)} />)}
  </Picture>
);
