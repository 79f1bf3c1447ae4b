export { Button, type ButtonProps } from './button/button';
export {
  AngleDownIcon, AngleLeftIcon, AngleRightIcon, AngleUpIcon, ArrowRightIcon, ArrowUpLeftIcon, BarcodeIcon, CartIcon, CatHeadIcon, CheckCircleIcon,
  CheckIcon, ClockIcon, ControlsIcon, CopyIcon, CrossCircleIcon, CrossIcon, ExclamationCircleIcon, ExpressDeliveryIcon, GearIcon, GiftCardIcon,
  GiftIcon, HeartIcon, HeartStrokeIcon, InfoIcon, InfoStrokeIcon, MapsMarkerHeartIcon, PackageCloseIcon, PackageOpenIcon, PaperBagIcon, PencilIcon,
  PlayIcon, PlusIcon, ProductsIcon, QrCodeIcon, QuadArrowUpRightIcon, QuestionCircleIcon, SearchIcon, ShareIcon, StarIcon, StoreIcon, TruckIcon,
  UserCheckIcon, UserIcon,
} from './icons/glyphs';
export { useReducedMotion } from './motion/reduced-motion';
export { Pressable, type PressableProps } from './pressable/pressable';
export { rippleConfig } from './pressable/ripple';
export { share, type ShareOptions } from './share/share';
export { ShareButton, type ShareButtonProps } from './share/share-button';
export { PulseAnimation } from './skeleton/pulse-animation';
export { Skeleton, type SkeletonProps } from './skeleton/skeleton';
export { TextSkeleton, type TextSkeletonProps } from './skeleton/text-skeleton';
export { Switch, type SwitchProps } from './switch/switch';
export { Heading, type HeadingProps } from './text/heading';
export { InputLabel, type InputLabelProps } from './text/input-label';
export { Text, type TextProps } from './text/text';
export { changeDesignSystemLanguage } from './texts/translations';
export { type ColorName, type FontName, type NextSpacingName, type SizeName, type SpacingName, theme } from './theme/theme';
export { Separator } from './view/separator';
export { View, VIEW_PADDING, type ViewProps } from './view/view';
