/*
 * Builds the two tabs with their titles, counts and screen reader texts. Both the numbers of the
 * tabs and the order of the array follow the pages in the pager.
 */
import type { AccessibilityProps } from 'react-native';
import type { Coupon } from '../../coupon/coupon';
import { t } from '../../texts/translations';

/**
 * useScrolling multiplies these numbers by the window width to find a page, so they must match the
 * order of the tabs and of the lists.
 */
export const NOT_ACTIVATED_TAB = 0;
export const ACTIVATED_TAB = 1;

export interface CouponTab {
  title: string;
  accessibility: Pick<AccessibilityProps, 'accessibilityLabel' | 'accessibilityActions' | 'onAccessibilityAction'>;
}

function toTab(name: 'not-activated' | 'activated', count: number, choose: () => void): CouponTab {
  // A count of 0 takes the plural text, just as 2 does.
  const number = count === 1 ? 'singular' : 'plural';
  return {
    title: `${t(`couponcenter.tabs.${name}`)} (${count})`,
    accessibility: {
      accessibilityLabel: t(`couponcenter.tabs.accessibility.${name}-coupon-count-${number}`, { count }),
      accessibilityActions: [{ name: 'activate', label: t(`couponcenter.tabs.accessibility.show-${name}-coupons`) }],
      // Only the accessibility action arrives here; an ordinary press goes through the tab
      // control.
      onAccessibilityAction({ nativeEvent }) {
        if (nativeEvent.actionName === 'activate') choose();
      },
    },
  };
}

export const getCouponTabs = (notActivated: Coupon[], onChange: (tab: number) => void, activated: Coupon[]) => [
  toTab('not-activated', notActivated.length, () => onChange(NOT_ACTIVATED_TAB)),
  toTab('activated', activated.length, () => onChange(ACTIVATED_TAB)),
];
