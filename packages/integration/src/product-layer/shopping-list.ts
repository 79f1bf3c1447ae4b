import { createContext } from 'react';

/** Whether the products below show their heart. */
export const AddToShoppingListContext = createContext({ hideShoppingListCTA: false });
