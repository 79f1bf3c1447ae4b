/*
 * Registers the orders as a module of the start page and draws what its fetcher delivers. The
 * page's reload goes back through the same registration.
 */
import { type ComposingModuleProps, registerComposingModule, reloadComposingModule } from '@qv/integration';
import { fetchStartPage, type StartPageOrders } from './fetch-start-page';
import { StartPage } from './start-page';

/**
 * Gives null for a guest even if orders are still in the data, and for missing or empty orders.
 */
export function OrderHistorySliderRenderer({
  customerContext,
  moduleData,
}: ComposingModuleProps<Partial<StartPageOrders>>) {
  const { orders, isCopy } = moduleData?.data ?? {};
  return customerContext?.isLoggedIn && orders?.length ? (
    <StartPage orders={orders} isCopy={isCopy} reload={reloadStartPageOrders} />
  ) : null;
}

/**
 * Registration and reload must use the same id, or a reload would not reach this module.
 */
const MODULE = 'QVAppOrderHistoryComponent';

export const reloadStartPageOrders = () => reloadComposingModule(MODULE);

export const initializeOrderHistoryModule = () =>
  registerComposingModule({
    id: MODULE,
    renderComponent: OrderHistorySliderRenderer,
    fetcher: (query, customerContext) => fetchStartPage(query, customerContext),
    patience: 2000,
  });
