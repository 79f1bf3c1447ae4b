/** How the picture service shall deliver a picture. */
export interface ImageDerivative {
  /**
   * Has no default: without it the address names no width.
   */
  width?: number;
  /**
   * Left out, it is sent as the text 'ih', which is why text is allowed beside numbers.
   */
  height?: number | string;
  /**
   * Left out, this and the quality become 'auto'.
   */
  format?: string;
  quality?: number | string;
  /**
   * Left out, it becomes 'fit'.
   */
  crop?: string;
  dpr?: number | string;
  gravity?: string;
  /**
   * Written as x_750 for 750, after the gravity if that is given first.
   */
  xCoordinate?: number;
}

/**
 * Filled in with the defaults, this reads f_auto,q_auto,c_fit,h_60,w_60.
 */
export const PRODUCT_IMAGE_DERIVATIVE_XS: ImageDerivative = { width: 60, height: 60 };
export const PRODUCT_IMAGE_DERIVATIVE_S: ImageDerivative = { width: 260, height: 270 };
export const PRODUCT_IMAGE_DERIVATIVE_M: ImageDerivative = { width: 320, height: 320 };
export const PRODUCT_IMAGE_DERIVATIVE_L: ImageDerivative = { width: 500, height: 440 };
export const PRODUCT_IMAGE_DERIVATIVE_XL: ImageDerivative = { width: 1200, height: 1200 };
export const PRODUCT_IMAGE_THUMBNAIL_DERIVATIVE: ImageDerivative = { width: 116, height: 116 };
export const LABEL_IMAGE_DERIVATIVE: ImageDerivative = { width: 60, height: 80 };
/**
 * Without a height the address gets h_ih,w_75.
 */
export const SEAL_IMAGE_DERIVATIVE: ImageDerivative = { width: 75 };
export const SEAL_TOOLTIP_IMAGE_DERIVATIVE: ImageDerivative = { width: 140 };
export const BRAND_IMAGE_DERIVATIVE: ImageDerivative = { width: 180, height: 80 };
export const CATEGORIES_IMAGE_DERIVATIVE_S: ImageDerivative = { width: 500, height: 100 };
export const CATEGORIES_IMAGE_DERIVATIVE_M: ImageDerivative = { width: 1000, height: 200 };
