/*
 * Supplies React components for views that an app would otherwise get from native code, found by
 * name through the record `nativeViews`. The Jest setup looks names up there when a native
 * component is required, and falls back to the bare name for one that isn't listed, so a key must
 * match the required name exactly. Pictures go through `Picture`, which also reports loading to
 * the callbacks it is handed. The components keep no state: what they show follows from their
 * properties and the window's size.
 */
import type { FilterBarButton, HintScreenView, QvImageView } from '@qv/core';
import type { ComponentProps, ComponentType } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Picture } from './picture';

// The host's own views. They take what the core's wrappers pass, so the wrappers' properties are their contract.
type HintScreenProps = ComponentProps<typeof HintScreenView>;

/**
 * From the `image` names of a hint screen to the last part of a picture's address. The loose key
 * type means the compiler won't point out a missing name; its address would end in `undefined`.
 */
const illustrations: Record<string, string> = {
  CHECK_SESSION: 'session-over',
  EBON: 'no-receipts',
  EMPTY_CART: 'empty-cart',
  EMPTY_ORDER: 'no-orders',
  ERROR: 'error',
  NO_CONNECTION: 'no-connection',
  NO_SEARCH_RESULTS: 'no-results',
  PRODUCTS: 'logged-out',
};

/**
 * The button stands outside the scroll view, so it stays in reach however long the text is.
 * Benefits serve as their own keys and therefore have to differ from each other.
 */
function HintScreen({ style, image, title, descriptionText, buttonText, benefits, onButtonClick }: HintScreenProps) {
  // The illustration is a square of 200 at most, shrinking below a window height of 840: at 667
  // its side is about 159.
  const { width, height } = useWindowDimensions();
  // On a small phone the words come first.
  const side = Math.min(200, height / 4.2);
  // Shared by the scrolled content and the button, so that their edges line up.
  const inset = width < 360 ? 12 : 24;
  // `!!` turns an empty text into `false`; React Native doesn't accept a bare string inside a
  // `View`, not even through `&&`.
  return (
    <View style={[styles.hint, style]}>
      <ScrollView contentContainerStyle={[styles.hintContent, { paddingHorizontal: inset }]}>
        {image && (
          <Picture
            uri={`https://images.qv.example/illustrations/${illustrations[image]}`}
            style={[styles.illustration, { width: side, height: side }]}
            accessible={false}
          />
        )}
        {!!title && (
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
        )}
        {!!descriptionText && <Text style={styles.description}>{descriptionText}</Text>}
        {benefits?.map(benefit => (
          <View key={benefit} style={styles.point}>
            <Text style={styles.benefit}>•</Text>
            <Text style={[styles.benefit, styles.pointText]}>{benefit}</Text>
          </View>
        ))}
      </ScrollView>
      {!!buttonText && (
        <Pressable
          accessibilityRole="button"
          onPress={onButtonClick}
          style={[styles.button, { marginHorizontal: inset }]}
        >
          <Text style={styles.buttonText}>{buttonText}</Text>
        </Pressable>
      )}
    </View>
  );
}

/**
 * `Picture` needs a string, so a missing address becomes an empty one. The rest, `onLoad` and
 * `onError` included, passes through untouched.
 */
function ImageView({ uri = '', ...view }: ComponentProps<typeof QvImageView>) {
  return <Picture {...view} uri={uri} />;
}

/**
 * Only the properties named here reach the button. The dot marks an active filter by sight alone;
 * a screen reader learns of it only if `accessibilityLabel` says so.
 */
function FilterButton({
  isActive,
  onButtonClick,
  accessibilityLabel,
  style,
  testID,
}: ComponentProps<typeof FilterBarButton>) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      onPress={onButtonClick}
      style={[styles.filter, style]}
      testID={testID}
    >
      <Picture uri="https://images.qv.example/signs/controls" style={styles.sign} accessible={false} />
      <Text style={styles.filterText}>Filtern und sortieren</Text>
      {isActive && <View style={styles.dot} />}
    </Pressable>
  );
}

// biome-ignore lint/suspicious/noExplicitAny: each view has properties of its own
export const nativeViews: Record<string, ComponentType<any>> = {
  HintScreenView: HintScreen,
  QvImageView: ImageView,
  FilterBarButton: FilterButton,
};

/**
 * `flexGrow` with centring puts short hints in the middle and still lets long ones scroll.
 */
const styles = StyleSheet.create({
  hint: { backgroundColor: '#FFFFFF' },
  hintContent: { flexGrow: 1, justifyContent: 'center', paddingVertical: 24, gap: 12 },
  illustration: { alignSelf: 'center', marginBottom: 12 },
  title: { fontFamily: 'DOVevorIZ-Medium', fontSize: 21, lineHeight: 28, color: '#004C54', textAlign: 'center' },
  description: { fontFamily: 'DOVevorIZ-Regular', fontSize: 16, lineHeight: 23, color: '#22363A', textAlign: 'center' },
  point: { flexDirection: 'row', alignSelf: 'stretch', gap: 8 },
  pointText: { flex: 1 },
  benefit: { fontFamily: 'DOVevorIZ-Regular', fontSize: 16, lineHeight: 23, color: '#22363A' },
  button: {
    minHeight: 44,
    borderRadius: 22,
    backgroundColor: '#004C54',
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: 12,
  },
  buttonText: { fontFamily: 'DOVevorIZ-Medium', fontSize: 16, color: '#FFFFFF' },
  filter: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    backgroundColor: '#FFFFFF',
    borderBottomWidth: 1,
    borderBottomColor: '#DFECED',
  },
  filterText: { fontFamily: 'DOVevorIZ-Medium', fontSize: 16, color: '#004C54' },
  sign: { width: 24, height: 24 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '#B3203F' },
});
