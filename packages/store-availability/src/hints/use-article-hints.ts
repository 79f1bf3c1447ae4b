import { getCustomerSession, getGlobalConfig, useShared } from '@qv/core';
import { useLayoutEffect, useRef } from 'react';
import { isPartial } from '../inputs/gaps';
import type { ArticleHints } from './article-hints';
import { withoutWords } from './hint';
import { isAnyPurchasable } from './offers';
import { useStoreChanges } from './store-changes';

interface Shown<Hints> {
  subject: string;
  customer: number;
  store: number;
  hints: Hints;
}

/** The former lines stay while those for another store or customer load, and when that fails, but for what isn't theirs. */
function useShownHints<Hints extends ArticleHints>(
  wob: number,
  store: number,
  loaded: Hints | undefined,
  hasFailed: boolean,
): Hints | undefined {
  const subject = `${getGlobalConfig().localeCountry}/${wob}`;
  const customer = getCustomerSession();
  const latest = useRef<Shown<Hints>>(undefined);

  function choose(): Shown<Hints> | undefined {
    if (loaded) return { subject, customer, store, hints: loaded };
    const former = latest.current;
    if (former?.subject !== subject) return undefined;
    const hints = { ...former.hints };
    if (former.customer !== customer) hints.deliveryHint = undefined;
    if (former.store !== store && hasFailed) hints.pickupHint = withoutWords(hints.pickupHint);
    return { ...former, hints };
  }

  const shown = choose();
  useLayoutEffect(() => {
    latest.current = shown;
  });
  return shown?.hints;
}

/** The hints of one article for the current store, customer and country; none after a failed first load. */
export function useArticleHints<Hints extends ArticleHints>(
  name: string,
  wob: number,
  load: (wob: number) => Promise<Hints>,
) {
  const store = useStoreChanges();
  const { data, error, isLoading } = useShared([name, wob, store], () => load(wob), {
    reloadOnReturn: true,
    isPartial,
  });
  const hints = useShownHints(wob, store, data, error !== undefined);
  const isPurchasable = hints && isAnyPurchasable(hints.onlineHint, hints.pickupHint, hints.deliveryHint);
  return { hints, isPurchasable, isLoading };
}
