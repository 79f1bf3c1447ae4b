/**
 * Holds the tables of A/B tests and consents from which the desk draws its choices. The keys are
 * the ids that the host works with, the texts are the labels a person reads. `initialAbTestGroups`
 * is derived from `abTests`, so a test's starting group is changed in its own entry.
 */
interface AbTest {
  /**
   * The desk shows it as the name of the choice, with the test's id as a note beside it.
   */
  about: string;
  /** What each group gets. */
  groups: Record<string, string>;
  /** The group in which the browser and the phone bundles start, so that the fullest shop shows. Tests start in none. */
  initial?: string;
}

/**
 * Shared by the five tests of search relevance and static searches, so a change of wording here
 * reaches all of them.
 */
const ranking = { a: 'as usual', b: 'the other ranking' };

/** The A/B tests that the desk offers. */
export const abTests: Record<string, AbTest> = {
  'KELT-2579': { about: 'Filter above results', groups: { a: 'in my store', b: 'delivery options' } },
  'KELT-4804': { about: 'Search relevance 1', groups: ranking },
  'KELT-5118': { about: 'Search relevance 2', groups: ranking },
  'KELT-5189': { about: 'Static searches 1', groups: ranking },
  'KELT-5190': { about: 'Static searches 2', groups: ranking },
  'KELT-5191': { about: 'Static searches 3', groups: ranking },
  'KELT-6586': { about: 'Sponsored products', groups: { a: 'among the results', b: 'hidden' }, initial: 'a' },
  'NUBO-10759': { about: 'Checklist for the store', groups: { a: 'hidden', b: 'offered' }, initial: 'b' },
  'TARVO-1470': {
    about: 'Seals of a product',
    groups: { a: 'above the texts', b: 'at the article number', c: 'a section of their own' },
  },
  'TARVO-1521': { about: 'Foot of the buy box', groups: { a: 'as usual', b: 'hidden', c: 'other content' } },
  'GRUM-1': { about: 'Read out by the debug overview', groups: { a: 'first group', b: 'second group' } },
  'GRUM-17740': { about: 'Reviews of a product', groups: { a: 'last section', b: 'first section' } },
  'GRUM-16396': { about: 'Testimonial of a product', groups: { a: 'hidden', b: 'shown' }, initial: 'b' },
  'GRUM-18346': {
    about: 'Teaser of reviews',
    groups: { a: 'a card', b: 'photos lead to the web', c: 'photos lead to the gallery' },
    initial: 'c',
  },
  'GRUM-18725': { about: 'The rating line leads', groups: { a: 'to the web', b: 'down to the reviews' } },
  'RECO-1': { about: 'Predictions', groups: { a: 'as usual', b: 'the other model' } },
  'RECO-6236': { about: 'Similar products', groups: { a: 'hidden', b: 'tall tiles', c: 'wide tiles' }, initial: 'c' },
  'VELM-7652': { about: 'Coupons in grids', groups: { a: 'of searches', b: 'also of categories' }, initial: 'b' },
  'VELM-7869': { about: 'Coupons of a product', groups: { a: 'as usual', b: 'explained once' } },
  'VOSK-8003': { about: 'The cart loads', groups: { a: 'at the start', b: 'when it opens' }, initial: 'a' },
  ab_test_VOSK_6606: {
    about: 'Total of the cart',
    groups: { a: 'with shipping', b: 'without shipping', c: 'without, and a hint' },
  },
};

/**
 * From test id to group, for the tests that name an `initial` one. `KELT-6586` contributes the
 * pair of its id and `a`; `KELT-2579` has none and contributes an empty array, which `flatMap`
 * makes vanish, so its id is absent instead of undefined. The desk offers "in no group" for
 * exactly those absent tests.
 */
export const initialAbTestGroups = Object.fromEntries(
  Object.entries(abTests).flatMap(([id, { initial }]) => (initial ? [[id, initial]] : [])),
);

/** What each consent allows, by its template id. The browser starts with all of them, tests with none. */
export const consents: Record<string, string> = {
  AQq1WcoQY: 'videos play',
  'ILbYohTj-': 'the search is personal and tracked',
  '9pG-0WZtbH9GkC': 'ads are tracked',
};
