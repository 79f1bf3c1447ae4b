import { AURELLE_LETTERS, QV_LETTERS, theme } from '@qv/design-system';
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect, Svg, type SvgProps } from 'react-native-svg';
import { DARK_BLUE, PAYBACK_BLUE, WHITE } from './colors';

interface LinkedCirclesProps extends SvgProps {
  radius: number;
  /** From one centre to the other. */
  distance: number;
  /** The programme's mark, measured from the middle of the right circle. */
  mark: ReactNode;
}

/** The shop and a programme, the programme's circle lying over the shop's. */
function LinkedCircles({ radius, distance, mark, ...props }: LinkedCirclesProps) {
  const [width, height] = [2 * radius + distance, 2 * radius];
  // The outline lies inside the radius, or the view box would cut it.
  const circle = <Circle r={radius - 0.5} fill={WHITE} stroke={DARK_BLUE} strokeWidth={1} />;
  return (
    <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} {...props}>
      <G transform={`translate(${radius} ${radius})`}>
        {circle}
        <Path d={QV_LETTERS} transform={`scale(${radius / 48}) translate(-28 -15)`} fill={theme.palette.color2.hex} />
      </G>
      <G transform={`translate(${radius + distance} ${radius})`}>
        {circle}
        {mark}
      </G>
    </Svg>
  );
}

const PaybackMark = () => (
  <>
    <Rect x={-18} y={-18} width={36} height={36} rx={7} fill={PAYBACK_BLUE} />
    <G fill="none" stroke={WHITE} strokeWidth={1.6}>
      <Rect x={-16.3} y={-16.3} width={32.6} height={32.6} rx={5.4} strokeWidth={0.8} />
      <Circle cx={-6} cy={-6} r={4.2} />
      <Circle cx={6} cy={-6} r={4.2} fill={WHITE} />
      <Circle cx={-6} cy={6} r={4.2} />
      <Circle cx={6} cy={6} r={4.2} />
    </G>
  </>
);

const AurelleMark = () => (
  <>
    <Rect x={-27} y={-17} width={54} height={34} rx={4} fill={DARK_BLUE} />
    <Path d={AURELLE_LETTERS} transform="translate(-22.9 4.6) scale(.075)" fill={WHITE} />
  </>
);

export const PaybackLogo = (props: SvgProps) => (
  <LinkedCircles radius={32.5} distance={52} mark={<PaybackMark />} {...props} />
);

export const AurelleLogo = (props: SvgProps) => (
  <LinkedCircles radius={37.5} distance={59} mark={<AurelleMark />} {...props} />
);
