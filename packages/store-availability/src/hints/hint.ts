import type { CartItem } from '@qv/integration';

/** "EMPTY" stands for express pickup while no store is chosen. */
export type HintCode = 'OK' | 'WARN' | 'ERROR' | 'EMPTY';

/** One line or banner. It holds keys of texts, which the views translate when they draw. */
export interface AvailabilityHintModel {
  code?: HintCode;
  hintText: string;
  values?: Readonly<Record<string, string | number | undefined>>;
  /** Chooses the plural form in the lines of the cart. */
  countValue?: number;
  /** Chooses the plural form on the product page and on tiles. */
  count?: number;
  /** A second line: a key in the cart's banner of express delivery, a finished text everywhere else. */
  subText?: string;
  /** The finished text of a link behind the main text. */
  hintSuffixText?: string;
  /** An info button, with finished texts. */
  infoHint?: { contentID: string; title: string; iconLabelText: string };
  /** Whether the product or the cart can be had in this way. */
  isPurchasable?: boolean;
  /** What the map of stores is opened for. */
  items?: readonly CartItem[];
}

/** What counts for buying stays, but nothing is drawn: it is no longer known to be true. */
export const withoutWords = ({ isPurchasable }: AvailabilityHintModel): AvailabilityHintModel => ({
  hintText: '',
  isPurchasable,
});

/** No text has the name "UNKNOWN": the view then looks for a stand-in within the group. */
export const toKey = (group: string, name = 'UNKNOWN') => `${group}.codes.${name}`;
