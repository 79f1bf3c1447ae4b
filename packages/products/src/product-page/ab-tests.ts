import { createAbTestTable } from '@qv/core';
import { useEffect } from 'react';
import { useCountry } from '../data/use-country';

/** The seals stand "b" above the article number, "c" in a section of their own, else above all sections. */
export const SEALS_TEST = 'TARVO-1470';
/** The buy box has "b" no footer, "c" another one. */
export const BUY_BOX_FOOTER_TEST = 'TARVO-1521';
/** The reviews stand "b" before the other sections at the bottom. It runs in every country: read it with the core's `useAbTest`. */
export const REVIEWS_FIRST_TEST = 'GRUM-17740';

export const useABTestStore = createAbTestTable({ letterCase: 'lower', mergesChanges: true });

/** The customer's group in a test that runs in Germany only; "default" elsewhere, and until it is known. */
export function useABTest(testId: string) {
  const takesPart = useCountry().toLowerCase() === 'de';
  const group = useABTestStore.useGroup(testId);
  useEffect(() => {
    if (takesPart) useABTestStore.loadIfMissing(testId);
  });
  return (takesPart && group) || 'default';
}
