import type { Host } from './host';

interface WebPage {
  /** How the page's address begins. */
  address: string;
  button: string;
  /** What a customer comes to do there. The page closes when it is done. */
  job: (host: Host, address: URL) => unknown;
}

/** The shop's web pages that do something; `host.post` and `host.use` reach the sample services. */
const webPages: WebPage[] = [
  {
    address: 'https://www.qv.example/checkout',
    button: 'Zahlungspflichtig bestellen',
    job: (host, { search }) => host.post(`/checkout/order${search.replace('cart=', 'cartId=')}`),
  },
  {
    address: 'https://loyalty.qv.example/redirect',
    button: 'Verknüpfung bestätigen',
    job: (host, { searchParams }) => host.account.bindCard(searchParams.get('cardNumber') ?? undefined),
  },
  {
    address: 'https://loyalty.qv.example',
    button: 'Karte bestellen und verknüpfen',
    job: host => host.account.bindCard(),
  },
  // The loyalty page of the customer's account, in any country.
  {
    address: 'https://account',
    button: 'Karte verknüpfen und zustimmen',
    job: host => host.account.setBindingState('consented'),
  },
  {
    address: 'https://www.qv.example/lumeno',
    button: 'Bei lumeno anmelden',
    job: host => host.changeCustomer({ hasLumeno: true }),
  },
];

export const findWebPage = (url: string) => webPages.find(({ address }) => url.startsWith(address));
