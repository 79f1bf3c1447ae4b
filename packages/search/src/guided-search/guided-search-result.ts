import type { ComposingModuleConfig } from '@qv/integration';

/** An editorial shortcut to a page of the app. */
export interface GuidedSearchLink {
  title: string;
  appLink: string;
  webLink?: string;
  /** What a press opens. */
  link: string;
}

export interface GuidedSearchBanner extends GuidedSearchLink {
  cta?: string;
  imageUrlTemplate?: string;
  /** The grid adds the words that were searched for. */
  query?: string;
}

/** What the service offers for a partly typed query; empty when it offers nothing. */
export interface GuidedSearchResult {
  suggestions?: readonly { value: string }[];
  links?: readonly GuidedSearchLink[];
  /** The banners, for the grid to draw above its results. */
  modules?: readonly ComposingModuleConfig[];
  suggestionsQueryID?: string;
}
