import { type BindingState, createBindings } from '../backend/loyalty-card';
import type { Host } from './host';

/** Changes the binding of whoever is logged in: at the service, and in what the host tells the screens. */
export function setBindingState(host: Host, state: BindingState) {
  const { customer, locale } = host.surroundings;
  if (!customer) return;
  host.use(createBindings)({ customerId: customer.id, locale }).state = state;
  const paybackAccountId = customer.paybackAccountId ?? `3083400000${customer.id}`;
  host.changeCustomer({ paybackAccountId: state === 'unbound' ? undefined : paybackAccountId });
}
