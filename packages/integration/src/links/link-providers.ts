import { Linking } from 'react-native';
import { byOrder } from '../by-order';

export interface LinkProvider {
  /** The source of a regular expression that may match anywhere in a link; no two providers have the same. */
  pattern: string;
  followLink: (link: string, match: RegExpMatchArray) => unknown;
  /** Lower comes first; providers without one come last. */
  order?: number;
}

let providers: LinkProvider[] = [];

export function registerLinkProvider(provider: LinkProvider) {
  if (providers.some(({ pattern }) => pattern === provider.pattern))
    throw new Error('Link Provider with same link pattern already registered!');
  providers = [...providers, provider];
}

export function deregisterLinkProvider({ pattern }: Pick<LinkProvider, 'pattern'>) {
  providers = providers.filter(provider => provider.pattern !== pattern);
}

export const getLinkProviders = (): LinkProvider[] => [...providers].sort(byOrder);

/** Follows a link of the app's own content; what no feature knows, such as a web page, is left to the phone. */
export function followQvLink(link: string) {
  for (const { pattern, followLink } of getLinkProviders()) {
    try {
      const match = link.match(new RegExp(pattern));
      if (!match) continue;
      followLink(link, match);
      return;
    } catch (error) {
      console.error(error, pattern, link);
    }
  }
  // An empty link is refused at once, every other one later.
  (async () => {
    await Linking.openURL(link);
  })().catch(() => {});
}
