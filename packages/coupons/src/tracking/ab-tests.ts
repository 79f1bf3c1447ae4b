import { createAbTestTable } from '@qv/core';

/** Group "B" finds coupons in the grids of categories and brands too. */
export const VELM_7652_COUPONS_IN_KATEGORIEN = 'VELM-7652';
/** Group "B" has the coupons of the product page explained once. */
export const VELM_7869_ERKLAERFUNKTION = 'VELM-7869';

export const {
  load: initCouponModuleAbTests,
  getGroup,
  trackParticipationOnce,
} = createAbTestTable({ letterCase: 'upper' });
