import type { QueryParams } from '../../query/query-data';
import type { Facet, FacetValue } from '../facet';
import { getSelectedFacetValues } from '../selection';

const byCount = (a: FacetValue, b: FacetValue) => b.count - a.count;

// By code value: a language's collation differs from phone to phone.
function byName(a: FacetValue, b: FacetValue) {
  const [first, second] = [a.name.toLowerCase(), b.name.toLowerCase()];
  return Number(first > second) - Number(first < second);
}

const byFacetSortConfiguration = ({ sort }: Facet) => (sort === 'alpha' ? byName : byCount);

/** The selected values first, the others as the service sent them. */
export function sortFacet(facet: Facet, queryData: QueryParams): FacetValue[] {
  const selected = getSelectedFacetValues({ queryData, facet }).sort(byFacetSortConfiguration(facet));
  return [...new Set([...selected, ...facet.values])];
}

export const findValues = (values: readonly FacetValue[], searchText: string) =>
  values.filter(({ name }) => name.toLowerCase().includes(searchText.toLowerCase()));
