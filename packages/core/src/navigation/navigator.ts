import { Platform } from 'react-native';
import { ComposeNavigationModule, Navigation } from '../host/offered-modules';

/** The title of the screen that opens, and the fields that it gets as properties. */
export class LauncherParams {
  readonly title: string;
  readonly payload?: object;

  constructor(title = '', payload?: object) {
    this.title = title;
    this.payload = payload;
  }
}

function navigateTo(screenKey: string, { title = '', payload }: Partial<LauncherParams> = {}) {
  Navigation.start(screenKey, title, payload && JSON.stringify(payload));
}

export const Navigator = {
  navigateTo,
  navigateBack: () => Navigation.navigateBack(),
  navigateToCouponDetailsByCode: (couponCode: string) => navigateTo('CouponDetailsScreen', { payload: { couponCode } }),
  navigateToDeepLink: (link: string) => Navigation.navigateToDeepLink(link),
  navigateToLiveShopping: (showId: string) => Navigation.navigateToLiveShopping(showId),
  navigateToLumeno: () => Navigation.navigateToLumeno(),
  navigateToPayback: () => Navigation.navigateToPayback(),
  navigateToQRCode: () => Navigation.navigateToQRCode(),
  navigateToScanner: () => Navigation.navigateToScanner(),
  navigateToVevoVadEd: () => Navigation.navigateToVevoVadEd(),
  navigateToScanGoCouponDetails(couponId: string) {
    if (Platform.OS === 'android') {
      ComposeNavigationModule.navigate('VevoVadEdCouponDetailScreen', JSON.stringify({ couponId }));
    } else {
      Navigation.navigateToScanGoCouponDetails(couponId);
    }
  },
  showStoreMode: () => Navigation.showStoreMode(),
};
