/*
 * Six pictures for errors and missing results, most of them a bottle whose label has met with
 * something. Bottle draws its body from 72 to 128 across, and the label marks here use the same
 * two edges, so a change to the bottle's width must be carried over. Whatever is drawn inside
 * Bottle moves along with its x. Label has its origin at its own middle, so drawings on it use
 * small coordinates around zero.
 */
import { Circle, G, Path } from 'react-native-svg';
import { HONEY } from '../../theme/looks';
import { Bottle, DOTTED, INK, Label, PAPER, type PictureProps, PLATE, Scene } from './scene';

/**
 * Two dotted lines, at 102 and 143, mark the edges of the label's former place; SessionExpired
 * paints its pale label between the same heights.
 */
const WHERE_THE_LABEL_WAS = <Path d="M72 102h56M72 143h56" {...DOTTED} />;
const WRITING = <Path d="M-13-4H13M-13 5H4" />;

/** The label fell off. */
function FallenLabel(props: PictureProps) {
  // Moved 20 to the left, the bottle ends at 108 and leaves room for the label, which begins at
  // 113. The label's lowest corner is at 166.8, above the shelf.
  return (
    <Scene {...props}>
      <Bottle x={-20}>{WHERE_THE_LABEL_WAS}</Bottle>
      <Path d="M122 115l46 13.6-12 38.2-37-11.3-6-11.3z" fill={HONEY} />
      <Path d="M113 144.2l8.6 2.6-2.6 8.7z" />
      <Path d="M129.1 130.7l23.7 7M126.4 138.7l15 4.4" />
    </Scene>
  );
}

/**
 * Renamed only on export, so that within this module Error still means the built-in class.
 */
export { FallenLabel as Error };

/** The label hangs upside down. */
export function Error500(props: PictureProps) {
  // A turn of 171 is 9 degrees short of upside down. The drawing is about 50 wide and 34 high; at
  // a scale of 0.82 that is 41 by 28, so moving it by -20.5 and -14 centres it. The even-odd rule
  // keeps the inside of the ring open.
  return (
    <Scene {...props}>
      <Bottle>
        <Label x={100} y={123} turn={171} width={64} height={42}>
          <G transform="translate(-20.5 -14) scale(0.82)" fill={INK} stroke="none" fillRule="evenodd">
            <Path d="M12 1a12 12 0 1 0 0 24 12 12 0 0 0 0-24Zm0 5.7a6.3 6.3 0 1 1 0 12.6 6.3 6.3 0 0 1 0-12.6Z" />
            <Path d="M18.3 1H24v29.5L18.3 34ZM26.6 1h6.2l5.6 15.9L44 1h6.2L41.3 25h-5.8Z" />
          </G>
        </Label>
      </Bottle>
    </Scene>
  );
}

/** The label lies below a gap on the shelf. */
export function Error404(props: PictureProps) {
  // The shelf is raised to 122 and the neighbours end at 121. The label, centred at 143 and 32
  // high, starts at 127 and so lies wholly below the line.
  return (
    <Scene {...props} shelf={122}>
      <Path d="M39 66V52a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v14z" fill={INK} />
      <Path d="M40 66h14a9 9 0 0 1 9 9v42a4 4 0 0 1-4 4H35a4 4 0 0 1-4-4V75a9 9 0 0 1 9-9zM31 84h32M31 106h32" />
      <Path d="M137 121V58h32v63zM137 72h32" />
      <Path d="M84 118V74a10 10 0 0 1 5-8V50h22v16a10 10 0 0 1 5 8v44" {...DOTTED} />
      <Label x={100} y={143} width={54} height={32}>
        {WRITING}
      </Label>
    </Scene>
  );
}

/** The label's string is cut. */
export function NoConnection(props: PictureProps) {
  // The first piece of string is a child of the bottle and moves with it: its end at 138, 92 lands
  // at 112, 92. The other piece ends at 121, 112, which leaves the gap between them.
  return (
    <Scene {...props}>
      <Bottle x={-26}>
        <Path d="M86 77h28c12-4 22 1 24 15" fill="none" />
      </Bottle>
      <Path d="M113 151l12-16h42v32h-42z" fill={HONEY} />
      <Circle cx={125} cy={151} r={3.2} />
      <Path d="M125 151c-13-3-14-17-6-25 5-5 5-10 2-14" fill="none" />
      <Path d="M136 147h20M136 156h12" />
    </Scene>
  );
}

/** The label has faded. */
export function SessionExpired(props: PictureProps) {
  // The fill is mostly transparent and has no outline of its own; the dashes are a separate path
  // on top.
  return (
    <Scene {...props}>
      <Bottle>
        <Path d="M72 102h56v41H72z" fill={HONEY} fillOpacity={0.3} stroke="none" />
        <Path d="M72 102h56M72 143h56M88 118h24M88 127h14" strokeDasharray="4 6" />
      </Bottle>
    </Scene>
  );
}

/** A blank label under a magnifier. */
export function EmptyResults(props: PictureProps) {
  // The handle is drawn twice, 11 wide in the stroke colour and 6 wide in paper, which leaves a
  // rim of 2.5 on each side, the same as the scene's lines. The lens comes later and covers the
  // handle's upper end.
  return (
    <Scene {...props}>
      <Path d="M122 118l35 42" strokeWidth={11} />
      <Path d="M122 118l35 42" stroke={PAPER} strokeWidth={6} />
      <Circle cx={92} cy={84} r={47} />
      <Circle cx={92} cy={84} r={39} fill={PLATE} />
      <Label x={92} y={84} turn={-9} width={50} height={34} />
    </Scene>
  );
}
