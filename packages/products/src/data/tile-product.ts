import type { EnergyEfficiency } from '../energy-label/energy-efficiency';
import type { ServiceProductPrice, TilePriceModel } from '../prices/price-models';

export interface ProductRating {
  ratingValue: number;
  ratingCount: number;
}

export interface Eyecatcher {
  src: string;
  alt?: string;
  /** A larger picture, for the badges that can be looked at closely. */
  zoomSrc?: string;
}

export interface ProductTitle {
  /** The brand. */
  preheadline?: string;
  tileHeadline?: string;
  subheadline?: string;
}

export interface ColorVariant {
  wob: number;
  gtin: number;
  /** "#" and 3 or 6 digits. */
  hex: string;
  tooltip?: string;
  /** The variant's page in the web shop. */
  href?: string;
  isSelected: boolean;
}

export interface TileVariants {
  showMore: { text: string; tooltip?: string };
  tileColors?: ColorVariant[];
}

export interface InfoHint {
  text: string;
  icons?: { src: string; alt: string }[];
}

/** The product that a tile shows, as the product data service sends it for an article number. */
export interface TileProduct {
  wob: number;
  gtin: number;
  title: ProductTitle;
  rating?: ProductRating;
  variants?: TileVariants;
  eyecatchers?: Eyecatcher[];
  images?: { tileSrc: string; alt?: string }[];
  /** The product's path in the web shop. */
  self?: string;
  infoHint?: InfoHint;
  price?: ServiceProductPrice;
  trackingData?: { brand?: string; categories?: string[] };
  energyEfficiency?: EnergyEfficiency;
  electricalDeviceHint?: { identifier: string; title: string };
}

/** A product with a price to show: all that a tile needs. */
export interface ProductTile {
  product: TileProduct;
  price: TilePriceModel;
}

/** A product that somebody bought once: the shop may have left it out of its range since, and then knows little of it. */
export interface PurchaseHistoryTileData {
  product?: TileProduct;
  partialProduct?: { title: ProductTitle };
  price?: TilePriceModel;
}
