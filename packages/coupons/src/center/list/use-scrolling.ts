import { useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  useWindowDimensions,
} from 'react-native';
import { ACTIVATED_TAB, NOT_ACTIVATED_TAB } from '../tabs/coupon-tabs';

export type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Keeps the pager and the selected tab in step. */
export function useScrolling(openOnActivatedCoupons: boolean) {
  const { width } = useWindowDimensions();
  const pager = useRef<ScrollView>(null);
  const [selectedTab, setSelectedTab] = useState(openOnActivatedCoupons ? ACTIVATED_TAB : NOT_ACTIVATED_TAB);
  const [firstOffset] = useState({ x: width * selectedTab, y: 0 });
  const [offset] = useState(() => new Animated.Value(firstOffset.x));

  function onPagerScroll({ nativeEvent: { contentOffset } }: ScrollEvent) {
    // Android rounds to pixels, and may come to rest a fraction short of the page.
    setSelectedTab(contentOffset.x > width - 1 ? ACTIVATED_TAB : NOT_ACTIVATED_TAB);
    offset.setValue(contentOffset.x);
  }

  const scrollToTab = (tab: number) => pager.current?.scrollTo({ x: width * tab, animated: true });

  return { pager, firstOffset, offset, selectedTab, setSelectedTab, onPagerScroll, scrollToTab };
}
