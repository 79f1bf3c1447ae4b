/*
 * Draws the desk's controls for the account of whoever is logged in: the state of the loyalty card
 * and whether there are own products. Both are read from `host.account` at each drawing and
 * written back through it.
 */
import { type BindingState, bindingStates } from '../backend/loyalty-card';
import type { Host } from '../host/host';
import { Choice, Flag } from './fields';

/** "Meine Produkte" speaks of the loyalty card only while it is empty. */
export function Account({ host: { account, surroundings } }: { host: Host }) {
  // Logged out, there is no account to change.
  if (!surroundings.customer) return null;
  return (
    <>
      <Choice
        name="Loyalty card"
        value={account.getBindingState()}
        options={Object.entries(bindingStates)}
        onChange={state => account.setBindingState(state as BindingState)}
      />
      <Flag
        name='has products in "Meine Produkte"'
        value={account.hasOwnProducts()}
        onChange={account.setHasOwnProducts}
      />
    </>
  );
}
