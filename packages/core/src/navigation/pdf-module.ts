import type { PDFModuleType } from '../host/contract';
import { PDFModule as host } from '../host/offered-modules';
import { createRepeatCheck } from '../timing/repeat-check';

const isRepeat = createRepeatCheck(1000);

/** The host's own view of a document. It shows only when it has loaded, and until then a second press opens no other. */
export const PDFModule: PDFModuleType = {
  async showPDF(url, fileName) {
    if (!isRepeat(url)) await host.showPDF(url, fileName);
  },
};
export const getPDFModuleAPI = () => PDFModule;
