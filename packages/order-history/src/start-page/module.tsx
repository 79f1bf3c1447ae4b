import { type ComposingModuleProps, registerComposingModule } from '@qv/integration';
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

export const initializeOrderHistoryModule = () =>
  registerComposingModule({
    id: 'QVAppOrderHistoryComponent',
    renderComponent: OrderHistorySliderRenderer,
    fetcher: (query, customerContext) => fetchStartPage(query, customerContext),
  });
