import type { PDFModuleType } from '../host/contract';
import { PDFModule as host } from '../host/offered-modules';
import { createRepeatCheck } from '../timing/repeat-check';

const isRepeat = createRepeatCheck(1000);
let opening: Promise<void> | undefined;

/** The host's own view of a document. It shows only when it has loaded: a second press waits for the first one's document. */
export const PDFModule: PDFModuleType = {
  async showPDF(url, fileName) {
    if (!isRepeat(url)) opening = host.showPDF(url, fileName);
    await opening;
  },
};
export const getPDFModuleAPI = () => PDFModule;
