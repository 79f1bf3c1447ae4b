/*
 * Draws the beauty programme's mark in two proportions from the same letters and palette colours:
 * stacked on 20 by 15, or side by side on 20 by 4.41. Both let touches through and spread the
 * caller's props last, so that a size given there wins over the default.
 */
import { AURELLE_LETTERS, QV_LETTERS, theme } from '@qv/design-system';
import { G, Path, Rect, Svg, type SvgProps } from 'react-native-svg';

const { color2, color5 } = theme.palette;

/** The beauty programme's mark for a narrow place: the name stands under the letters of the house. */
export function AurelleBrandIcon(props: SvgProps) {
  // The group's id has to stay equal to `aria-labelledby`, as the group carries the spoken name.
  return (
    <Svg
      width={24}
      height="100%"
      viewBox="0 0 20 15"
      role="img"
      aria-labelledby="QvAurelleBrandIconTitle"
      pointerEvents="none"
      data-designsystem="true"
      data-qvid="QvAurelleBrandIcon"
      {...props}
    >
      <Rect width={20} height={15} rx={2.5} fill={color2.hex} />
      <G id="QvAurelleBrandIconTitle" aria-label="qv aurelle" fill={color5.hex}>
        <Path d={QV_LETTERS} transform="translate(6 2.2) scale(.16)" />
        <Path d={AURELLE_LETTERS} transform="translate(2.1 12.4) scale(.026)" />
      </G>
    </Svg>
  );
}

/**
 * Silent for screen readers, unlike the icon. At the default width of 24 the drawing is about 5.3
 * high (24 / 20 × 4.41).
 */
export function AurelleWordmark(props: SvgProps) {
  return (
    <Svg
      width={24}
      viewBox="0 0 20 4.41"
      aria-hidden
      pointerEvents="none"
      data-designsystem="true"
      data-qvid="qv-aurelle-brand-icon"
      {...props}
    >
      <Rect width={20} height={4.41} rx={Math.SQRT1_2} fill={color2.hex} />
      <G fill={color5.hex}>
        <Path d={QV_LETTERS} transform="translate(2.1 1.35) scale(.076)" />
        <Path d={AURELLE_LETTERS} transform="translate(6.8 3.25) scale(.0185)" />
      </G>
    </Svg>
  );
}
