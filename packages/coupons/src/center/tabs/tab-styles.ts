/*
 * Holds two looks for the tab strip and picks one by platform: segmented on iOS, underlined
 * elsewhere. The tab control puts the same tab styles on the tabs and on the indicator, so margins
 * and gap together decide where the indicator comes to rest.
 */
import { Platform, type TextStyle, type ViewStyle } from 'react-native';
import { couponTheme } from '../../coupon/theme';

interface TabStyles {
  stripStyle: ViewStyle;
  tabsContainerStyle?: ViewStyle;
  tabStyle: ViewStyle;
  tabTextStyle: TextStyle;
  /** The indicator. */
  activeTabStyle: ViewStyle;
  firstTabStyle?: ViewStyle;
  lastTabStyle?: ViewStyle;
  /**
   * The indicator travels three gaps further than a tab's width. In the segmented style 4 + 4 lies
   * between the tabs, less the 2 by which the indicator's left margin grows, which leaves 6 = 3 *
   * 2. Changed margins need a new gap.
   */
  gap: number;
  activeTextColor: string;
  inactiveTextColor: string;
}

const { palette, typography, dimension } = couponTheme;
const space = dimension.spacing.spacingNext.m.value;
const track = palette.ios.tab.background.hex;
const text: TextStyle = {
  fontFamily: typography.fontFamily.normal,
  fontSize: typography.fontSize.m.value,
  textAlign: 'center',
};

const segmented: TabStyles = {
  stripStyle: { padding: space },
  tabsContainerStyle: { backgroundColor: track, borderColor: track, borderRadius: 7, paddingVertical: 2 },
  tabStyle: { flex: 1, borderRadius: 7, marginLeft: 4, marginRight: 4 },
  tabTextStyle: { ...text, padding: 4 },
  activeTabStyle: { top: 2, bottom: 2, backgroundColor: palette.color2.hex },
  firstTabStyle: { marginLeft: 2 },
  lastTabStyle: { marginRight: 2 },
  gap: 2,
  activeTextColor: palette.color9.hex,
  inactiveTextColor: palette.color2.hex,
};

/**
 * Tabs have no margins here, so the gap is 0. Both text colours are equal, which leaves the line
 * below to mark the selected tab.
 */
const underlined: TabStyles = {
  stripStyle: { backgroundColor: palette.background.hex, elevation: 3, zIndex: 1 },
  tabStyle: { flex: 1 },
  tabTextStyle: { ...text, padding: space },
  activeTabStyle: { top: 0, bottom: 0, borderBottomWidth: 2, borderBottomColor: palette.color2.hex },
  gap: 0,
  activeTextColor: palette.color2.hex,
  inactiveTextColor: palette.color2.hex,
};

export const getTabStyles = () => (Platform.OS === 'ios' ? segmented : underlined);
