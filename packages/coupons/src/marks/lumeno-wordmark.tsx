import { LUMENO_LETTERS, theme } from '@qv/design-system';
import { G, Path, Svg, type SvgProps } from 'react-native-svg';

const SUN = '#D08400';

/** 512 by 168, for a drawing to place. */
export const LumenoLettering = () => (
  <G transform="translate(-6 152) scale(.775)">
    <Path d={LUMENO_LETTERS} fill={theme.palette.color2.hex} />
    <Path d="M562-122a47 47 0 0 1 94 0z" fill={SUN} />
  </G>
);

/** The family programme: half a sun rises over the o. */
export function LumenoWordmark(props: SvgProps) {
  return (
    <Svg width={512} height={168} viewBox="0 0 512 168" aria-hidden {...props}>
      <LumenoLettering />
    </Svg>
  );
}
