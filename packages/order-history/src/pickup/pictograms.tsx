/*
 * Draws the two pictograms for picking up an order, staff and station, on a shared grid of 24 by
 * 24. Pictogram supplies the frame with its outline style, and each icon adds its paths as
 * children. Paths are painted in order, so a later shape covers an earlier one and moving a line
 * changes the picture.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';

const PINK = '#EF738E';
const WHITE = '#FFF';
const YELLOW = '#FFC93D';

/**
 * The props come last and win over the defaults: a width of 40 scales the drawing, as the viewBox
 * stays the same. The style is taken out first, since it would otherwise replace the one that lets
 * touches pass through. A path without a fill inherits "none" and shows only its outline. The
 * frame is hidden from screen readers, so the words beside it must say everything.
 */
const Pictogram = ({ name, style, ...props }: SvgProps & { name: string }) => (
  <Svg
    viewBox="0 0 24 24"
    width={24}
    height={24}
    fill="none"
    stroke="black"
    strokeWidth={0.7}
    strokeLinecap="round"
    strokeLinejoin="round"
    data-designsystem="true"
    data-qvid={name}
    aria-hidden
    style={[{ pointerEvents: 'none', flexShrink: 0 }, style]}
    {...props}
  />
);

/** Hair, shirt, neck, face, features and the logo on the chest. */
export const SvgQvEmployeeServiceIcon = (props: SvgProps) => (
  <Pictogram name="QvEmployeeServiceIcon" testID="qv-employee-service-icon" {...props}>
    <Path
      fill={PINK}
      d="M12 1.5c-3.4 0-5.3 2.4-5.3 5.7 0 2.8-.5 5-1.2 7.3h13c-.7-2.3-1.2-4.5-1.2-7.3 0-3.3-1.9-5.7-5.3-5.7Z"
    />
    <Path fill={WHITE} d="M3.5 22.5v-3c0-3.2 2.7-5.2 6.3-5.7h4.4c3.6.5 6.3 2.5 6.3 5.7v3Z" />
    <Path fill={WHITE} d="M10.2 11v2.8L12 16.5l1.8-2.7V11Z" />
    <Path fill={WHITE} d="M8.5 7c2.2-.2 4-1.1 5-2.6.4 1.2 1 2.1 2 2.6v1.3c0 2.3-1.5 4-3.5 4s-3.5-1.7-3.5-4Z" />
    <Path d="M10.6 8.2v.2m2.8-.2v.2M11 10.2c.6.5 1.4.5 2 0M6.7 19.5v3m10.6-1.5v1.5" />
    <Path fill={PINK} d="M14.2 17.8h3.1v1.7h-3.1Z" />
  </Pictogram>
);

/** Front, side, roof, the doors' edges, and the open compartment with its parcel and its door. */
export const SvgPickupStationServiceIcon = (props: SvgProps) => (
  <Pictogram name="PickupStationServiceIcon" testID="pickup-station-service-icon" {...props}>
    <Path fill={WHITE} d="M1.5 5h17v17h-17Z" />
    <Path fill={PINK} d="m18.5 5 4-3v17l-4 3Z" />
    <Path fill={PINK} d="m1.5 5 4-3h17l-4 3Z" />
    <Path d="M10 5v17M1.5 10h17m-17 7h17M8 7v1m8.5-1v1M8 19v1m8.5-1v1" />
    <Path fill={PINK} d="M10 10h8.5v7H10Z" />
    <Path fill={YELLOW} d="M11.8 12.5h5V17h-5Zm2.5 0v1.7" />
    <Path fill={WHITE} d="m10 10-5 2.2v7l5-2.2Zm-3.5 4.5v1" />
  </Pictogram>
);
