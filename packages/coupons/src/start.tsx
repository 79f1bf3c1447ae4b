/*
 * Plugs the coupons into the app: it registers their addresses, texts, embeddings, start page
 * module and screens with the core and the integration layer, and then starts the coupon store.
 * Nothing is drawn here; what is registered are functions that create the views when the host asks
 * for them. The set-up runs through once, so a repeated call registers nothing twice. From then on
 * a login starts a load of the coupons, even if no coupon page is open.
 */
import { once, registerComponent, serviceAddresses, subscribeSession, UrlProvider } from '@qv/core';
import {
  registerComposingModule,
  registerDetailEmbedding,
  registerDetailPageCouponEyecatcherLoader,
  registerTileEmbedding,
  registerTileProvider,
} from '@qv/integration';
import { Platform, UIManager } from 'react-native';
import { getCodesOfContext } from './article-codes/matching';
import { CouponStoerer } from './badge/coupon-stoerer';
import { registerStoererOnPds } from './badge/on-product-page';
import { CouponCenterScreen } from './center/coupon-center-screen';
import { CouponDetailsScreen } from './details/coupon-details-screen';
import { couponTileProvider } from './grid/provider';
import { ErrorLogger } from './logging/error-logger';
import { CouponSliderView } from './product-page/coupon-slider-view';
import { initCouponHeaderOnProductsForCouponPage } from './products/register';
import { ScannedCouponScreen } from './scan/scanned-coupon-screen';
import { VevoVadEdCouponCenterScreen } from './scan-and-go/coupon-center-screen';
import { VevoVadEdCouponDetailScreen } from './scan-and-go/coupon-detail-screen';
import { COUPON_CENTER_URL_KEY, TRIGGER_URL_KEY } from './service/url-keys';
import { loadCouponsForStartPage } from './start-page/load-coupons';
import { StartPageSliderView } from './start-page/start-page-slider-view';
import { startCouponStore } from './store/coupon-store';
import { getCouponsNoRender } from './store/loading';
import { initializeCouponTexts } from './texts/translations';
import {
  initCouponModuleAbTests,
  VELM_7652_COUPONS_IN_KATEGORIEN,
  VELM_7869_ERKLAERFUNKTION,
} from './tracking/ab-tests';

/** Android animates a change of the layout only after it has been asked to. */
export function startCoupons() {
  // The optional call passes over a UIManager that lacks this method.
  if (Platform.OS === 'android') UIManager.setLayoutAnimationEnabledExperimental?.(true);
}

function lendToProducts() {
  registerDetailEmbedding({
    key: 'COUPON_SLIDER',
    order: -99,
    placement: 'coupon',
    // The slider and the badge below each have an ErrorLogger with a scope of their own, which
    // keeps the two places apart.
    getEmbedding: ({ wob }) => (
      <ErrorLogger scope="coupon-slider-pds">
        <CouponSliderView wob={wob} />
      </ErrorLogger>
    ),
  });
  registerDetailPageCouponEyecatcherLoader(({ wob, context }, scrollToCouponSlider) =>
    registerStoererOnPds({ wob, context, scrollToCouponSlider }),
  );
  registerTileEmbedding({
    key: 'COUPON_STOERER',
    order: 0,
    placement: 'coupon',
    // A tile may come without a context: the source is then undefined, and getCodesOfContext has
    // to accept the missing context too.
    getEmbedding: ({ wob, context }) => (
      <ErrorLogger scope="coupon-stoerer">
        <CouponStoerer wob={wob} possibleCouponCodes={getCodesOfContext(context)} source={context?.containerSource} />
      </ErrorLogger>
    ),
  });
}

/** The coupon center, coupon details, and coupons on the start page, on products and in grids. */
export const initCouponModule = once(() => {
  // Has to precede the first load, which builds its request from the address stored under
  // COUPON_CENTER_URL_KEY.
  UrlProvider.registerUrl(COUPON_CENTER_URL_KEY, serviceAddresses[COUPON_CENTER_URL_KEY]);
  UrlProvider.registerUrl(TRIGGER_URL_KEY, serviceAddresses[TRIGGER_URL_KEY]);
  initializeCouponTexts();

  registerTileProvider(couponTileProvider);
  lendToProducts();
  // Not awaited: the registrations below go on before the tests are ready.
  void initCouponModuleAbTests([VELM_7652_COUPONS_IN_KATEGORIEN, VELM_7869_ERKLAERFUNKTION]);
  registerComposingModule({
    id: 'CouponSlider',
    fetcher: (_, customer) => loadCouponsForStartPage(customer),
    // The view gets no props, so neither the fetcher's result nor the moduleData of the caller
    // reaches it from here.
    renderComponent: () => <StartPageSliderView />,
  });

  initCouponHeaderOnProductsForCouponPage();
  registerComponent('VevoVadEdCouponCenterScreen', ({ customerId }) => (
    <VevoVadEdCouponCenterScreen customerId={customerId} />
  ));
  registerComponent('VevoVadEdCouponDetailScreen', ({ couponId }) => (
    <VevoVadEdCouponDetailScreen couponId={couponId} />
  ));
  registerComponent('CouponCenterScreen', ({ features, activatedCoupons, customerId }) => (
    <CouponCenterScreen features={features} customerId={customerId} openOnActivatedCoupons={activatedCoupons} />
  ));
  // Exactly one of the two props is passed on. The id wins if both are given; without an id the
  // screen gets the couponCode, even if that is undefined.
  registerComponent('CouponDetailsScreen', ({ couponId, couponCode }) => (
    <CouponDetailsScreen {...(couponId ? { couponId } : { couponCode })} />
  ));
  registerComponent('ScannedCouponScreen', ({ scannerInput }) => <ScannedCouponScreen scannerInput={scannerInput} />);

  // The session tells of a login first, before the pages that load again for it.
  startCouponStore();
  subscribeSession(change => {
    // At a login the store counts the device as read, so this load goes on to the service. Pages
    // that call loadCoupons meanwhile share it instead of sending a second request.
    if (change === 'login') void getCouponsNoRender();
  });
});
