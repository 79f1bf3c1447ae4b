import { getGlobalConfig } from '@qv/core';
import { GridType, type PlacementRequest, registerTileProvider, type TileViewProps } from '@qv/integration';
import { preFetchFeedbackBoxConfig } from './feedback-config';
import { type FeedbackTile, TileFeedbackBox } from './tile-feedback-box';

const type = 'feedback';
const productsBefore = 14;

let isOffered = false;

/** Nobody waits for the answer: it counts for the grids that are drawn after it, and a failure changes nothing. */
async function loadTilesData() {
  const config = await preFetchFeedbackBoxConfig();
  if (config) isOffered = Boolean(config.showFeedbackBanner);
}

function useMixin({ tilesData, queryKey, gridType, hasProducts }: PlacementRequest) {
  if (!isOffered || !hasProducts || getGlobalConfig().localeCountry !== 'DE') return tilesData;
  // The fourth field is the value of the grid's first parameter: its category or brand.
  const tile: FeedbackTile = {
    metadata: { type, id: type },
    trackingPayload: { query: queryKey.split('-')[3], gridType },
  };
  return [
    ...Array.from({ length: productsBefore }, (_, place) => tilesData[place]),
    tile,
    ...tilesData.slice(productsBefore),
  ];
}

/** Asks between the products of a category or brand what the customer thinks of the result. */
export const initializeTileFeedback = () =>
  registerTileProvider({
    type,
    gridTypes: [GridType.CATEGORY, GridType.BRAND],
    tileView: (tile: TileViewProps<FeedbackTile>) => <TileFeedbackBox {...tile} />,
    loadTilesData,
    useMixin,
    subscribe: () => () => {},
  });
