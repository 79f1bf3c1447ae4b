/*
 * Provides the status icons in fixed colours, so that a status can name a finished component
 * instead of an icon and a colour. `createColoredIcon` binds the two, and `ColoredIcon` draws the
 * result.
 */
import {
  ExclamationCircleIcon,
  ExpressDeliveryIcon,
  type IconProps,
  PackageCloseIcon,
  PackageOpenIcon,
  PaperBagIcon,
  StoreIcon,
  TruckIcon,
  theme,
} from '@qv/design-system';
import type { ComponentType } from 'react';
import { Circle, Path, Svg } from 'react-native-svg';

export type Icon = ComponentType<IconProps>;

interface ColoredIconProps extends IconProps {
  icon: Icon;
}

/**
 * The prop is renamed because JSX takes a lower-case tag for a built-in element, not for a
 * component.
 */
export const ColoredIcon = ({ icon: Glyph, ...props }: ColoredIconProps) => <Glyph {...props} />;

/**
 * The caller's props come last and win: a `color` given at the place of use replaces the bound
 * one, even when it is passed as undefined.
 */
export const createColoredIcon = (icon: Icon, color: string) => (props: Partial<ColoredIconProps>) => (
  <ColoredIcon icon={icon} color={color} {...props} />
);

const { error, inactive, success } = theme.palette;

/**
 * These are made once, on import. Made during a render, each would be a new component type and
 * React would mount it afresh every time.
 */
export const RedExclamationCircleIcon = createColoredIcon(ExclamationCircleIcon, error.hex);
export const InactivePackageIcon = createColoredIcon(PackageCloseIcon, inactive.hex);
export const SuccessPackageIcon = createColoredIcon(PackageCloseIcon, success.hex);
export const InactiveStoreIcon = createColoredIcon(StoreIcon, inactive.hex);
export const SuccessStoreIcon = createColoredIcon(StoreIcon, success.hex);
export const InactivePaperBagIcon = createColoredIcon(PaperBagIcon, inactive.hex);
export const SuccessPaperBagIcon = createColoredIcon(PaperBagIcon, success.hex);
export const InactiveExpressDeliveryIcon = createColoredIcon(ExpressDeliveryIcon, inactive.hex);
export const InactivePackageOpenIcon = createColoredIcon(PackageOpenIcon, inactive.hex);
export const InactiveTruckIcon = createColoredIcon(TruckIcon, inactive.hex);

/**
 * The drawing keeps to its 24 by 24 grid and scales with `width` and `height`. `pointerEvents`
 * stands after the caller's style so that it can't be overridden: touches go to whatever lies
 * beneath.
 */
export const LeftArrowCircleIcon = ({ color = '#55B7D7', width = 24, height = 24, style }: IconProps) => (
  <Svg
    viewBox="0 0 24 24"
    width={width}
    height={height}
    accessibilityRole="image"
    style={[style, { pointerEvents: 'none' }]}
  >
    <Circle cx={12} cy={12} r={10} fill={color} />
    <Path
      d="M17 12H7m4-4-4 4 4 4"
      fill="none"
      stroke="#FFFFFF"
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
