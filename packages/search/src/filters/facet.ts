export const FACET_CODE_PRICE = 'price.value';
export const FACET_CODE_BRAND = 'brandName';
export const FACET_CODE_CATEGORIES = 'categoryNames';
export const FACET_CODE_COLOR = 'colorFacet';
export const FACET_CODE_POPULAR = 'popularFacet';

/** The text that the service gives the popular value of sustainable products. */
export const POPULAR_FACET_LABEL_SUSTAINABILITY = 'sustainability.popularFacetValue';

export const RANGE_FROM = 'from';
export const RANGE_TO = 'to';

export interface FacetValue {
  /** The label, and what is written into the query. A colour's is followed by "||" and the address of its swatch. */
  name: string;
  count: number;
}

export interface FacetRange {
  minValue: number;
  maxValue: number;
  unit?: string;
}

/** One group of filters. */
export interface Facet {
  /** The key of the query that holds the selection. */
  key: string;
  /** The title, in the customer's language. */
  translation: string;
  /** "and" when the values follow the selection. */
  operation?: string;
  /** "alpha" when selected values are ordered by name. */
  sort?: string;
  values: readonly FacetValue[];
  range?: FacetRange;
}

export type RangeFacet = Facet & { range: FacetRange };

export const hasRange = (facet: Facet): facet is RangeFacet => Boolean(facet.range);

export const offersChoice = (facet: Facet) => facet.values.length > 0 || hasRange(facet);
