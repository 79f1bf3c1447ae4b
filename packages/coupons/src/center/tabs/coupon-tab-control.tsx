/*
 * Draws the tab strip, whose indicator and text colours are interpolated from the pager's offset.
 * The selected index only picks the indicator's edge styles and the selected state for
 * accessibility. Tabs report their width after layout, and that width sets the indicator's size
 * and how far it travels. A press climbs from the tab to the outer control, which sets the index
 * and then calls onChange.
 */
import { NarrowColumn, Pressable, useFontScale, useLacksRoomFor } from '@qv/design-system';
import { useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { CouponTab } from './coupon-tabs';
import { getTabStyles } from './tab-styles';

interface FollowsPager {
  /** The horizontal offset of the pager. */
  xAnimatedValue: Animated.Value;
}

interface CouponTabControlProps extends FollowsPager {
  values: CouponTab[];
  selectedIndex: number;
  setSelectedIndex: (index: number) => void;
  onChange: (index: number) => void;
}

/** Its indicator and its colours follow the pager while the customer swipes, without drawing anything again. */
export function CouponTabControl({ setSelectedIndex, onChange, ...control }: CouponTabControlProps) {
  function handleIndexChange(index: number) {
    setSelectedIndex(index);
    onChange(index);
  }
  return (
    <View style={getTabStyles().stripStyle}>
      <NarrowColumn>
        <SegmentedControl {...control} onTabPress={handleIndexChange} />
      </NarrowColumn>
    </View>
  );
}

/** A value that moves from the first to the second as the pager does from its first page to its second. */
function useBetweenPages(offset: Animated.Value, outputRange: number[] | string[]) {
  const { width } = useWindowDimensions();
  // One page is one window width, so at width 400 an output range of 0 to 180 gives 45 at offset
  // 100. Clamping holds the end values for offsets outside the pages.
  return offset.interpolate({ inputRange: [0, width], outputRange, extrapolate: 'clamp' });
}

interface SegmentedControlProps extends FollowsPager {
  values: CouponTab[];
  selectedIndex?: number;
  onTabPress: (index: number) => void;
}

function SegmentedControl({ values, selectedIndex = 0, onTabPress, xAnimatedValue }: SegmentedControlProps) {
  const { tabsContainerStyle, tabStyle, activeTabStyle, firstTabStyle, lastTabStyle, gap } = getTabStyles();
  // Zero until the first layout, so the indicator has no width before then. The tabs all write to
  // this one state, which works because flex: 1 makes them equally wide.
  const [tabWidth, setTabWidth] = useState(0);
  const lastIndex = values.length - 1;
  // The indicator's own left margin is added to this value. In the segmented style with tabs 170
  // wide, it starts at 0 + 2 = 2 and ends at 170 + 3 * 2 + 4 = 180. That is where the second tab
  // begins: 2 + 170 + 4 + 4. In the underlined style the gap is 0 and it moves by the tab width
  // alone.
  const left = useBetweenPages(xAnimatedValue, [0, tabWidth + 3 * gap * lastIndex]);
  return (
    <View style={[styles.row, tabsContainerStyle]}>
      <Animated.View
        style={[
          styles.indicator,
          tabStyle,
          activeTabStyle,
          selectedIndex === 0 && firstTabStyle,
          selectedIndex === lastIndex && lastTabStyle,
          { width: tabWidth, left },
        ]}
      />
      {values.map((tab, index) => (
        <Tab
          // biome-ignore lint/suspicious/noArrayIndexKey: the title changes with the count, and the tab must keep the screen reader's focus
          key={index}
          tab={tab}
          index={index}
          isSelected={index === selectedIndex}
          testID={`tabcontrol-tab-${index}`}
          onPress={() => onTabPress(index)}
          onLayoutChange={setTabWidth}
          xAnimatedValue={xAnimatedValue}
        />
      ))}
    </View>
  );
}

interface TabProps extends FollowsPager {
  tab: CouponTab;
  index: number;
  isSelected: boolean;
  testID: string;
  onPress: () => void;
  onLayoutChange: (width: number) => void;
}

function Tab({ tab, index, isSelected, testID, onPress, onLayoutChange, xAnimatedValue }: TabProps) {
  const { tabStyle, firstTabStyle, lastTabStyle, tabTextStyle, activeTextColor, inactiveTextColor } = getTabStyles();
  // The first tab is active at offset 0 and the second one page further, so the second takes the
  // pair in reverse. An index other than 0 is treated as the second page.
  const colors = index === 0 ? [activeTextColor, inactiveTextColor] : [inactiveTextColor, activeTextColor];
  const color = useBetweenPages(xAnimatedValue, colors);
  // When room is short, the side padding of the text shrinks to 2. The paddings for left and right
  // win over the general one, so top and bottom stay as they are.
  const isNarrow = useLacksRoomFor('paddedTabs');
  // React Native takes a multiplier of 1 or more as the upper limit for text size, so smaller
  // scales are raised: 0.85 becomes 1, while 1.3 stays 1.3.
  const largestScale = Math.max(1, useFontScale());
  return (
    <Pressable
      {...tab.accessibility}
      accessible
      accessibilityRole="tab"
      aria-selected={isSelected}
      testID={testID}
      onPress={onPress}
      onLayout={({ nativeEvent }) => onLayoutChange(nativeEvent.layout.width)}
      style={[styles.tab, tabStyle, index === 0 ? firstTabStyle : lastTabStyle]}
    >
      <Animated.Text
        maxFontSizeMultiplier={largestScale}
        style={[tabTextStyle, isNarrow && styles.narrowText, { color }]}
      >
        {tab.title}
      </Animated.Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  indicator: { position: 'absolute' },
  tab: { justifyContent: 'center' },
  narrowText: { paddingLeft: 2, paddingRight: 2 },
});
