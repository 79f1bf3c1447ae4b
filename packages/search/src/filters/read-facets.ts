import type { Facet, FacetRange, FacetValue } from './facet';

/** As the service sends it. */
export interface FacetAnswer extends Partial<Omit<Facet, 'values' | 'range'>> {
  values?: readonly Partial<FacetValue>[];
  range?: Partial<FacetRange>;
}

/** The slider has a stop for every unit. No currency needs more, and a phone would hang on them. */
const WIDEST_RANGE = 500_000;

function toRange({ minValue, maxValue, unit }: Partial<FacetRange> = {}): FacetRange | undefined {
  const range = { minValue: Number(minValue), maxValue: Number(maxValue), unit };
  const width = range.maxValue - range.minValue;
  return width >= 0 && width <= WIDEST_RANGE ? range : undefined;
}

const toValue = ({ name, count = 0 }: Partial<FacetValue>) => (name ? { name: String(name), count } : []);

export const mapFacets = (facets: readonly FacetAnswer[] = []): Facet[] =>
  facets.flatMap(({ key, translation = '', values = [], range, ...facet }) =>
    key ? { ...facet, key, translation, values: values.flatMap(toValue), range: toRange(range) } : [],
  );
