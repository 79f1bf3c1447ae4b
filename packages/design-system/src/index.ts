export { useReducedMotion, useScreenReaderEnabled } from './accessibility/settings';
export { Banner, type BannerProps } from './banner/banner';
export { Button, type ButtonProps } from './button/button';
export { Card, type CardProps } from './card/card';
export { InfoCard } from './card/info-card';
export { Testspace } from './catalogue/testspace';
export { clamp } from './clamp';
export { Collapsible } from './collapsible/collapsible';
export { EmptyView } from './empty-view/empty-view';
export { ErrorCodeTypes } from './empty-view/error-codes';
export { Checkbox } from './form/checkbox';
export { CheckboxField } from './form/checkbox-field';
export { Dropdown } from './form/dropdown';
export { DropdownField, type DropdownFieldProps } from './form/dropdown-field';
export { FieldError } from './form/field-error';
export { InputField } from './form/input-field';
export { InputWithIcon } from './form/input-with-icon';
export { NumberStepper, toNumberStepperOptions } from './form/number-stepper';
export { RadioButton } from './form/radio-button';
export { RadioButtonField } from './form/radio-button-field';
export { RadioButtonFieldGroup } from './form/radio-button-field-group';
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
export { Layer } from './layer/layer';
export { LayerContent } from './layer/layer-content';
export { LayerHeader } from './layer/layer-header';
export { HighlightedText } from './link/highlighted-text';
export { Link } from './link/link';
export { List } from './list/list';
export { ListItem } from './list/list-item';
export { SettlingCell } from './list/settling-cell';
export { Loading } from './loading/loading';
export { Pressable, type PressableProps } from './pressable/pressable';
export { rippleConfig } from './pressable/ripple';
export { SearchField } from './search/search-field';
export { SearchFieldButton } from './search/search-field-button';
export { SearchForm } from './search/search-form';
export { Shadow } from './shadow/shadow';
export { share } from './share/share';
export { ShareButton } from './share/share-button';
export { PulseAnimation } from './skeleton/pulse-animation';
export { Skeleton } from './skeleton/skeleton';
export { TextSkeleton } from './skeleton/text-skeleton';
export { usePulse } from './skeleton/use-pulse';
export { IsInsideSliderContext } from './slider/inside-slider';
export { MultiSlider } from './slider/multi-slider';
export { type RangePair, validateRangeInputFieldValues } from './slider/range';
export { RangeSliderWithFields } from './slider/range-slider-with-fields';
export { Slider } from './slider/slider';
export type { PositionToValue, SliderStop, ValueToPosition } from './slider/track';
export { Switch } from './switch/switch';
export { Table } from './table/table';
export { Heading, type HeadingProps } from './text/heading';
export { InputLabel } from './text/input-label';
export { NarrowColumn, useFontScale, useLacksRoomFor } from './text/room';
export { Text, type TextProps } from './text/text';
export { changeDesignSystemLanguage } from './texts/translations';
export { cardShadow, HONEY, STAR_COLOR } from './theme/looks';
export { type ColorName, type SizeName, theme } from './theme/theme';
export { Tooltip } from './tooltip/tooltip';
export { useLatest } from './use-latest';
export { ItemSeparator, Separator } from './view/separator';
export { VIEW_PADDING, View, type ViewProps } from './view/view';
