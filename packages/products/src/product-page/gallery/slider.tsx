/*
 * Lays items side by side in a paging scroll view and tells the caller when it rests on another
 * one. Swipes, taps on an indicator and calls through the handle take the same path: they move the
 * scroll view, and its scroll events decide which page is active. `scrollToIndex` by itself
 * therefore marks and reports nothing.
 */
import { Pressable, theme } from '@qv/design-system';
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Platform,
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

/**
 * The epsilon lifts values that binary fractions leave a hair below a half.
 */
const roundNumber = (value: number, digits: number) =>
  Math.round((value + Number.EPSILON) * 10 ** digits) / 10 ** digits;

/** The page on which the slider rests after so many page widths; none while it is between two. */
function getRestingPage(pages: number) {
  // Offsets less than half a hundredth of a page past a page count as resting: 2.004 gives 0, and
  // so page 2. 2.996 gives 1, which is page 3 on Android and still between pages elsewhere.
  const fraction = roundNumber(pages % 1, 2);
  // Android counts in whole pixels, and so may stop just short of a page.
  const isResting = fraction === 0 || (fraction === 1 && Platform.OS === 'android');
  return isResting ? roundNumber(pages, 0) : undefined;
}

export interface SliderHandle {
  scrollToIndex: (index: number) => void;
}

interface SliderProps<Item> {
  items: readonly Item[];
  keyExtractor: (item: Item, index: number) => string;
  renderItem: (item: Item, index: number) => ReactNode;
  indicatorStyle: (item: Item, index: number, isActive: boolean) => StyleProp<ViewStyle>;
  /** The slider has come to rest on another page. */
  onChange: (item: Item, index: number) => void;
  accessibilityLabel?: string;
  ref?: Ref<SliderHandle>;
}

/** Pages as wide as the window, with an indicator for each. */
export function Slider<Item>({
  items,
  keyExtractor,
  renderItem,
  indicatorStyle,
  onChange,
  accessibilityLabel,
  ref,
}: SliderProps<Item>) {
  const { width } = useWindowDimensions();
  const scrollView = useRef<ScrollView>(null);
  // Drives the indicators, while `reported` decides what is news: two events for page 1 before the
  // next drawing would both still find 0 here. Both start at 0, so opening the slider doesn't
  // report the first page.
  const [active, setActive] = useState(0);
  // Scroll events come faster than drawings.
  const reported = useRef(0);

  const scrollToIndex = (index: number) => scrollView.current?.scrollTo({ x: index * width });
  // Without a dependency list the handle is renewed at each drawing, and so scrolls by the new
  // width after a rotation.
  useImperativeHandle(ref, () => ({ scrollToIndex }));

  const onScroll: ScrollViewProps['onScroll'] = ({ nativeEvent }) => {
    // Between two pages the last reported index is used, which the check below treats as no
    // change.
    const index = getRestingPage(nativeEvent.contentOffset.x / width) ?? reported.current;
    // Past the last page there is no item: with four items, index 4 is ignored.
    const item = items[index];
    if (!item || index === reported.current) return;
    reported.current = index;
    setActive(index);
    onChange(item, index);
  };

  return (
    <>
      <ScrollView
        ref={scrollView}
        horizontal
        scrollsToTop={false}
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={10}
        onScroll={onScroll}
        accessibilityLabel={accessibilityLabel}
        testID="gallery"
      >
        {items.map((item, index) => (
          <View key={keyExtractor(item, index)} style={{ width, flexGrow: 1 }}>
            {renderItem(item, index)}
          </View>
        ))}
      </ScrollView>
      <View style={styles.indicators}>
        {items.map((item, index) => (
          <Pressable
            key={keyExtractor(item, index)}
            accessibilityRole="button"
            accessibilityLabel={`${index + 1}/${items.length}`}
            accessibilityState={{ selected: index === active }}
            android_ripple={{ borderless: true }}
            hitSlop={{ top: 12, bottom: 12 }}
            onPress={() => scrollToIndex(index)}
            style={styles.indicator}
          >
            <View style={indicatorStyle(item, index, index === active)} />
          </Pressable>
        ))}
      </View>
    </>
  );
}

/**
 * A mark 10 high gets 6 of padding and 12 of hit slop both above and below, which makes 46 to
 * touch. There is no slop sideways, where the neighbours are.
 */
const styles = StyleSheet.create({
  indicators: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    marginTop: theme.dimension.spacing.spacingNext.xxs.value,
  },
  indicator: { padding: 6 },
});
