import { PDFModule } from '@qv/core';
import { fetch } from '@qv/order-history';

/** What the purchase list knows of a receipt. */
export interface EBonSummary {
  id: string;
  date: string;
  /** The purchase was registered afterwards, not at the till. */
  followUpOrder: boolean;
  totalAmount: number;
  currency: string;
  secondaryCurrency?: string;
  totalAmountSecondaryCurrency?: number;
  /** What one euro is worth in the other of the two currencies. */
  exchangeRate?: number;
}

export interface StoreAddress {
  street: string;
  zip: string;
  city: string;
}

/** The receipt of a purchase in a store. */
export interface EBon extends EBonSummary {
  time: string;
  discount?: number;
  discountSecondaryCurrency?: number;
  totalPaybackPoints?: number;
  hasDownloadableReceipt: boolean;
  address?: StoreAddress;
  bonItems: { wob?: number | string }[];
}

const getAddress = (backendUrl: string, eBonId: string) =>
  `${backendUrl}/api/customer/ebons/${encodeURIComponent(eBonId)}`;

// Encoding leaves these as they are, and in a path they name the folder or its parent.
const namesNoReceipt = (eBonId: string) => /^\.{0,2}$/.test(eBonId);

/** Nothing where the answer is no record. Fails as `fetch` does, or for a record without a total. */
export async function fetchEBonById(backendUrl: string, eBonId: string): Promise<EBon | undefined> {
  if (namesNoReceipt(eBonId)) return undefined;
  const { data } = await fetch(getAddress(backendUrl, eBonId));
  if (typeof data !== 'object' || data === null || Array.isArray(data)) return undefined;
  if (!('totalAmount' in data && 'currency' in data)) throw new TypeError('The receipt has no total.');
  return data as EBon;
}

/** The host's viewer loads the document itself. */
export async function downloadEBon(backendUrl: string, { id, date, time }: EBon) {
  const fileName = `qv-eBon_${date}_${time.replaceAll(':', '-')}.pdf`.replace(/[/\\]/g, '-');
  await PDFModule.showPDF(`${getAddress(backendUrl, id)}/download`, fileName);
}
