import { AddToShoppingListContext } from '@qv/integration';
import { useEffect } from 'react';
import { useManagedListsStore } from '../store/managed-lists-store';
import { ShoppingListButton, type ShoppingListButtonProps } from './shopping-list-button';

const shown = { hideShoppingListCTA: false };

/** A heart on another feature's screen: the first one finds out whose list it serves. */
export function WithLogin(button: ShoppingListButtonProps) {
  useEffect(() => {
    void useManagedListsStore.getState().initializeOnce();
  }, []);
  return (
    <AddToShoppingListContext value={shown}>
      <ShoppingListButton {...button} />
    </AddToShoppingListContext>
  );
}
