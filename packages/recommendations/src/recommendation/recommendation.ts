export const RecoBusinessTypes = {
  ALTERNATIVE: 'alternative',
  SUPPLY_RECOMMENDATION: 'supplyreco',
  COMPOSITE_PURCHASE: 'composite-purchase',
  CONTENT_BASED_ALTERNATIVES: 'content-based-alternatives',
  PREDICTIVE_SHOPPING: 'predictive-recommendations',
} as const;

// The tracking reads these as they stand, German words included.
export const RECO_TRACKING_PAGE_TYPE_CART = 'Warenkorb';
export const RECO_TRACKING_PAGE_TYPE_MY_PRODUCTS = 'Meine Produkte';
export const RECO_TRACKING_PAGE_TYPE_STARTPAGE = 'Startseite';
export const RECO_TRACKING_PAGE_TYPE_PREDICTIVE_SHOPPING = 'predictive-shopping';
export const RECO_TRACKING_PAGE_TYPE_PREDICTIVE_SHOPPING_CONFIRMATION = 'predictive-shopping:confirmation';

export type RecoPageType =
  | typeof RECO_TRACKING_PAGE_TYPE_CART
  | typeof RECO_TRACKING_PAGE_TYPE_MY_PRODUCTS
  | typeof RECO_TRACKING_PAGE_TYPE_STARTPAGE
  | typeof RECO_TRACKING_PAGE_TYPE_PREDICTIVE_SHOPPING
  | typeof RECO_TRACKING_PAGE_TYPE_PREDICTIVE_SHOPPING_CONFIRMATION;

/** The services write an article number as a number or as a text. */
export type Wob = number | string;

/** What a list is for, and where it stands. The tracking keeps the order of the fields. */
export interface RecoContext {
  businessType: string;
  pageType: RecoPageType | 'productDetailPage' | 'complementary-products';
  /** The product that the list goes with. */
  wob?: Wob;
}

/** What is reported of whatever the customer does with a recommendation. */
export interface RecoData {
  recommendation: { wob: Wob; rank: number; technicalType?: string };
  context: RecoContext;
}

/** A recommendation as a service sends it. */
export interface RecommendedArticle {
  wob: Wob;
  type?: string;
  rank?: number;
  showInspireHighlighting?: boolean;
}

export interface RecommendationItem extends RecommendedArticle {
  recoData: RecoData;
}

/** A test that an answer took part in. */
export interface BackendAbTest {
  testId: string;
  group: string;
}

export function mapJsonToRecommendations(
  items: readonly RecommendedArticle[],
  context: RecoContext,
): RecommendationItem[] {
  const keepsRanks = context.pageType === 'complementary-products';
  return items.flatMap((item, index) => {
    // It would be counted, and leave an empty row or card.
    if (!item.wob) return [];
    const rank = (keepsRanks && item.rank) || index + 1;
    return { ...item, recoData: { recommendation: { wob: item.wob, rank, technicalType: item.type }, context } };
  });
}

export const keyExtractor = ({ wob }: Pick<RecommendedArticle, 'wob'>) => String(wob);
