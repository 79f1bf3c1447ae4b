/*
 * Draws five kinds of lent tile with a screen reader switched on and checks that each offers two
 * buttons, the product and a heart, with neither hidden inside an element that is announced as a
 * whole.
 */
import { registerComponent, unlistedScreen } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import {
  getAlternativesTile,
  getCartTile,
  getRecommendationTile,
  getShoppingListCheckableTile,
  getShoppingListTile,
  registerTileEmbedding,
} from '@qv/integration';
import { screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';
import { initCategoryList } from '../../start';

const kinds = {
  recommendation: getRecommendationTile,
  alternatives: getAlternativesTile,
  shoppingList: getShoppingListTile,
  checklist: getShoppingListCheckableTile,
  cart: getCartTile,
};
const heart = <Text accessibilityRole="button">Merken</Text>;
/**
 * These two are handed their heart as a prop; the others get theirs from the embedding registered
 * below.
 */
const lent: Record<string, object> = { checklist: { bottom: heart }, cart: { topRight: heart } };

beforeAll(() => {
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValue(true);
  initCategoryList();
  registerTileEmbedding({ key: 'heart', placement: 'topRight', getEmbedding: () => heart });
  registerComponent(unlistedScreen('Tile'), ({ kind }: { kind: keyof typeof kinds }) => {
    const Tile = kinds[kind]();
    return Tile && <Tile wob={649007} {...lent[kind]} />;
  });
});

/** A screen reader doesn't look into what it announces as a whole. */
function isInsideAnother({ parent }: ReturnType<typeof screen.getByRole>): boolean {
  // Climbs to the root, where parent is null. Only host elements count, those whose type is a
  // string, as a component may carry the accessible prop without putting it on the screen.
  return Boolean(parent && ((typeof parent.type === 'string' && parent.props.accessible) || isInsideAnother(parent)));
}

test.each(Object.keys(kinds))('a screen reader reaches the product and the controls of a tile: %s', async kind => {
  startHost().show('Tile', { kind });
  await screen.findByRole('button', { name: /Pflegeshampoo/ });
  // The screen reader's state arrives by a promise, so pictures may still have their role at
  // first.
  await waitFor(() => expect(screen.queryByRole('img')).toBeNull());
  expect(screen.getAllByRole('button').map(isInsideAnother)).toEqual([false, false]);
});
