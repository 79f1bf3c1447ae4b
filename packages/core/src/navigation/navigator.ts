/*
 * Sends the app to other screens through the host, and drops a call that repeats the last one too
 * soon. Nearly all ways lead through open, which builds a key from the way and its values and asks
 * the shared repeat check. Going back skips that check, and coupon details on Android take a
 * module and a key of their own.
 */
import { Platform } from 'react-native';
import type { NavigationModule } from '../host/contract';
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

/**
 * A listed screen accepts its own payload only, an unlisted one takes any object.
 */
type PayloadOf<Key> = Key extends ScreenKey ? ScreenPayloads[Key] : object;

/**
 * Shared by all ways: within 300 ms the same key is held back, while another target passes at
 * once.
 */
const isRepeat = createRepeatCheck(300);

/** A double press opens once. */
function open<Way extends Exclude<keyof NavigationModule, 'navigateBack'>>(
  way: Way,
  ...values: Parameters<NavigationModule[Way]>
) {
  // The compiler can't match the values to a way that is still generic; the signature above has
  // checked them for the caller.
  const go = Navigation[way] as (...values: unknown[]) => void;
  // CartScreen with the title Cart gives the key ["start","CartScreen","Cart",null]: JSON writes
  // the absent payload as null, though the host gets undefined.
  if (!isRepeat(JSON.stringify([way, ...values]))) go(...values);
}

const navigateTo = <Key extends ScreenKey | UnlistedScreenKey>(
  screenKey: Key,
  { title = '', payload }: Partial<LauncherParams<PayloadOf<Key>>> = {},
) => open('start', screenKey, title, payload && JSON.stringify(payload));

export const Navigator = {
  navigateTo,
  // Unchecked, so two quick calls both reach the host.
  navigateBack: () => Navigation.navigateBack(),
  navigateToCouponDetailsByCode: (couponCode: string) => navigateTo('CouponDetailsScreen', { payload: { couponCode } }),
  navigateToDeepLink: (link: string) => open('navigateToDeepLink', link),
  navigateToLiveShopping: (showId: string) => open('navigateToLiveShopping', showId),
  navigateToLumeno: () => open('navigateToLumeno'),
  navigateToPayback: () => open('navigateToPayback'),
  navigateToQRCode: () => open('navigateToQRCode'),
  navigateToScanner: () => open('navigateToScanner'),
  navigateToVevoVadEd: () => open('navigateToVevoVadEd'),
  navigateToScanGoCouponDetails(couponId: number) {
    if (Platform.OS !== 'android') return open('navigateToScanGoCouponDetails', couponId);
    const payload = JSON.stringify({ couponId });
    // The key is an object such as {"couponId":7}; those from open are arrays, so the two can't be
    // confused.
    if (!isRepeat(payload)) ComposeNavigationModule.navigate('VevoVadEdCouponDetailScreen', payload);
  },
  showStoreMode: () => open('showStoreMode'),
};
