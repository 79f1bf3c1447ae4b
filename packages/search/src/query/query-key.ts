import { createContext, useContext } from 'react';

/** Names the store of the grid or slider that a component stands in. */
export const QueryKeyContext = createContext('');
export const useQueryKey = () => useContext(QueryKeyContext);

export const convertToSeparatedString = (text = '') => text.replaceAll(' ', '-');

/** A text counts as the record of its characters. */
export const createQueryKeyStringHelper = (fields: object | string = {}) =>
  Object.entries(fields)
    .map(([key, value]) => `${key}-${value}`)
    .join('-');

/** Tile providers read the key field by field, so the screen's tag has to stay one field. */
export const getGridQueryKey = (screenTag: string, query?: string, queryParams?: object) =>
  [convertToSeparatedString(query) || 'noquery', screenTag.replaceAll('-', ''), createQueryKeyStringHelper(queryParams)]
    .filter(Boolean)
    .join('-');

export const getSliderQueryKey = (filters?: string, queryTerms?: string) =>
  convertToSeparatedString(filters) + createQueryKeyStringHelper(queryTerms);
