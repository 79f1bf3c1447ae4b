/*
 * Shows the state of the customer's loyalty card as a select. It is read from the bindings that
 * the host shares through `use`, for this customer and locale, and written through
 * `setBindingState`. Guests get nothing.
 */
import { type BindingState, bindingStates, createBindings } from '../backend/loyalty-card';
import type { Host } from '../host/host';
import { setBindingState } from '../host/loyalty-card';
import { Choice } from './fields';

export function LoyaltyCard({ host }: { host: Host }) {
  const { customer, locale } = host.surroundings;
  if (!customer) return null;
  return (
    <Choice
      name="Loyalty card"
      value={host.use(createBindings)({ customerId: customer.id, locale }).state}
      options={Object.entries(bindingStates)}
      onChange={state => setBindingState(host, state as BindingState)}
    />
  );
}
