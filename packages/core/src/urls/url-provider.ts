import { hostModules } from '../host/modules';

export interface UrlMapping {
  prodUrl?: string;
  nonProdUrl?: string;
}

const mappings = new Map<string, UrlMapping>();
let environment: string | undefined;

/** The base addresses of the chain's services. Features register theirs at start and read them when they build a request. */
export const UrlProvider = {
  /** The last registration of a key wins: some addresses hold the country and are registered anew when it changes. */
  registerUrl(key: string, mapping: UrlMapping) {
    mappings.set(key, mapping);
  },

  readUrl(key: string): string {
    environment ||= hostModules.Environment?.current || undefined;
    const mapping = mappings.get(key);
    if (!mapping) throw new Error(`Url for key ${key} not registered.`);
    return (environment === 'prod' ? mapping.prodUrl : mapping.nonProdUrl) as string;
  },
};
