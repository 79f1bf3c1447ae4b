/*
 * Ties each kind of in-app link to the navigation that it starts. The list pairs a pattern with a
 * function, and that function gets the match, whose first entry is the whole hit and whose second
 * is the captured part.
 */
import { Navigator } from '@qv/core';
import { type LinkProvider, openContentPage } from '@qv/integration';

const CONTENT_LINK_PATTERN = 'qvLink://content/(.*)';
const COUPON_DETAIL_LINK_PATTERN = 'qvLink://coupondetail/(.*)';
const LIVE_SHOPPING_LINK_PATTERN = 'qvLink://liveshopping/show/(.*)';
/**
 * Captures nothing, as its function ignores the match; a link with a tail such as ?von=start still
 * fits.
 */
const SCAN_AND_GO_LINK_PATTERN = 'qvLink://scango';

type FollowLink = LinkProvider['followLink'];

const navigateToContentPage: FollowLink = (_, [, contentID]) => openContentPage(contentID);
const navigateToCouponDetailsByCode: FollowLink = (_, [, code = '']) => Navigator.navigateToCouponDetailsByCode(code);
export const navigateToLiveShopping: FollowLink = (_, [, showId = '']) => Navigator.navigateToLiveShopping(showId);
export const navigateToVevoVadEd = () => Navigator.navigateToVevoVadEd();

/** The first pattern found in a link wins, so their order counts. */
export const contentLinkProviders: readonly LinkProvider[] = [
  { pattern: CONTENT_LINK_PATTERN, followLink: navigateToContentPage },
  { pattern: COUPON_DETAIL_LINK_PATTERN, followLink: navigateToCouponDetailsByCode },
  { pattern: LIVE_SHOPPING_LINK_PATTERN, followLink: navigateToLiveShopping },
  { pattern: SCAN_AND_GO_LINK_PATTERN, followLink: navigateToVevoVadEd },
];
