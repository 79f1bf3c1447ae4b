import { GridType, type PlacementRequest } from '@qv/integration';
import { abTestKelt_5871_6151, isTestGroupA } from '../ab-test';
import { getRetailMediaStoreApi } from '../ads/ad-stores';
import { getRetailMediaPositionStoreAPI } from './position-store';

/** A grid holds all the pages that it has loaded, so its view area begins at the top. */
export function calculateStartForViewArea(_currentPage: number, pageSize: number, _places: number) {
  if (pageSize === 0) console.error('PageSize must not be zero');
  return 0;
}

type Placement = Pick<PlacementRequest, 'tilesData' | 'queryKey'> & Partial<PlacementRequest>;

/** Puts a grid's ads at their positions, as far as its pages reach, in place of other features' tiles. No hook. */
export function useRetailMediaMixin({
  tilesData,
  queryKey,
  currentPage = 0,
  pageSize = 10,
  isAnyFilterSelected,
  gridType,
}: Placement) {
  const slots = [...tilesData];
  if (!gridType || gridType === GridType.BRAND) return slots;
  const ads = getRetailMediaStoreApi(queryKey)?.getState().retailMediaResponse?.data.products ?? [];
  const positions = getRetailMediaPositionStoreAPI()?.getState()[gridType] ?? [];
  const start = calculateStartForViewArea(currentPage, pageSize, slots.length);
  const end = pageSize * (currentPage + 1);
  if (isAnyFilterSelected || !isTestGroupA(abTestKelt_5871_6151)) return slots;

  ads.forEach((ad, index) => {
    const position = positions[index] ?? 0;
    if (position <= start || position > end) return;
    // Of two tiles of one product the grid keeps the upper: an empty cell must not cost the customer a result.
    const originalPosition = ad.wob ? position : Number.MAX_SAFE_INTEGER;
    slots[position - 1] = { ...ad, metadata: { ...ad.metadata, originalPosition } };
  });
  return slots;
}
