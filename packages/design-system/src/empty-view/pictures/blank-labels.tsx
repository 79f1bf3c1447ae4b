/*
 * Six pictures, each an object with an empty label on it, drawn inside Scene. Scene supplies the
 * 200 by 200 canvas, the disc, the shelf line at 169 and the default fill and stroke, so a path
 * names only what differs. SVG paints in order, so later shapes cover earlier ones and the order
 * of the elements matters. Objects that stand on the shelf end at 168, just above its line.
 */
import { Circle, Path } from 'react-native-svg';
import { INK, Label, type PictureProps, PLATE, Scene } from './scene';

/**
 * The handle comes first, so that the band from 98 to 108 covers its ends at 100.
 */
export function EmptyShoppingCart(props: PictureProps) {
  return (
    <Scene {...props}>
      <Path d="M62 100c0-58 76-58 76 0" fill="none" />
      <Path d="M48 108h104l-11 60H59z" />
      <Path d="M66 118l5 40M134 118l-5 40" />
      <Path d="M42 98h116v10H42z" fill={INK} />
      <Label x={100} y={137} width={44} height={28} />
    </Scene>
  );
}

/**
 * The five short strokes run from 41 to 55 and so cross the page's upper edge at 48. Each thick
 * line lies level with the middle of its box: 116 for the box from 111 to 121.
 */
export function EmptyFavorites(props: PictureProps) {
  return (
    <Scene {...props}>
      <Path d="M62 48h76a5 5 0 0 1 5 5v115H57V53a5 5 0 0 1 5-5z" />
      <Path d="M74 41v14M87 41v14M100 41v14M113 41v14M126 41v14" />
      <Label x={100} y={82} width={58} height={28} />
      <Path d="M71 111h10v10H71zM71 135h10v10H71z" />
      <Path d="M92 116h37M92 140h37" stroke={PLATE} strokeWidth={5} />
    </Scene>
  );
}

/**
 * Top, side and front share their edges, such as the corner at 142, 92; moving one face means
 * moving the others. The dark strip runs over the front edge, from 72 on the top down to 110.
 */
export function EmptyOrder(props: PictureProps) {
  return (
    <Scene {...props}>
      <Path d="M42 92l14-20h100l-14 20z" />
      <Path d="M142 92l14-20v76l-14 20z" fill={PLATE} />
      <Path d="M42 92h100v76H42z" />
      <Path d="M82 92l12-20h14l-10 20v18H82z" fill={INK} />
      <Label x={112} y={141} width={42} height={28} />
    </Scene>
  );
}

/**
 * The paper is drawn after the housing and covers its lower part. Its torn edge is eight steps of
 * 8, which add up to the paper's width of 64; a new width needs another number of steps.
 */
export function EmptyEBon(props: PictureProps) {
  return (
    <Scene {...props}>
      <Path d="M48 168V62M152 168V62" strokeWidth={5} />
      <Path d="M48 62h104" strokeWidth={5} />
      <Path d="M66 42h68a5 5 0 0 1 5 5v30a5 5 0 0 1-5 5H66a5 5 0 0 1-5-5V47a5 5 0 0 1 5-5z" />
      <Path d="M68 66h64v84l-8-6-8 6-8-6-8 6-8-6-8 6-8-6-8 6z" />
      <Label x={100} y={106} width={42} height={28} />
    </Scene>
  );
}

export function EmptyAddress(props: PictureProps) {
  return (
    <Scene {...props}>
      <Path d="M40 84h120v84H40z" />
      <Path d="M134 94h16v20h-16z" fill={PLATE} />
      <Path d="M50 96h22M50 104h14" />
      <Label x={100} y={137} width={52} height={30} />
    </Scene>
  );
}

/**
 * The lower circle reaches from 146 to 168 and is drawn before the bell, which hides the part
 * above 150.
 */
export function EmptyStateNotifications(props: PictureProps) {
  return (
    <Scene {...props}>
      <Circle cx={100} cy={157} r={11} fill={INK} />
      <Circle cx={100} cy={43} r={6} fill="none" />
      <Path d="M50 150c10-9 13-20 13-52 0-30 16-49 37-49s37 19 37 49c0 32 3 43 13 52z" />
      <Path d="M63 132h74" />
      <Label x={100} y={104} width={44} height={28} />
    </Scene>
  );
}
