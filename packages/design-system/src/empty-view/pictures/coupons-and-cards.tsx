/*
 * Four pictures about coupons, cards and customer service, drawn inside Scene. Two of them share a
 * door with a keyhole and differ only in the mark on the label behind it. As elsewhere in these
 * pictures, later shapes cover earlier ones.
 */
import type { ReactNode } from 'react';
import { Path } from 'react-native-svg';
import { HONEY } from '../../theme/looks';
import { INK, Label, type PictureProps, Scene } from './scene';

/**
 * Drawn around the origin, so it has to be moved into place: by a transform in EmptyCoupons, by
 * Label in LoggedOutCoupons.
 */
const PERCENT = 'M-6 7L6-7M-7-6a2.6 2.6 0 1 0 5 0 2.6 2.6 0 1 0-5 0M2 6a2.6 2.6 0 1 0 5 0 2.6 2.6 0 1 0-5 0';

/** Only the torn edge is left. */
export function EmptyCoupons(props: PictureProps) {
  // The torn edge is eight steps of 7.5, together the strip's width of 60. The thick line comes
  // last and covers 98 to 104, hiding the strip's upper edge at 102.
  return (
    <Scene {...props}>
      <Path d="M60 52h80a6 6 0 0 1 6 6v110H54V58a6 6 0 0 1 6-6z" />
      <Path d={PERCENT} transform="translate(100 76)" fill="none" />
      <Path d="M70 102h60v15l-7.5 8-7.5-8-7.5 8-7.5-8-7.5 8-7.5-8-7.5 8-7.5-8z" fill={HONEY} />
      <Path d="M64 101h72" strokeWidth={6} />
    </Scene>
  );
}

/**
 * The children must stand between the dark back and the door. The even-odd rule makes the keyhole
 * a real hole in the door, and the children show only through it. The four tiny strokes of length
 * 0.1 become dots, thanks to the round line caps set by Scene.
 */
function BehindKeyhole({ children, ...props }: PictureProps & { children: ReactNode }) {
  return (
    <Scene {...props}>
      <Path d="M62 40h76v126H62z" fill={INK} />
      {children}
      <Path
        fillRule="evenodd"
        d="M64 32h72a7 7 0 0 1 7 7v129H57V39a7 7 0 0 1 7-7zM100 56a28 28 0 0 0-14.5 52L78 148h44l-7.5-40A28 28 0 0 0 100 56z"
      />
      <Path d="M66 41v.1M134 41v.1M66 159v.1M134 159v.1" strokeWidth={4} />
    </Scene>
  );
}

/**
 * The label runs from 65 to 135, but the keyhole is open only from 72 to 128 at its widest, so
 * both ends vanish behind the door.
 */
export function LoggedOutCoupons(props: PictureProps) {
  return (
    <BehindKeyhole {...props}>
      <Label x={100} y={85} width={70} height={32}>
        <Path d={PERCENT} fill="none" />
      </Label>
    </BehindKeyhole>
  );
}

/**
 * The bars reach from -13 to 14 around the label's middle, well within the opening, so all of them
 * can be seen.
 */
export function EmptyCustomerCard(props: PictureProps) {
  return (
    <BehindKeyhole {...props}>
      <Label x={100} y={85} width={70} height={32}>
        <Path d="M-13-7V7M-7-7V7M-2-7V7M5-7V7M9-7V7M14-7V7" />
      </Label>
    </BehindKeyhole>
  );
}

/** Two labels talk. */
export function ContactCustomerService(props: PictureProps) {
  // The first bubble's tail ends at 108 in the air; the second one's reaches 168 and so touches
  // down at the shelf.
  return (
    <Scene {...props}>
      <Path d="M40 46h72a5 5 0 0 1 5 5v38a5 5 0 0 1-5 5H62l-14 14V94h-8a5 5 0 0 1-5-5V51a5 5 0 0 1 5-5z" fill={HONEY} />
      <Path d="M50 63h50M50 76h32" />
      <Path d="M92 104h68a5 5 0 0 1 5 5v34a5 5 0 0 1-5 5h-8v20l-18-20H92a5 5 0 0 1-5-5v-34a5 5 0 0 1 5-5z" />
      <Path d="M102 120h46M102 132h28" />
    </Scene>
  );
}
