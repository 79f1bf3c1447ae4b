import { Platform } from 'react-native';
import { ComposeNavigationModule, Navigation } from '../host/offered-modules';
import type { ScreenKey, ScreenPayloads, UnlistedScreenKey } from '../screens/screen-keys';
import { createRepeatCheck } from '../timing/repeat-check';

/** The title of the screen that opens, and the fields that it gets as properties. */
export class LauncherParams<Payload extends object = object> {
  readonly title: string;
  readonly payload?: Payload;

  // The screen decides the payload's type, not the argument: only so a misspelt field is found.
  constructor(title = '', payload?: NoInfer<Payload>) {
    this.title = title;
    this.payload = payload;
  }
}

type PayloadOf<Key> = Key extends ScreenKey ? ScreenPayloads[Key] : object;

const isRepeat = createRepeatCheck(300);

function navigateTo<Key extends ScreenKey | UnlistedScreenKey>(
  screenKey: Key,
  { title = '', payload }: Partial<LauncherParams<PayloadOf<Key>>> = {},
) {
  const launchText = payload && JSON.stringify(payload);
  if (!isRepeat(JSON.stringify([screenKey, title, launchText]))) Navigation.start(screenKey, title, launchText);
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
  navigateToScanGoCouponDetails(couponId: number) {
    if (Platform.OS === 'android') {
      ComposeNavigationModule.navigate('VevoVadEdCouponDetailScreen', JSON.stringify({ couponId }));
    } else {
      Navigation.navigateToScanGoCouponDetails(couponId);
    }
  },
  showStoreMode: () => Navigation.showStoreMode(),
};
