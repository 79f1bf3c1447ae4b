import { type ComposingModuleConfig, createSlot } from '@qv/integration';
import type { ComponentType } from 'react';
import type { GuidedSearchResult } from '../guided-search/guided-search-result';

export interface SearchProviderProps {
  query?: string;
  /** The banners of the guided search. */
  modules?: readonly ComposingModuleConfig[];
  /** Asks the provider to load the banners itself. */
  reloadModules?: boolean;
  tags?: readonly string[];
  onNoResults: () => void;
}

/** One kind of results on the result screen. */
export interface SearchProvider {
  id: string;
  renderComponent: ComponentType<SearchProviderProps>;
}

let providers: readonly SearchProvider[] = [];

export function registerSearchProvider(provider: SearchProvider) {
  providers = [...providers, provider];
}
export const getSearchProviders = () => providers;
export function resetSearchProviders() {
  providers = [];
}

export const {
  register: registerLoadGuidedSearchData,
  get: getLoadGuidedSearchData,
  reset: resetLoadGuidedSearchData,
} = createSlot<(request: { query?: string }) => Promise<GuidedSearchResult>>();
