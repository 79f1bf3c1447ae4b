/*
 * Sets the toolbar title from the query and draws the registered providers in the order of their
 * registration, all with the same props. A provider that finds nothing calls back, and the query
 * leaves the history.
 */
import { Screen, type ScreenProps, Toolbar, useLifecycle } from '@qv/core';
import { useCallback } from 'react';
import { deleteTermFromSearchHistoryStore } from '../history/history-store';
import { t } from '../texts/screen/translations';
import { getSearchProviders } from './registries';

const DEEP_LINK_PATTERN = /queryTerms=|filters=|sort=/;

/**
 * 'creme sort=new' contains 'sort=' and gets the general title; 'sortiment' has no equals sign and
 * appears in its own.
 */
const getTitle = (query: string) =>
  DEEP_LINK_PATTERN.test(query) ? t('search.deep-link.title') : t('search.title', { query });

export function SearchResultLauncher({
  query,
  modules,
  reloadModules,
  tags,
  categoryName,
}: ScreenProps<'ProductSearchResultLauncher'>) {
  useLifecycle(() => {
    if (query) Toolbar.setTitle(getTitle(query));
  }, [query, categoryName]);

  const onNoResults = useCallback(() => {
    // A link may write a barcode as a number.
    if (query) deleteTermFromSearchHistoryStore(String(query));
  }, [query]);

  return (
    <Screen>
      {getSearchProviders().map(({ id, renderComponent: Results }) => (
        <Results key={id} {...{ query, modules, reloadModules, tags, onNoResults }} />
      ))}
    </Screen>
  );
}
