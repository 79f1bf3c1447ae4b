import type { ImageProps, StyleProp, ViewStyle } from 'react-native';
import { requireNativeComponent, StyleSheet } from 'react-native';

/** The pictures that the host can draw in a hint screen. */
export const HintScreenImage = Object.freeze({
  checkSession: 'CHECK_SESSION',
  eBon: 'EBON',
  emptyCart: 'EMPTY_CART',
  emptyOrder: 'EMPTY_ORDER',
  error: 'ERROR',
  noConnection: 'NO_CONNECTION',
  noSearchResults: 'NO_SEARCH_RESULTS',
  products: 'PRODUCTS',
} as const);
export type HintScreenImage = (typeof HintScreenImage)[keyof typeof HintScreenImage];

interface HintScreenViewProps {
  style?: StyleProp<ViewStyle>;
  image?: HintScreenImage | null;
  title?: string;
  descriptionText?: string | null;
  buttonText?: string | null;
  benefits?: readonly string[];
  onButtonClick?: () => void;
}
interface QvImageViewProps
  extends Pick<
    ImageProps,
    'style' | 'accessible' | 'accessibilityLabel' | 'resizeMethod' | 'resizeMode' | 'testID' | 'onLoad' | 'onError'
  > {
  uri?: string;
}
interface FilterBarButtonProps {
  isActive?: boolean;
  onButtonClick?: () => void;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const NativeHintScreen = requireNativeComponent<HintScreenViewProps>('HintScreenView');
const NativeImage = requireNativeComponent<QvImageViewProps>('QvImageView');
const NativeFilterBarButton = requireNativeComponent<FilterBarButtonProps>('FilterBarButton');

const doNothing = () => {};

/** A picture, texts and a button that fill a screen which has nothing else to show. */
export function HintScreenView({
  style = styles.fill,
  image = null,
  title = '',
  descriptionText = null,
  buttonText = null,
  onButtonClick = doNothing,
  benefits,
}: HintScreenViewProps) {
  return (
    <NativeHintScreen
      style={style}
      image={image}
      title={title}
      descriptionText={descriptionText}
      buttonText={buttonText}
      onButtonClick={onButtonClick}
      {...(benefits && { benefits })}
    />
  );
}

/** A picture from the web, loaded and kept by the host. */
export function QvImageView({ uri, ...image }: QvImageViewProps) {
  if (!uri) return null;
  return <NativeImage {...image} uri={uri.replace(/\s/g, '%20')} />;
}

/** Opens the filters or the order of a list of results. */
export function FilterBarButton({
  isActive = false,
  onButtonClick = doNothing,
  accessibilityLabel = '',
  ...view
}: FilterBarButtonProps) {
  return (
    <NativeFilterBarButton
      {...view}
      isActive={isActive}
      onButtonClick={onButtonClick}
      accessibilityLabel={accessibilityLabel}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
