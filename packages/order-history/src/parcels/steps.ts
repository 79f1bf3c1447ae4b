/*
 * Prepares the picture steps from which a parcel's progress can be drawn: an icon, the colour of
 * its ring and, for some, a badge. The colours come from the theme, createColoredProgressStep
 * paints the icons with them, and stepKinds holds the results under keys that tell icon, state and
 * badge. All of this runs once, when the module loads, so whoever uses a kind shares one object
 * with its other users and must not change it.
 */
import {
  CheckIcon,
  CrossCircleIcon,
  ExclamationCircleIcon,
  ExpressDeliveryIcon,
  PackageCloseIcon,
  PackageOpenIcon,
  PaperBagIcon,
  QuestionCircleIcon,
  StoreIcon,
  TruckIcon,
  theme,
} from '@qv/design-system';
import { createColoredIcon, type Icon } from '../status/icons';

export interface ProgressStep {
  icon: Icon;
  /** Of its ring, and of the line that leads to it. */
  outlineColor: string;
  badgeIcon?: Icon;
}

const reached = theme.palette.color6.hex;
const pending = theme.palette.color10.hex;
const failed = theme.palette.color8.hex;

/**
 * The badge takes the failed colour whatever the ring has: PACK_CLOSE_PENDING_CROSS is a pending
 * parcel with a cross in the failed colour. Without a badge the field stays undefined.
 */
export const createColoredProgressStep = (icon: Icon, outlineColor: string, badgeIcon?: Icon): ProgressStep => ({
  icon: createColoredIcon(icon, outlineColor),
  outlineColor,
  badgeIcon: badgeIcon && createColoredIcon(badgeIcon, failed),
});

/**
 * TRUCK_OK_EXCL and TRUCK_ERR_EXCL share icon and badge, so the ring colour alone tells them
 * apart.
 */
export const stepKinds = {
  PACK_OPEN_OK: createColoredProgressStep(PackageOpenIcon, reached),
  PACK_OPEN_OK_QUESTION: createColoredProgressStep(PackageOpenIcon, reached, QuestionCircleIcon),
  PACK_CLOSE_PENDING_CROSS: createColoredProgressStep(PackageCloseIcon, pending, CrossCircleIcon),
  TRUCK_OK: createColoredProgressStep(TruckIcon, reached),
  TRUCK_PENDING: createColoredProgressStep(TruckIcon, pending),
  TRUCK_OK_EXCL: createColoredProgressStep(TruckIcon, reached, ExclamationCircleIcon),
  TRUCK_ERR_EXCL: createColoredProgressStep(TruckIcon, failed, ExclamationCircleIcon),
  STORE_OK: createColoredProgressStep(StoreIcon, reached),
  STORE_PENDING: createColoredProgressStep(StoreIcon, pending),
  CHECK_OK: createColoredProgressStep(CheckIcon, reached),
  CHECK_PENDING: createColoredProgressStep(CheckIcon, pending),
  BAG_OK: createColoredProgressStep(PaperBagIcon, reached),
  BAG_OK_QUESTION: createColoredProgressStep(PaperBagIcon, reached, QuestionCircleIcon),
  BAG_PENDING_CROSS: createColoredProgressStep(PaperBagIcon, pending, CrossCircleIcon),
  EXP_BAG_OK: createColoredProgressStep(ExpressDeliveryIcon, reached),
  EXP_BAG_PENDING: createColoredProgressStep(ExpressDeliveryIcon, pending),
  EXP_BAG_OK_EXCL: createColoredProgressStep(ExpressDeliveryIcon, reached, ExclamationCircleIcon),
  EXP_BAG_ERR_EXCL: createColoredProgressStep(ExpressDeliveryIcon, failed, ExclamationCircleIcon),
};
