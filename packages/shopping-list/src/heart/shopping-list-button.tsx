/*
 * Draws the heart that saves a product to the customer's list or takes it off again. The outer
 * component settles the cases in which nothing can be toggled: the heart is hidden, nobody is
 * logged in, or there is no usable list. Past those it mounts the inner one under a context that
 * carries the list id, which the toggle hook reads from there.
 */
import { mayHeal, startLogin, useAskAgain } from '@qv/core';
import type { ButtonProps } from '@qv/design-system';
import { AddToShoppingListContext, type TileEmbeddingProps } from '@qv/integration';
import { use, useEffect } from 'react';
import { ShoppingListContextProvider } from '../screen/contexts';
import { useButtonStatusStore } from '../store/button-status-store';
import { useManagedListsStore } from '../store/managed-lists-store';
import { useShiftWobLogger } from '../tracking/logging';
import { HeartButton } from './heart-button';
import { showSaveFailure, useToggleButton } from './use-toggle-button';

export interface ShoppingListButtonProps extends Pick<ButtonProps, 'size'> {
  product: TileEmbeddingProps;
}

function StatefulShoppingListButton({ product, size }: ShoppingListButtonProps) {
  const { wob } = product;
  const itemId = useButtonStatusStore(({ savedMap }) => savedMap.get(wob)?.itemId);
  const isUnknown = useButtonStatusStore(({ failures }) => mayHeal(failures.get(wob)));
  const { reload } = useButtonStatusStore.getState();
  const { toggle, isLoading } = useToggleButton(product);
  const logShortWob = useShiftWobLogger(wob);
  // An effect may return only a cleanup function, so `void` drops the promise of the reload.
  useEffect(() => void reload(wob), [wob, reload]);
  useAskAgain(isUnknown, () => reload(wob), `saved article ${wob}`);

  const press = () => {
    // The item id is the one of the last render, so a second press during a running toggle would
    // repeat the same save or removal.
    if (isLoading) return;
    void toggle(itemId);
    logShortWob();
  };
  return <HeartButton isFilled={itemId !== undefined} size={size} onPress={press} />;
}

export function ShoppingListButton({ product, size }: ShoppingListButtonProps) {
  const { hideShoppingListCTA } = use(AddToShoppingListContext);
  const isLoggedIn = useManagedListsStore(store => store.isLoggedIn);
  // An error outweighs lists that are still in the store, and an empty array gives undefined as
  // well. Both end in the heart that only reports a failure.
  const listId = useManagedListsStore(({ error, lists }) => (error ? undefined : lists[0]));

  if (hideShoppingListCTA) return null;
  if (!isLoggedIn) return <HeartButton size={size} onPress={startLogin} />;
  if (listId === undefined) return <HeartButton size={size} onPress={showSaveFailure} />;
  return (
    <ShoppingListContextProvider listId={listId}>
      <StatefulShoppingListButton product={product} size={size} />
    </ShoppingListContextProvider>
  );
}
