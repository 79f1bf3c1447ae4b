import type { ReactNode } from 'react';
import { type AccessibilityRole, Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { Path, Svg, Text } from 'react-native-svg';
import { HONEY } from '../theme/looks';
import { type FontName, theme } from '../theme/theme';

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
  /** Icons are part of the app and appear at once: nothing has to stand in for them. */
  suspenseFallback?: ReactNode;
};

const { palette } = theme;
const contrastTo = (ink: string) =>
  ink.toUpperCase() === palette.color5.hex ? palette.color2.hex : palette.color5.hex;

/** What becomes of a path. Everything but the coloured pieces follows the icon's own colour. */
const paints = {
  line: (ink: string) => ({ stroke: ink }),
  solid: (ink: string) => ({ fill: ink }),
  sign: (ink: string) => ({ stroke: contrastTo(ink), strokeWidth: 2 }),
  cutOut: (ink: string) => ({ fill: contrastTo(ink) }),
  paper: (ink: string) => ({ stroke: ink, fill: contrastTo(ink) }),
  tint: () => ({ fill: palette.color4.hex }),
  honey: () => ({ fill: HONEY }),
  honeyLine: () => ({ fill: '#D08400' }),
};
type Paint = keyof typeof paints;

/** Drawn in the order in which they are written. */
export type PathsByPaint = { [paint in Paint]?: string };

/** A centred line of type with its baseline at `y`, in the icon's colour unless it has its own. */
type Word = { text: string; size: number; y: number; ink?: string; font?: FontName };

export type Drawing = {
  naturalSize: readonly [width: number, height: number];
  layers?: PathsByPaint[];
  words?: Word[];
  lineWidth?: number;
  /** The picture's own colour, until a caller gives another. */
  ink?: string;
  /** Where a wider place leaves room: centred unless the picture starts a row. */
  startsRow?: boolean;
};

export const disc = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 1 ${2 * radius} 0 ${radius} ${radius} 0 1 1 ${-2 * radius} 0z`;

export const createPicture = (drawing: Drawing) => (props: IconProps) => <Icon {...props} drawing={drawing} />;

const glyphSize = [24, 24] as const;
export const createIcon = (paths: PathsByPaint, ink?: string) =>
  createPicture({ naturalSize: glyphSize, layers: [paths], ink });

/** Without a label an icon is decoration: screen readers pass it over. */
function Icon({
  drawing,
  accessible = true,
  accessibilityLabel,
  accessibilityRole,
  onPress,
  style,
  testID,
  ...look
}: IconProps & { drawing: Drawing }) {
  const spoken = accessible && Boolean(accessibilityLabel);
  const place = { style, testID };
  if (!spoken && !onPress) return <Picture {...look} {...place} drawing={drawing} />;

  const speech = { accessible: spoken, accessibilityLabel, 'aria-hidden': !spoken };
  const picture = <Picture {...look} drawing={drawing} />;
  if (!onPress)
    return (
      <View {...place} {...speech} accessibilityRole={accessibilityRole ?? 'image'}>
        {picture}
      </View>
    );
  return (
    <Pressable {...place} {...speech} accessibilityRole={accessibilityRole ?? 'button'} hitSlop={12} onPress={onPress}>
      {picture}
    </Pressable>
  );
}

function Picture({ drawing, width, height, size, color, fill, style, testID }: IconProps & { drawing: Drawing }) {
  const {
    naturalSize: [naturalWidth, naturalHeight],
    layers = [],
    words = [],
    lineWidth = 1.75,
    startsRow,
  } = drawing;
  const ink = color ?? fill ?? drawing.ink ?? palette.icon.hex;
  return (
    <Svg
      width={width ?? size ?? naturalWidth}
      height={height ?? size ?? naturalHeight}
      viewBox={`0 0 ${naturalWidth} ${naturalHeight}`}
      preserveAspectRatio={startsRow ? 'xMinYMid meet' : undefined}
      fill="none"
      strokeWidth={lineWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
      // A browser would squeeze it into a narrow place; the phone doesn't.
      style={[{ flexShrink: 0 }, style]}
      testID={testID}
      aria-hidden
    >
      {layers
        .flatMap(layer => Object.entries(layer))
        .map(([paint, path]) => (
          <Path key={paint + path} d={path} {...paints[paint as Paint](ink)} />
        ))}
      {words.map(({ text, size: fontSize, y, ink: wordInk = ink, font = 'bold' }) => (
        <Text
          key={text}
          x={naturalWidth / 2}
          y={y}
          textAnchor="middle"
          fontFamily={theme.typography.fontFamily[font]}
          fontSize={fontSize}
          fill={wordInk}
        >
          {text}
        </Text>
      ))}
    </Svg>
  );
}
