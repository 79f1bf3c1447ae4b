import { registerComponent, startCore, unlistedScreen } from '@qv/core';
import { type SimulatedHost, startHost } from '@qv/host-simulator/testing';
import { GridType, getTileProvidersFor, type MixedInTile } from '@qv/integration';
import { act, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { initializeTileFeedback } from './tile-feedback';

const other: MixedInTile = { metadata: { type: 'ad', id: '1' } };
/**
 * Places 0 to 14, with other tiles at 2 and 14. The second lies exactly where the question goes
 * in, so it shows whether later tiles move back by one.
 */
const tilesData = Array.from({ length: 15 }, (_, place) => (place === 2 || place === 14 ? other : undefined));
const config = { headline: 'Findest Du, was Du suchst?', emojis: [{ id: 'happy' }], showFeedbackBanner: true };

function Grid({ hasProducts = true }) {
  const [provider] = getTileProvidersFor(GridType.CATEGORY);
  const FeedbackBox = provider?.tileView;
  const tiles = provider?.useMixin?.({
    tilesData,
    currentPage: 0,
    pageSize: 20,
    isAnyFilterSelected: false,
    hasProducts,
    gridType: GridType.CATEGORY,
    queryKey: '-1-allCategories.id-070000-sort',
  });
  // Places without a tile are undefined and draw nothing, so the texts show the index at which
  // each other tile ended up.
  return tiles?.map((tile, place) => {
    const key = place.toString();
    if (tile?.metadata.type === 'feedback' && FeedbackBox)
      return <FeedbackBox key={key} tileData={tile} dispatchTrackingProduct={() => {}} />;
    return tile && <Text key={key}>{`Anzeige ${place}`}</Text>;
  });
}

/**
 * Loading has to finish before the grid is shown: the answer is kept outside React's state, so a
 * grid that is already drawn would not be drawn again for it.
 */
async function openGrid(host: SimulatedHost, grid?: object) {
  await act(async () => {
    for (const provider of getTileProvidersFor(GridType.CATEGORY))
      await provider.loadTilesData({ queryKey: '', gridType: GridType.CATEGORY });
  });
  host.show('Grid', grid);
  await act(async () => {});
}

beforeAll(() => {
  startCore();
  initializeTileFeedback();
  registerComponent(unlistedScreen('Grid'), Grid);
});

test('in Germany the 15th place of a category with products asks for feedback, and answers tell of which category', async () => {
  const host = startHost({ routes: { 'GET /product/feedbackBox/tile/prod/de.json': config } });
  await openGrid(host);
  // The question takes index 14, the 15th place, and pushes the tile from there to 15; the one at
  // 2 stays.
  expect(screen.getAllByText(/Anzeige/).map(({ props }) => props.children)).toEqual(['Anzeige 2', 'Anzeige 15']);
  await userEvent.press(await screen.findByRole('button', { name: /Smiley/ }));
  // Split at the hyphens, the query key gives '', '1', 'allCategories.id', '070000' and 'sort';
  // the fourth is the category.
  expect(host.calls('EventTracker', 'trackUserAction')[0]?.[3]).toContain('"query":"070000","gridType":"category"');

  await openGrid(host, { hasProducts: false });
  expect(screen.queryByText(config.headline)).toBeNull();

  // The tile at index 14 keeps its place here, which shows that the list came back unchanged.
  host.setLocale('de-AT');
  await openGrid(host);
  expect(screen.getByText('Anzeige 14')).toBeOnTheScreen();
  expect(screen.queryByText(config.headline)).toBeNull();
});
