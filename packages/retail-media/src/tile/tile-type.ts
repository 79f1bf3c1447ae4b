/**
 * The provider registers its tiles under this type, and seen tiles are filtered by it.
 */
export const TILE_TYPE_RETAIL_MEDIA = 'retailMedia';
