import { hostModules } from '../host/modules';
import { Debounce } from '../timing/debounce';

const debouncer = new Debounce();

/** Tells the host when the start page stood; with a delay, only the last call of a burst counts. */
export function startpageFullyDrawn(delayMs = 0) {
  const drawnAt = Date.now();
  const tellHost = () => hostModules.Logger?.startpageFullyDrawn(drawnAt);
  if (delayMs === 0) tellHost();
  else debouncer.exec(tellHost, delayMs);
}
