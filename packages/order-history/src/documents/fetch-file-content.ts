import { PDFModule } from '@qv/core';
import { getServiceUrl, toOrderSegment } from '../service/address';
import { t } from '../texts/translations';

export type DocumentType = 'INVOICE' | 'FISCALRECEIPT' | 'RETURN';

/** The host fetches the document and shows it. Fails when the host does. */
export async function fetchFileContent(orderId: number | string, type: DocumentType) {
  const address = getServiceUrl(`/v4/order/${toOrderSegment(orderId)}/filecontent/${type}`);
  await PDFModule.showPDF(address, `${t(`order.download.${type}`)}-${orderId}`);
}
