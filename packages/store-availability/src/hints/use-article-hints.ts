import { getCustomerSession, getGlobalConfig, useShared } from '@qv/core';
import { useLayoutEffect, useRef } from 'react';
import type { ArticleHints } from './article-hints';
import { isAnyPurchasable } from './offers';
import { useStoreChanges } from './store-changes';
import { useSecondChance } from './use-second-chance';

/** The former lines stay while those for another store or customer load, but for the one that tells of an address. */
function useShownHints<Hints extends ArticleHints>(wob: number, loaded: Hints | undefined): Hints | undefined {
  const subject = `${getGlobalConfig().localeCountry}/${wob}`;
  const customer = getCustomerSession();
  const latest = useRef<{ subject: string; customer: number; hints: Hints }>(undefined);
  useLayoutEffect(() => {
    if (loaded) latest.current = { subject, customer, hints: loaded };
  });

  const former = latest.current;
  if (loaded || former?.subject !== subject) return loaded;
  return former.customer === customer ? former.hints : { ...former.hints, deliveryHint: undefined };
}

/** The hints of one article for the current store, customer and country; none after a failed first load. */
export function useArticleHints<Hints extends ArticleHints>(
  name: string,
  wob: number,
  load: (wob: number) => Promise<Hints>,
) {
  const { data, error, isLoading, reload } = useShared([name, wob, useStoreChanges()], () => load(wob));
  useSecondChance(error !== undefined || Boolean(data?.isGuess), reload);
  const hints = useShownHints(wob, data);
  const isPurchasable = hints && isAnyPurchasable(hints.onlineHint, hints.pickupHint, hints.deliveryHint);
  return { hints, isPurchasable, isLoading };
}
