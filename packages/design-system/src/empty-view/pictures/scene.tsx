import type { ReactNode } from 'react';
import { Circle, G, Path, Svg } from 'react-native-svg';
import { HONEY } from '../../theme/looks';
import { theme } from '../../theme/theme';

export interface PictureProps {
  width?: number | string;
  height?: number | string;
}

export const INK = theme.palette.color2.hex;
export const PLATE = theme.palette.color4.hex;
export const PAPER = theme.palette.color5.hex;
export const DOTTED = { strokeDasharray: '0.1 6.5', fill: 'none' };

interface SceneProps extends PictureProps {
  shelf?: number;
  children: ReactNode;
}

/** Every picture stands on one shelf line before one disc; what happened to its label tells the state. */
export function Scene({ width = 200, height = 200, shelf = 169, children }: SceneProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 200 200" aria-hidden>
      <Circle cx={100} cy={90} r={82} fill={PLATE} />
      <G fill={PAPER} stroke={INK} strokeWidth={2.5} strokeLinecap="round" strokeLinejoin="round">
        <Path d={`M14 ${shelf}h172`} />
        {children}
      </G>
    </Svg>
  );
}

const body = 'M87 77h26a15 15 0 0 1 15 15v69a7 7 0 0 1-7 7H79a7 7 0 0 1-7-7V92a15 15 0 0 1 15-15z';

/** Stands in the middle unless `x` moves it. */
export function Bottle({ x = 0, children }: { x?: number; children?: ReactNode }) {
  return (
    <G transform={`translate(${x} 0)`}>
      <Path d="M86 77V51a3 3 0 0 1 3-3h22a3 3 0 0 1 3 3v26z" fill={INK} />
      <Path d={body} />
      <Path d="M114 78.5a14 14 0 0 1 12.7 14V160a6 6 0 0 1-6 6.7H114z" fill={PLATE} stroke="none" />
      <Path d={body} fill="none" />
      {children}
    </G>
  );
}

interface LabelProps {
  /** Where its middle lies, and how far it is turned. */
  x: number;
  y: number;
  turn?: number;
  width?: number;
  height?: number;
  children?: ReactNode;
}

/** Blank unless something is drawn on it, measured from its middle. */
export function Label({ x, y, turn = 0, width = 46, height = 30, children }: LabelProps) {
  return (
    <G transform={`translate(${x} ${y}) rotate(${turn})`}>
      <Path d={`M${-width / 2} ${-height / 2}h${width}v${height}h${-width}z`} fill={HONEY} />
      {children}
    </G>
  );
}
