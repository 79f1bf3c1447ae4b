import { type ComposingModuleProps, registerComposingModule, reloadComposingModule } from '@qv/integration';
import type { OrderInfo } from '../order/order';
import { fetchStartPage } from './fetch-start-page';
import { StartPage } from './start-page';

export function OrderHistorySliderRenderer({
  customerContext,
  moduleData,
}: ComposingModuleProps<{ orders?: OrderInfo[] }>) {
  const orders = moduleData?.data?.orders;
  return customerContext?.isLoggedIn && orders?.length ? <StartPage orders={orders} /> : null;
}

const MODULE = 'QVAppOrderHistoryComponent';

export const reloadStartPageOrders = () => reloadComposingModule(MODULE);

export const initializeOrderHistoryModule = () =>
  registerComposingModule({
    id: MODULE,
    renderComponent: OrderHistorySliderRenderer,
    fetcher: (query, customerContext) => fetchStartPage(query, customerContext),
    patience: 2000,
  });
