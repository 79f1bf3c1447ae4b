import { type BindingState, createBindings } from '../backend/loyalty-card';
import { createOwnProducts, getFirstPurchases } from '../backend/my-products';
import type { Backend } from '../backend/services';
import type { Surroundings } from './surroundings';

interface AccountOptions extends Backend {
  now: () => Surroundings;
  changed: () => void;
}

/** What the services hold of whoever is logged in. The desk can't ask with `use`: its frame has its own copy of every module. */
export function createAccount({ use, now, changed }: AccountOptions) {
  const shopper = () => ({ customerId: now().customer?.id, locale: now().locale });
  const getBindingState = () => use(createBindings).of(shopper()).state;
  return {
    getBindingState,
    getPaybackAccountId: () => (getBindingState() === 'unbound' ? undefined : `3083400000${shopper().customerId}`),
    setBindingState(state: BindingState) {
      use(createBindings).setState(shopper(), state);
      changed();
    },
    /** Without a number, the card that the sample service keeps ready for the customer. */
    bindCard(cardNumber?: string) {
      use(createBindings).bind(shopper(), cardNumber);
      changed();
    },
    hasOwnProducts: () => use(createOwnProducts)(shopper()).wobs.length > 0,
    setHasOwnProducts(hasAny: boolean) {
      // Those of home: abroad Béla has none to bring back.
      use(createOwnProducts)(shopper()).wobs = hasAny ? getFirstPurchases({ ...shopper(), locale: 'de-DE' }) : [];
      changed();
    },
  };
}
