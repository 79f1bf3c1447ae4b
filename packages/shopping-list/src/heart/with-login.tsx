/*
 * Lets a heart work on a screen outside this feature, by loading the managed lists and providing
 * the context that the button reads.
 */
import { AddToShoppingListContext } from '@qv/integration';
import { useManagedLists } from '../store/managed-lists-store';
import { ShoppingListButton, type ShoppingListButtonProps } from './shopping-list-button';

/**
 * One object for every render, as a new one each time would make the context's readers render
 * again.
 */
const shown = { hideShoppingListCTA: false };

/** A heart on another feature's screen. */
export function WithLogin(button: ShoppingListButtonProps) {
  useManagedLists();
  return (
    <AddToShoppingListContext value={shown}>
      <ShoppingListButton {...button} />
    </AddToShoppingListContext>
  );
}
