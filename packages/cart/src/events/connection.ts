import EventSource from 'react-native-sse';

export const POLLING_INTERVAL = 5000;
const UNAUTHORIZED = 401;

interface ConnectionOptions {
  url: string;
  /** Read anew for each attempt to connect. */
  getToken: () => string;
  events: readonly string[];
  onEvent: (event: string, text: string) => void;
  onOpen: () => void;
  onUnauthorized: () => void;
}

/** The client overhears a request that runs out of time, as on iOS after a minute; this can go when it doesn't. */
class PersistentEventSource extends EventSource<string> {
  override open() {
    super.open();
    const { _xhr: request } = this as { _xhr?: XMLHttpRequest };
    if (request) request.ontimeout = request.onerror;
  }
}

/** Listens to the events at an address, and connects again whenever the connection ends. The answer closes it. */
export function connect({ url, getToken, events, onEvent, onOpen, onUnauthorized }: ConnectionOptions) {
  const source = new PersistentEventSource(url, {
    headers: { Authorization: { toString: () => `Bearer ${getToken()}` } },
    pollingInterval: POLLING_INTERVAL,
    timeoutBeforeConnection: 0,
  });
  let nextAttempt: ReturnType<typeof setTimeout> | undefined;

  function close() {
    clearTimeout(nextAttempt);
    source.close();
  }

  for (const event of events) source.addEventListener(event, sent => onEvent(event, sent.data ?? ''));
  source.addEventListener('open', onOpen);
  source.addEventListener('error', error => {
    const status = error.type === 'error' ? error.xhrStatus : 0;
    if (status === UNAUTHORIZED) onUnauthorized();
    if (status >= 400) return;
    // The client tries again after an error status, but not after a network error; this can go when it does.
    close();
    nextAttempt = setTimeout(() => source.open(), POLLING_INTERVAL);
  });
  return close;
}
