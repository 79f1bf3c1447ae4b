/** The tenths of the screen that the photos take: at first, and while the customer reads the review. */
export const PHOTO_SHARE = { usual: 7, whileReading: 5 };

/** The bar lies over the foot of the review. */
export const THUMBNAIL_BAR_HEIGHT = 72;
