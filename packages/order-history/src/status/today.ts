import { createListeners, useLifecycle } from '@qv/core';
import { useSyncExternalStore } from 'react';

const returns = createListeners();

/** Draws a view anew that has found another day than the one of its words: "heute" is over at midnight. */
export const useToday = () => useSyncExternalStore(returns.add, () => new Date().toDateString());

/** For a page that shows orders: whoever comes back to it gets their days judged anew. */
export const useNewDayOnReturn = () => useLifecycle(returns.tell);
