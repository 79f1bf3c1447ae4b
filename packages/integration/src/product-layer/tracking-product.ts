import type { TileMetadata } from '../grid-tiles/tile-providers';

/** A product as tracking sees it; any field may be missing. */
export interface TrackingProduct {
  /** The GTIN. */
  productId?: string;
  /** The article number. */
  sku?: string;
  unitPrice?: number;
  brand?: string;
  name?: string;
  categories?: readonly string[];
  currency?: string;
  /** Where the product was seen. */
  metadata?: Partial<TileMetadata> & { source?: string; productSearchQuery?: string; productSearchPosition?: number };
}

/** What the product and search services say of a product, as far as tracking reads it. */
export interface TrackableProduct {
  gtin: number | string;
  wob: number | string;
  price?: number | string | null | { value?: number | string | null };
  brandName?: string;
  name?: string;
  categoryNames?: readonly string[];
}

export function createTrackingProduct({
  gtin,
  wob,
  price,
  brandName,
  name,
  categoryNames,
}: TrackableProduct): TrackingProduct {
  const unitPrice = typeof price === 'object' && price !== null ? price.value : price;
  return {
    productId: String(gtin),
    sku: String(wob),
    unitPrice: Number(unitPrice),
    brand: brandName,
    name,
    categories: categoryNames,
  };
}
