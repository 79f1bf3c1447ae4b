// For the component catalogue alone: whoever imports this file evaluates every drawing.
import * as brandMarks from './brand-marks';
import * as glyphs from './glyphs';
import * as paymentMarks from './payment-marks';
import * as servicePictograms from './service-pictograms';

export const icons = { ...glyphs, ...servicePictograms, ...brandMarks, ...paymentMarks };
export type IconName = keyof typeof icons;
