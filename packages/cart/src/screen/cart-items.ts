import type { CartItem } from '@qv/integration';
import type { ServerCart } from '../service/records';

/** The lines as other features know them. A line that was just added has no article number yet, and is left out. */
export const getCartItems = ({ entries = [] }: ServerCart): CartItem[] =>
  entries.flatMap(({ productInfo, quantity }) =>
    productInfo?.wob && quantity ? [{ wob: Number(productInfo.wob), quantity }] : [],
  );
