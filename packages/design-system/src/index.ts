export { useReducedMotion, useScreenReaderEnabled } from './accessibility/settings';
export { Banner, type BannerKind, type BannerProps } from './banner/banner';
export { Button, type ButtonProps } from './button/button';
export { Card, type CardProps } from './card/card';
export { InfoCard, type InfoCardProps } from './card/info-card';
export { Testspace } from './catalogue/testspace';
export { Collapsible, type CollapsibleProps } from './collapsible/collapsible';
export { EmptyView, type EmptyViewProps } from './empty-view/empty-view';
export { ErrorCodeTypes } from './empty-view/error-codes';
export { Checkbox, type CheckboxProps } from './form/checkbox';
export { CheckboxField, type CheckboxFieldProps } from './form/checkbox-field';
export { Dropdown, type DropdownProps } from './form/dropdown';
export { DropdownField, type DropdownFieldProps } from './form/dropdown-field';
export { FieldError } from './form/field-error';
export { InputField, type InputFieldProps } from './form/input-field';
export { InputWithIcon, type InputWithIconProps } from './form/input-with-icon';
export { NumberStepper, type NumberStepperProps, toNumberStepperOptions } from './form/number-stepper';
export { RadioButton, type RadioButtonProps } from './form/radio-button';
export { RadioButtonField, type RadioButtonFieldProps } from './form/radio-button-field';
export { RadioButtonFieldGroup, type RadioButtonFieldGroupProps } from './form/radio-button-field-group';
export type { SelectOption } from './form/select-option';
export {
  MapsMarkerQvBrandIcon,
  QvAurelleBrandIcon,
  QvBrandIcon,
  QvFennloBrandIcon,
  QvFennloBrandIconCz,
  QvWistrelBrandIcon,
  QvWistrelBrandIconBa,
  QvWistrelBrandIconBg,
  QvWistrelBrandIconHr,
  QvWistrelBrandIconHu,
  QvWistrelBrandIconPl,
  QvWistrelBrandIconRo,
  QvWistrelBrandIconRs,
  QvWistrelBrandIconSi,
  QvWistrelBrandIconSk,
} from './icons/brand-marks';
export {
  AngleDownIcon,
  AngleLeftIcon,
  AngleRightIcon,
  AngleUpIcon,
  ArrowRightIcon,
  ArrowUpLeftIcon,
  BarcodeIcon,
  CartIcon,
  CatHeadIcon,
  CheckCircleIcon,
  CheckIcon,
  ClockIcon,
  ControlsIcon,
  CopyIcon,
  CrossCircleIcon,
  CrossIcon,
  ExclamationCircleIcon,
  ExpressDeliveryIcon,
  GearIcon,
  GiftCardIcon,
  GiftIcon,
  HeartIcon,
  HeartStrokeIcon,
  InfoIcon,
  InfoStrokeIcon,
  MapsMarkerHeartIcon,
  PackageCloseIcon,
  PackageOpenIcon,
  PaperBagIcon,
  PencilIcon,
  PlayIcon,
  PlusIcon,
  ProductsIcon,
  QrCodeIcon,
  QuadArrowUpRightIcon,
  QuestionCircleIcon,
  SearchIcon,
  ShareIcon,
  StarIcon,
  StoreIcon,
  TruckIcon,
  UserCheckIcon,
  UserIcon,
} from './icons/glyphs';
export type { IconProps } from './icons/icon';
export { AURELLE_LETTERS, LUMENO_LETTERS, PAYBACK_LETTERS, QV_LETTERS } from './icons/letters';
export {
  AmericanExpressBrandIcon,
  ApplePayBrandIcon,
  GiropayPaydirektBrandIcon,
  GooglePayBrandIcon,
  KlarnaBrandIcon,
  KlarnaKaufAufRechnungBrandIcon,
  KlarnaLastschriftBrandIcon,
  KlarnaSofortueberweisungBrandIcon,
  MastercardBrandIcon,
  NachnahmeBrandIconBa,
  NachnahmeBrandIconBg,
  NachnahmeBrandIconCz,
  NachnahmeBrandIconHr,
  NachnahmeBrandIconHu,
  NachnahmeBrandIconPl,
  NachnahmeBrandIconRo,
  NachnahmeBrandIconRs,
  NachnahmeBrandIconSi,
  NachnahmeBrandIconSk,
  PaybackBrandBigIcon,
  PaybackBrandIcon,
  PaybackPayBrandIcon,
  PayPalBrandIcon,
  PayUBrandIcon,
  VisaBrandIcon,
  VorkasseBrandIcon,
  VorkasseBrandIconBg,
  VorkasseBrandIconCz,
  VorkasseBrandIconHr,
  VorkasseBrandIconRo,
  VorkasseBrandIconSi,
  VorkasseBrandIconSk,
} from './icons/payment-marks';
export {
  ExpressDeliveryServiceIcon,
  ExpressPickupServiceIcon,
  FaqServiceIcon,
  OnlineShopServiceIcon,
  PaymentMethodsServiceIcon,
  QvStoreServiceIcon,
  ReturnOnlineOrderServiceIcon,
  ShippingAndDeliveryServiceIcon,
  StorePickupPackageServiceIcon,
} from './icons/service-pictograms';
export { Layer, type LayerProps } from './layer/layer';
export { LayerContent, type LayerContentProps } from './layer/layer-content';
export { LayerHeader, type LayerHeaderProps } from './layer/layer-header';
export { HighlightedText, type HighlightedTextProps } from './link/highlighted-text';
export { Link, type LinkProps } from './link/link';
export { List, type ListProps } from './list/list';
export { ListItem, type ListItemProps } from './list/list-item';
export { Loading, type LoadingProps } from './loading/loading';
export { Pressable, type PressableProps } from './pressable/pressable';
export { rippleConfig } from './pressable/ripple';
export { SearchField, type SearchFieldProps } from './search/search-field';
export { SearchFieldButton, type SearchFieldButtonProps } from './search/search-field-button';
export { SearchForm, type SearchFormProps } from './search/search-form';
export { Shadow } from './shadow/shadow';
export { type ShareOptions, share } from './share/share';
export { ShareButton, type ShareButtonProps } from './share/share-button';
export { PulseAnimation } from './skeleton/pulse-animation';
export { Skeleton, type SkeletonProps } from './skeleton/skeleton';
export { TextSkeleton, type TextSkeletonProps } from './skeleton/text-skeleton';
export { IsInsideSliderContext } from './slider/inside-slider';
export { MultiSlider, type MultiSliderProps } from './slider/multi-slider';
export { type RangePair, validateRangeInputFieldValues } from './slider/range';
export { RangeSliderWithFields, type RangeSliderWithFieldsProps } from './slider/range-slider-with-fields';
export { Slider, type SliderProps } from './slider/slider';
export type { PositionToValue, SliderStop, ValueToPosition } from './slider/track';
export { Switch, type SwitchProps } from './switch/switch';
export { Table, type TableProps } from './table/table';
export { Heading, type HeadingProps } from './text/heading';
export { InputLabel, type InputLabelProps } from './text/input-label';
export { Text, type TextProps } from './text/text';
export { changeDesignSystemLanguage } from './texts/translations';
export { cardShadow, HONEY, STAR_COLOR } from './theme/looks';
export {
  type ColorName,
  type FontName,
  type NextSpacingName,
  type SizeName,
  type SpacingName,
  theme,
} from './theme/theme';
export { Tooltip, type TooltipProps } from './tooltip/tooltip';
export { useLatest } from './use-latest';
export { Separator } from './view/separator';
export { VIEW_PADDING, View, type ViewProps } from './view/view';
