import { theme } from '@qv/design-system';
import { Path, Polygon, Svg, Text } from 'react-native-svg';
import type { EnergyEfficiency } from './energy-efficiency';

interface EnergyArrowProps extends Pick<EnergyEfficiency, 'efficiencyClass' | 'hex' | 'rangeFrom' | 'rangeTo'> {
  width: number;
}

/** The arrow in the colour of the class; the scale that the class belongs to stands at its left end. */
export function EnergyArrow({ efficiencyClass, hex, rangeFrom, rangeTo, width }: EnergyArrowProps) {
  return (
    <Svg width={width} height={(width * 24) / 44} viewBox="0 0 44 24">
      <Polygon points="9.4,0.2 32.8,0.2 43.6,12 32.8,23.8 9.4,23.8" fill={hex} />
      <Polygon
        points="0.2,0.2 32.8,0.2 43.6,12 32.8,23.8 0.2,23.8"
        fill="none"
        stroke="#000000"
        strokeWidth={0.4}
        strokeLinejoin="round"
      />
      <Text {...scaleText} y={8}>
        {rangeFrom}
      </Text>
      <Path d="M4.5 14.5V10M2.5 12 4.5 10M6.5 12 4.5 10" stroke="#000" strokeWidth={0.8} strokeLinecap="round" />
      <Text {...scaleText} y={22}>
        {rangeTo}
      </Text>
      {/* Drawn twice, so that the outline shows around the letter only. */}
      <Text {...classText} stroke="#000" strokeWidth={0.8}>
        {efficiencyClass}
      </Text>
      <Text {...classText}>{efficiencyClass}</Text>
    </Svg>
  );
}

const { fontFamily } = theme.typography;
const scaleText = { x: 4.5, fill: '#000', fontSize: 8, fontFamily: fontFamily.normal, textAnchor: 'middle' } as const;
const classText = {
  x: 22,
  y: 20,
  fill: '#ffffff',
  fontSize: 22,
  fontFamily: fontFamily.bold,
  fontWeight: 'bold',
  textAnchor: 'middle',
} as const;
