export interface Correction {
  /** Keys of texts for banners. */
  hints: readonly string[];
  /** Keys of texts for lines. */
  messages: readonly string[];
  /** The words that were searched for, and those that were dropped behind them. */
  words: { query: string; removed: string };
}

const isHint = (key: string) => key.startsWith('user.hint');

/** What the service says of the query; where it only marks dropped words, we say it. */
export function readCorrection(userData: readonly string[] = [], modifiedQuery = ''): Correction {
  if (userData.length > 0 || !modifiedQuery)
    return {
      hints: userData.filter(isHint),
      messages: userData.filter(key => !isHint(key)),
      words: { query: '', removed: '' },
    };
  const [query = '', removed = ''] = modifiedQuery.split(/<\/*em>/);
  return { hints: ['user.hint.no-results'], messages: ['user.message.removed.word'], words: { query, removed } };
}
