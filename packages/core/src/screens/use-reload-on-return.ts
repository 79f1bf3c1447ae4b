import { isYoungerThan } from '../timing/is-younger-than';
import { useLifecycle } from './screen-context';

const HOUR = 60 * 60 * 1000;

/**
 * Asks again when the screen or the app comes to the front with what was loaded over an hour ago: prices and offers may
 * have changed. `getLoadedAt` answers nothing while nothing has been loaded; without it nothing is ever asked.
 */
export function useReloadOnReturn(
  getLoadedAt: (() => number | undefined) | undefined,
  reload: () => void,
  /** For what changes sooner than prices do. */
  maxAge = HOUR,
) {
  useLifecycle(
    getLoadedAt &&
      (() => {
        const loadedAt = getLoadedAt();
        if (loadedAt !== undefined && !isYoungerThan(maxAge, loadedAt)) reload();
      }),
  );
}
