/*
 * Gathers consent id, login state and country, puts them into the address of the ratings page, and
 * has the host open it.
 */
import { getGlobalConfig } from '../config/global-config';
import { RaZavoDuridid, Usercentrics } from '../host/offered-modules';
import { getLoginState } from '../login/login-state';
import { getCommonText } from '../texts/common';
import { TrackingApi } from '../tracking/tracking-api';
import { withQuery } from '../urls/query';
import { UrlProvider } from '../urls/url-provider';

async function open(wob: string | number) {
  const title = getCommonText('productRatingsWebViewTitle');
  // The page waits for this answer and the next; if this one fails, neither the opening nor the
  // tracking happens.
  const ucControllerId = await Usercentrics.controllerId();
  const appLogin = await getLoginState();
  const tenant = getGlobalConfig().localeCountry.toLowerCase();
  // Values are escaped: a wob of 1&appLogin=true becomes 1%26appLogin%3Dtrue and stays one
  // parameter.
  const address = withQuery(UrlProvider.readUrl('product-rating'), { wob, tenant, ucControllerId, appLogin });
  RaZavoDuridid.openUnauthenticated(address, title);
  TrackingApi.trackUserAction({ type: 'product_ratings', useForPersonalization: true });
}

/** The web page with what other customers say about a product. */
export const ProductRatings = { open };

export const getProductRatingsAPI = () => ProductRatings;
