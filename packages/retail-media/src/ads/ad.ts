import type { MixedInTile, TilesRequest } from '@qv/integration';
import { TILE_TYPE_RETAIL_MEDIA } from '../tile/tile-type';

export type AdQuery = Pick<TilesRequest, 'query' | 'allCategoriesId'>;

interface SentAd {
  /** Without it the ad shows, but the service hears nothing of it. */
  id?: string;
  gtin?: string;
  /** The service's rank. It is only reported: the position configuration places an ad. */
  position?: number;
  wob?: unknown;
}

export interface RetailMediaAd extends Omit<SentAd, 'gtin' | 'wob'>, MixedInTile {
  gtin: number;
  wob?: number;
}

export function normalize(query?: string) {
  const text = query?.trim().toLowerCase() ?? '';
  try {
    return decodeURIComponent(text);
  } catch {
    // What a customer types needn't be an escape: "100% Baumwolle".
    return text;
  }
}

// Articles are looked up in batches: one number that is none would spoil the request for other tiles.
const readWob = (wob: unknown) => (/^\d{1,15}$/.test(String(wob)) ? Number(wob) : undefined);

function toAd(ad: SentAd, { query, allCategoriesId }: AdQuery): RetailMediaAd {
  const metadata = {
    type: TILE_TYPE_RETAIL_MEDIA,
    adID: ad.id,
    id: ad.id ?? '',
    query,
    'allCategories.id': allCategoriesId?.toString(),
  };
  const { wob, ...fields } = ad;
  return {
    ...fields,
    ...(wob !== undefined && { wob: readWob(wob) }),
    gtin: Number.parseInt(String(ad.gtin), 10),
    metadata,
    trackingProduct: { metadata },
  };
}

const isAd = (ad: unknown): ad is SentAd => typeof ad === 'object' && ad !== null;

/** Nothing for what is no list of ads. */
export const readAds = (ads: unknown, asked: AdQuery) =>
  Array.isArray(ads) && ads.every(isAd) ? ads.map(ad => toAd(ad, asked)) : undefined;
