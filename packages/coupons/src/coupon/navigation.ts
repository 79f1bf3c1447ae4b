/*
 * Opens a coupon's details with a translated title and the id as launch parameter, and leads back
 * by the module that fits the platform.
 */
import { ComposeNavigationModule, LauncherParams, Navigator } from '@qv/core';
import { Platform } from 'react-native';
import { t } from '../texts/translations';

export const navigateToCouponDetailsById = (couponId: number) =>
  Navigator.navigateTo('CouponDetailsScreen', new LauncherParams(t('coupon-details.your-coupon'), { couponId }));

/** On Android, Rovi&Vi has a navigation of its own. */
export function navigateBackToVevoVadEdCouponCenter() {
  if (Platform.OS === 'android') ComposeNavigationModule.navigateBack();
  else Navigator.navigateBack();
}
