/** Ratings on product pages and tiles, and "ReviewImageGallery". */
export function startReviews() {}
