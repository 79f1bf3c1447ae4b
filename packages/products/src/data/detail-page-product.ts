import type { EnergyEfficiency } from '../energy-label/energy-efficiency';
import type { ServiceProductPrice } from '../prices/price-models';
import type { Eyecatcher, ProductRating } from './tile-product';

export interface DescriptionLink {
  href: string;
  text?: string;
  linkText?: string;
  /** "INTERNAL" marks a link that the app follows itself. */
  type?: string;
}

/** Cell texts row by row; the first row is the head. */
export type TableRows = string[][];

export interface DescriptionBlock {
  heading?: string;
  bulletpoints?: string[];
  images?: { src: string }[];
  table?: TableRows;
  texts?: string[];
  links?: DescriptionLink[];
}

export interface DescriptionGroup {
  header: string;
  isExpanded?: boolean;
  contentBlock?: DescriptionBlock[];
}

export interface VariantOption {
  label: string;
  isSelected: boolean;
  gtin: number;
}

export interface ColorSelector {
  heading: string;
  options: (VariantOption & { hex: string })[];
}

export interface TextSelector {
  heading: string;
  options: VariantOption[];
  confectionSizeTable?: { table: TableRows; footer?: string };
}

export interface ProductImage {
  src: string;
  zoomSrc?: string;
  alt?: string;
}

export interface Seal {
  src: string;
  title: string;
  description?: string;
  subtitles?: string[];
}

export interface KeyFeature {
  title: string;
  description: string;
}

export interface ProductNotification {
  title: string;
  text: string;
}

/** Everything about one product, as the product data service sends it for the detail page. */
export interface DetailPageProduct {
  gtin: number;
  wob: number;
  title?: {
    brand?: string;
    /** May hold a no-break space written out as "\u00a0". */
    headline: string;
    subheadline?: string;
    /** Address of the brand's logo, with a place for the picture's size. */
    brandImage?: string;
  };
  breadcrumbs?: string[];
  rating?: ProductRating;
  images?: ProductImage[];
  videos?: { iframeSrc: string }[];
  /** The product's path in the web shop. */
  self?: string;
  descriptionGroups?: DescriptionGroup[];
  variants?: { colors?: ColorSelector[]; texts?: TextSelector[] };
  eyecatchers?: Eyecatcher[];
  keyFeatures?: KeyFeature[];
  notification?: ProductNotification;
  seals?: Seal[];
  energyEfficiency?: EnergyEfficiency;
  price?: ServiceProductPrice;
}
