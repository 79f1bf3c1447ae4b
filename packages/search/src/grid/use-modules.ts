import { useShared } from '@qv/core';
import type { ProductSearchGridProps } from '@qv/integration';
import { type RefObject, useState } from 'react';
import { getLoadGuidedSearchData } from '../search-screen/registries';

/** The banners above the results: those that came along, or what the guided search has for the words. */
export function useModules({ query, modules, reloadModules }: ProductSearchGridProps, isAtTop: RefObject<boolean>) {
  const [given] = useState(modules);
  const { data } = useShared(
    reloadModules ? ['guided search', query] : undefined,
    async () => {
      // Those that failed come only while the list stands at its top: later they would push away what is being read.
      if (!isAtTop.current) throw new Error('The place of the banners is out of sight');
      return (await getLoadGuidedSearchData()?.({ query }))?.modules;
    },
    // Editors choose them. Who logs in keeps them with the list.
    { sameForEveryCustomer: true },
  );
  return data ?? given;
}
