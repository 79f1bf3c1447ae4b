import type { HostModules } from '@qv/core';
import type { Screens, Tab } from './screens';
import type { Surroundings } from './surroundings';

/** The deep links that the host knows itself; the app follows all others. */
const tabOfLink = new Map<string, Tab>([['qv://couponslist', 'CouponCenterScreen']]);

/** The app's screen is only the way into the family programme: members have a page of the host's. */
export const getLumenoScreen = ({ customer }: Surroundings) => (customer?.hasLumeno ? 'LumenoMember' : 'LumenoScreen');

export const getLoyaltyName = ({ locale }: Pick<Surroundings, 'locale'>) =>
  /-(DE|AT|PL)$/.test(locale) ? 'PAYBACK' : 'aurelle';

/** Where each of the host's ways leads. */
export const createNavigation = (
  { open, close, showTab }: Screens,
  followLink: (link: string) => void,
  now: () => Surroundings,
): HostModules['Navigation'] => ({
  start: (screenKey, title, payload) => open(screenKey, title, payload),
  navigateBack: close,
  navigateToDeepLink(link) {
    const tab = tabOfLink.get(link);
    if (tab) showTab(tab);
    else followLink(link.replace(/^qv:/, 'qvLink:'));
  },
  navigateToLiveShopping: showId => open('LiveShopping', 'Live-Shopping', JSON.stringify({ showId })),
  navigateToLumeno: () => open(getLumenoScreen(now()), 'lumeno'),
  navigateToPayback: () => open('PaybackScreen', getLoyaltyName(now())),
  navigateToQRCode: () => open('CustomerCard', 'Kundenkarte'),
  navigateToScanner: () => open('Scanner', 'Scanner'),
  navigateToVevoVadEd: () => open('VevoVadEdCouponCenterScreen', 'Scan & Go'),
  navigateToScanGoCouponDetails: couponId =>
    open('VevoVadEdCouponDetailScreen', 'Coupon', JSON.stringify({ couponId })),
  showStoreMode: () => open('StoreMode', 'Marktmodus'),
});
