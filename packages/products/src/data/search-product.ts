/*
 * Describes the product search's answer before it is mapped to a tile. Of the fields declared here
 * only `wob` and `gtin` are certain, so code that reads the others needs an answer for their
 * absence.
 */
import type { EnergyEfficiency } from '../energy-label/energy-efficiency';
import type { ServiceProductPrice } from '../prices/price-models';

export interface SearchVariantOption {
  selected?: boolean;
  variantOptionQualifiers?: { value?: string; name?: string }[];
  product?: { wob: number; gtin: number; name?: string; productLink?: { href?: string } };
}

interface SearchVariantType {
  moreVariantsText?: string;
  /**
   * Colours are drawn on the tile for "COLOR_TILE"; a type such as "TEXT" leaves only the link to
   * the variants.
   */
  displayStyle?: string;
  variantOptions?: SearchVariantOption[];
}

/** A product as the product search finds it. Its prices stand beside its other fields. */
export interface SearchProduct extends ServiceProductPrice {
  wob: number;
  gtin: number;
  ratingValue?: number;
  ratingCount?: number;
  variantTypes?: SearchVariantType[];
  eyecatchers?: { imageUrlTemplate?: string; altText?: string; viewType?: string }[];
  imageUrlTemplates?: string[];
  brandName?: string;
  name?: string;
  netQuantityContent?: number;
  contentUnit?: string;
  subheadlineFragments?: string[];
  /** The product's path in the web shop. */
  relativeProductUrl?: string;
  /**
   * Only tested for being there, never shown, so its type doesn't matter.
   */
  generalIndicationLabel?: unknown;
  hazardSymbols?: { imageUrlTemplate?: string; altText?: string; id?: string }[];
  categoryNames?: string[];
  /**
   * Each field may be missing or null by itself; the mapping passes on complete labels only.
   */
  energyEfficiency?: { [Field in keyof EnergyEfficiency]?: EnergyEfficiency[Field] | null };
  details?: { isReturnableElectricalDevice?: boolean };
}
