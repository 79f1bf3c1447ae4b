import { getTileProviders } from '@qv/integration';
import { useLayoutEffect, useReducer } from 'react';
import { tellProviders } from './tell-providers';

/** Draws the grid again whenever a provider has other tiles for it. */
export function useUpdateOnExternalStoreChange(queryKey: string) {
  const [, redraw] = useReducer((drawings: number) => drawings + 1, 0);
  // Anew after every drawing: a provider may have made or replaced its store since the last.
  useLayoutEffect(() => {
    const endings: ((() => void) | undefined)[] = [];
    tellProviders(getTileProviders(), provider =>
      endings.push(provider.subscribe({ queryKey, callback: () => redraw() })),
    );
    return () => {
      for (const endSubscription of endings) endSubscription?.();
    };
  });
}
