/*
 * Turns the name of a way to ask the service into its path, its headers and, for the static
 * search, an extra query parameter. registerStrategies fills a map that the whole module shares,
 * and findStrategy reads from it, so a look-up ahead of the registration throws. The headers are
 * built anew at each call, from the test groups that hold at that moment.
 */
import {
  type HeaderConfig,
  type QueryParams,
  STRATEGY_PRODUCT_SEARCH,
  STRATEGY_PRODUCT_SEARCH_STATIC,
  STRATEGY_PRODUCT_SORTS,
  STRATEGY_PRODUCT_SORTS_EDITORIAL,
} from '../query/query-data';
import { HEADER_KEY_SEARCH_TAGS, TAG_ABTEST_VARIANT_PREFIX, TAG_SEARCH_TYPE_SEARCH } from '../query/search-tags';
import { abTestIdKelt2579, getGroup, isB, RELEVANCE_TESTS, STATIC_SEARCH_TESTS } from './ab-tests';

const HEADER_KEY_SEARCH_TEST_GROUP = 'x-qv-product-search-test-group';
const HEADER_VALUE_SEARCH_TEST_GROUP_RELEVANCE_B = 'relevance_b';

/** One way to ask the service. */
export interface FetchStrategy {
  path: string;
  /** Only a personal answer corrects the query, suggests tags, and takes part in the service's own tests. */
  isPersonal: boolean;
  getHeaders: (headerConfig?: HeaderConfig) => Record<string, string>;
  spreadAbTestParameter?: () => QueryParams;
}

/**
 * A test without a group yields an empty array, which flatMap drops, so no tag ends in a missing
 * group. Test 'x1' in group 'b' gives the prefix followed by ':x1_B'.
 */
const getVariantTags = (testIds: readonly string[]) =>
  testIds.flatMap(testId => {
    const group = getGroup(testId);
    return group ? `${TAG_ABTEST_VARIANT_PREFIX}:${testId}_${group.toUpperCase()}` : [];
  });

const ProductSearchFetchStrategy: FetchStrategy = {
  path: 'search',
  isPersonal: true,
  getHeaders({ userToken, tags } = {}) {
    // The relevance tests are named as soon as the caller passes tags, even an empty list; the
    // other test doesn't depend on them.
    const variantTags = getVariantTags([abTestIdKelt2579, ...(tags ? RELEVANCE_TESTS : [])]);
    // One value for each relevance test in group b: two of them send 'relevance_b;relevance_b'.
    const rankings = tags?.includes(TAG_SEARCH_TYPE_SEARCH)
      ? RELEVANCE_TESTS.filter(isB).map(() => HEADER_VALUE_SEARCH_TEST_GROUP_RELEVANCE_B)
      : [];
    // Spreading a falsy value adds no key, so a missing token leaves the header out.
    return {
      ...(userToken && { user_token: userToken }),
      ...((tags || variantTags.length > 0) && {
        [HEADER_KEY_SEARCH_TAGS]: [...(tags ?? []), ...variantTags].join(';'),
      }),
      ...(rankings.length > 0 && { [HEADER_KEY_SEARCH_TEST_GROUP]: rankings.join(';') }),
    };
  },
};

export const ProductSearchStaticFetchStrategy: FetchStrategy = {
  path: 'search/static',
  isPersonal: false,
  getHeaders: ({ tags = [] } = {}) => ({
    [HEADER_KEY_SEARCH_TAGS]: [...tags, ...getVariantTags([abTestIdKelt2579])].join(';'),
  }),
  // A single static test in group b is enough, and several still give one testGroup.
  spreadAbTestParameter: () => (STATIC_SEARCH_TESTS.some(isB) ? { testGroup: 'b' } : {}),
};

const toSortsStrategy = (path: string): FetchStrategy => ({ path, isPersonal: false, getHeaders: () => ({}) });

const strategies = new Map<string, FetchStrategy>();

function registerStrategy({ name, strategy }: { name: string; strategy: FetchStrategy }) {
  // A name registered again replaces its former strategy, so a second run of registerStrategies
  // does no harm.
  strategies.set(name, strategy);
}

export function registerStrategies() {
  registerStrategy({ name: STRATEGY_PRODUCT_SEARCH, strategy: ProductSearchFetchStrategy });
  registerStrategy({ name: STRATEGY_PRODUCT_SEARCH_STATIC, strategy: ProductSearchStaticFetchStrategy });
  registerStrategy({ name: STRATEGY_PRODUCT_SORTS, strategy: toSortsStrategy('sorts') });
  registerStrategy({ name: STRATEGY_PRODUCT_SORTS_EDITORIAL, strategy: toSortsStrategy('sorts/editorial') });
}

export function findStrategy(name: string): FetchStrategy {
  const strategy = strategies.get(name);
  if (!strategy) throw new Error(`Could not find fetch strategy with name ${name}`);
  return strategy;
}
