/*
 * Draws a row of tabs, as rounded segments on iOS and as underlined tabs elsewhere. It keeps no
 * selection itself: the parent passes the selected index, gets the pressed one back and has to
 * pass it in again for the look to change. Both style sheets offer the same names for a tab, so
 * one tab component serves either look.
 */
import { Pressable, theme, useFontScale, useLacksRoomFor } from '@qv/design-system';
import { Platform, StyleSheet, Text, View } from 'react-native';
import { createRippleConfig } from '../touchables/ripple';

const pressableColors = { default: '#E9E9E9', active: '#7F93BB' };

interface TabProps {
  label: string;
  onPress: () => void;
  isActive: boolean;
  /**
   * A lone tab is both first and last, and gets both outer margins.
   */
  isFirst: boolean;
  isLast: boolean;
  testID: string;
}

function Tab({ label, onPress, isActive, isFirst, isLast, testID }: TabProps) {
  // Later styles win in the tab's list, so the narrow style comes last to take away the side
  // padding of the underlined look.
  const look = Platform.OS === 'ios' ? segments : underlined;
  const isNarrow = useLacksRoomFor('paddedTabs');
  // The cap must be at least 1: a font scale of 0.85 gives 1, while 1.3 stays 1.3.
  const largestScale = Math.max(1, useFontScale());
  return (
    <Pressable
      testID={testID}
      accessibilityRole="button"
      accessibilityState={{ selected: isActive }}
      onPress={onPress}
      hitSlop={{ top: 8, bottom: 8 }}
      android_ripple={createRippleConfig(isActive ? pressableColors.active : pressableColors.default, false, true)}
      style={[
        look.tab,
        isActive && look.activeTab,
        isFirst && look.firstTab,
        isLast && look.lastTab,
        isNarrow && styles.narrowTab,
      ]}
    >
      <Text maxFontSizeMultiplier={largestScale} style={[look.tabText, isActive && look.activeTabText]}>
        {label}
      </Text>
    </Pressable>
  );
}

interface SegmentedControlProps {
  /**
   * Each label is also the tab's React key, so no two may be equal.
   */
  values: readonly string[];
  /**
   * An index outside the list leaves no tab selected.
   */
  selectedIndex?: number;
  /**
   * Also called when the pressed tab is the selected one already.
   */
  onTabPress: (index: number) => void;
}

export function SegmentedControl({ values, selectedIndex = 0, onTabPress }: SegmentedControlProps) {
  return (
    <View style={[styles.row, Platform.OS === 'ios' && segments.container]}>
      {values.map((label, index) => (
        <Tab
          key={label}
          label={label}
          testID={`tabcontrol-tab-${index}`}
          onPress={() => onTabPress(index)}
          isActive={index === selectedIndex}
          isFirst={index === 0}
          isLast={index === values.length - 1}
        />
      ))}
    </View>
  );
}

/**
 * Stands below the components that use it, which works because they run only after the module has
 * loaded.
 */
const {
  palette,
  typography,
  dimension: {
    spacing: { spacingNext },
  },
} = theme;
/**
 * Without `as const`, the alignment would widen to a plain string, which a text style doesn't
 * accept.
 */
const tabText = {
  fontFamily: typography.fontFamily.normal,
  fontSize: typography.fontSize.m.value,
  color: palette.color2.hex,
  textAlign: 'center',
} as const;

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, narrowTab: { paddingHorizontal: 0 } });

/**
 * Neighbouring tabs lie 4 + 4 = 8 apart, while the outer edges keep 2.
 */
const segments = StyleSheet.create({
  container: { backgroundColor: '#EDEDEF', borderColor: '#EDEDEF', borderRadius: 7, paddingVertical: 2 },
  tab: { flex: 1, justifyContent: 'center', borderRadius: 7, marginHorizontal: 4 },
  tabText: { ...tabText, padding: 4 },
  activeTab: { backgroundColor: palette.color2.hex },
  activeTabText: { color: palette.color9.hex },
  firstTab: { marginLeft: 2 },
  lastTab: { marginRight: 2 },
});

/**
 * The empty entries keep the names that the tab looks up in either sheet.
 */
const underlined = StyleSheet.create({
  tab: {
    flex: 1,
    justifyContent: 'center',
    paddingVertical: spacingNext.m.value,
    paddingHorizontal: 2 * spacingNext.m.value,
  },
  tabText,
  activeTab: { borderBottomWidth: 2, borderBottomColor: palette.color2.hex },
  activeTabText: {},
  firstTab: {},
  lastTab: {},
});
