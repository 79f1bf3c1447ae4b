import { HONEY, theme } from '@qv/design-system';
import { Path, Svg, type SvgProps } from 'react-native-svg';

const ink = theme.palette.color2.hex;
const outlined = { stroke: ink, strokeWidth: 2.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** What becomes of a path: each drawing has one piece in honey. */
const paints = {
  tint: { fill: theme.palette.color4.hex },
  paper: { ...outlined, fill: theme.palette.color5.hex },
  honey: { ...outlined, fill: HONEY },
  solid: { fill: ink },
  line: outlined,
};
/** Paths from the back to the front. */
export type Drawing = readonly (readonly [paint: keyof typeof paints, path: string])[];

export function Picture({ drawing, ...svg }: SvgProps & { drawing: Drawing }) {
  return (
    <Svg {...svg} fill="none" aria-hidden>
      {drawing.map(([paint, path]) => (
        <Path key={paint + path} d={path} {...paints[paint]} />
      ))}
    </Svg>
  );
}
