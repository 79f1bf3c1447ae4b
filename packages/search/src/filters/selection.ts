import { deepEqual } from '@qv/core';
import type { QueryParams, QueryValue } from '../query/query-data';
import { type Facet, type FacetValue, RANGE_FROM, RANGE_TO, type RangeFacet } from './facet';

interface Selection {
  queryData?: QueryParams;
  facets?: readonly Facet[];
}

const DEFAULT_SORTS = ['relevance', 'editorial_relevance'];

/** Keys come from links and from the service: "constructor" must not find what every record inherits. */
export const readValue = (queryData: QueryParams | undefined, key: string): QueryValue | undefined =>
  queryData && Object.hasOwn(queryData, key) ? queryData[key] : undefined;

export const getSelectedValues = ({ queryData, key }: { queryData?: QueryParams; key: string }): string[] =>
  [readValue(queryData, key)].flat().filter(Boolean).map(String);

/** In the order of the query, without the names that the facet no longer lists. */
export function getSelectedFacetValues({ queryData, facet }: { queryData?: QueryParams; facet?: Facet }): FacetValue[] {
  if (!facet) return [];
  return getSelectedValues({ queryData, key: facet.key }).flatMap(
    name => facet.values.find(value => value.name === name) ?? [],
  );
}

export function getSelectedFacetValuesByKey({ queryData, facets, key }: Selection & { key: string }) {
  if (!queryData || !facets) return [];
  const facet = facets.find(candidate => candidate.key === key);
  return facet ? getSelectedFacetValues({ queryData, facet }) : null;
}

export const isRangeFacetKey = (key: string, facet: Facet) =>
  Boolean(facet.range) && key.startsWith(facet.key) && (key.endsWith(`.${RANGE_FROM}`) || key.endsWith(`.${RANGE_TO}`));

export const getSelectedFacetsKeys = ({ queryData = {}, facets = [] }: Selection) =>
  Object.keys(queryData).filter(key => facets.some(facet => facet.key === key));

export const getSelectedRangeFacetsKeys = ({ queryData = {}, facets = [] }: Selection) =>
  Object.keys(queryData).filter(key => facets.some(facet => isRangeFacetKey(key, facet)));

export const getAllSelectedFacetsKeys = (selection: Selection) => [
  ...getSelectedRangeFacetsKeys(selection),
  ...getSelectedFacetsKeys(selection),
];

/** The price filter writes numbers, a link writes texts or lists of texts. */
function readBound(value: QueryValue | undefined) {
  const text = Array.isArray(value) ? value[0] : value;
  const bound = typeof text === 'string' ? Number.parseFloat(text) : value;
  return typeof bound === 'number' && Number.isFinite(bound) ? bound : undefined;
}

/** Rounded outward to whole numbers; the facet's own ends stand in for missing bounds. */
export function getSelectedRangeValues({
  queryData,
  facet: { key, range },
}: {
  queryData?: QueryParams;
  facet: RangeFacet;
}): [from: number, to: number] {
  return [
    Math.floor(readBound(readValue(queryData, `${key}.${RANGE_FROM}`)) ?? range.minValue),
    Math.ceil(readBound(readValue(queryData, `${key}.${RANGE_TO}`)) ?? range.maxValue),
  ];
}

export const getQueryConfigCombined = (selection: Selection) =>
  getSelectedFacetsKeys(selection).map(key => ({ filterName: key, filterValues: readValue(selection.queryData, key) }));

export function getQueryConfigCombinedAndValuesHash(selection: Selection) {
  const activeFacets = getQueryConfigCombined(selection);
  return { activeFacets, activeFacetsValuesHash: activeFacets.flatMap(({ filterValues }) => filterValues).join(',') };
}

/** Whether the query has a sort of the customer's, or a key that the grid didn't begin with. */
export function getIfActiveFacets(initialQueryData?: QueryParams, queryData?: QueryParams) {
  if (!initialQueryData || !queryData) return false;
  const [sort] = getSelectedValues({ queryData, key: 'sort' });
  if (sort && !DEFAULT_SORTS.includes(sort)) return true;
  return Object.entries(queryData).some(
    ([key, value]) =>
      value !== undefined && key !== 'currentPage' && key !== 'sort' && !Object.hasOwn(initialQueryData, key),
  );
}

/** Another page or order finds the same products. */
export const findsSameProducts = (one: QueryParams, other: QueryParams) =>
  Object.keys({ ...one, ...other }).every(
    key => key === 'currentPage' || key === 'sort' || deepEqual(readValue(one, key), readValue(other, key)),
  );
