import { customers } from '../host/customers';
import { type Routes, refuse, type ServiceRequest } from './routes';
import { type Backend, perShopper } from './services';

/** Where a customer can stand with the loyalty card. */
export const bindingStates = {
  consented: 'bound, with consent',
  bound: 'bound, without consent',
  unbound: 'not bound',
};
export type BindingState = keyof typeof bindingStates;

/** Each customer's binding in each country. Anna has bound her card, Béla hasn't. */
export const createBindings = () =>
  perShopper<{ state: BindingState }>(({ customerId }) => ({
    state: customerId === customers.anna.id ? 'consented' : 'unbound',
  }));

const getCard = (customerId?: string) => (customerId === customers.anna.id ? '3083422345678908' : '3083421234567891');

export function loyaltyCardService({ use }: Backend): Routes {
  const bindingOf = use(createBindings);

  function readBinding(request: ServiceRequest) {
    if (request.params.customerId !== request.customerId) return refuse(403);
    const { state } = bindingOf(request);
    if (state === 'unbound') return refuse(404);
    return {
      paybackCard: getCard(request.customerId),
      serviceAgreementVersion: 1,
      thirdPartyEweAgreedTo: state === 'consented',
      thirdPartyEweVersion: 1,
    };
  }

  return { 'GET /loyalty-card/cache/tenants/:tenantId/customers/:customerId/accountbinding': readBinding };
}
