import { type SelectedStore, StoreFinder } from '@qv/core';

/** Unlike the core's `getSelectedStore`, it fails when the host does: "no store" may be kept, a failure may not. */
export const readStore = () =>
  new Promise<SelectedStore | undefined>((resolve, reject) => {
    StoreFinder.getSelectedStore(answer =>
      answer?.error && !answer.data ? reject(answer.error) : resolve(answer?.data ?? undefined),
    );
  });

/** `callback` is called when the store finder closes. */
export const navigateToStorefinder = (callback?: () => void) => StoreFinder.openStoreFinder(() => callback?.());
