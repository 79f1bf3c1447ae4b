/*
 * Gives the app a replacement for XMLHttpRequest that hands its requests to the network's
 * `exchange`. `send` puts a request into the running set, `#receive` awaits the answer, and
 * `finish` or `abort` takes the request out again. That set alone tells whether a request still
 * counts, so whatever arrives late looks there first. An ordinary answer comes in one piece, an
 * event stream grows text by text.
 */
import { isEventStream } from '../backend/event-stream';
import { type Network, NOT_REACHED, wait } from './network';

type Listener = (event: { type: string; target: unknown }) => void;
type EventName = 'readystatechange' | 'load' | 'error' | 'loadend';
const states = { UNSENT: 0, OPENED: 1, HEADERS_RECEIVED: 2, LOADING: 3, DONE: 4 };

/** As much of `XMLHttpRequest` as the app uses. The host adds no login: only a token in the header names the customer. */
export function createWebRequests({ exchange }: Network, delay: number) {
  const running = new Set<WebRequest>();

  class WebRequest {
    readyState = states.UNSENT;
    status = 0;
    responseText = '';
    onreadystatechange?: Listener;
    onload?: Listener;
    onerror?: Listener;
    onloadend?: Listener;
    #method = 'GET';
    #url = '';
    #headers: Record<string, string> = {};
    #listeners: [EventName, Listener][] = [];
    #stopListening?: () => void;

    get response() {
      return this.responseText;
    }
    open(method: string, url: string) {
      [this.#method, this.#url] = [method.toUpperCase(), url];
      this.#reach(states.OPENED);
    }
    setRequestHeader(name: string, value: unknown) {
      this.#headers[name] = String(value);
    }
    addEventListener(type: EventName, listener: Listener) {
      this.#listeners.push([type, listener]);
    }
    send(body?: string | null) {
      running.add(this);
      void this.#receive(body ?? '');
    }
    /**
     * Ends the request without telling any listener; `finish` builds on this and tells them
     * afterwards.
     */
    abort() {
      running.delete(this);
      this.#stopListening?.();
    }
    /** A stream that breaks keeps its status, as on the phone. */
    finish(outcome: 'load' | 'error') {
      // A second end is ignored, so one `send` brings at most one 'loadend'.
      if (!running.has(this)) return;
      this.abort();
      this.#reach(states.DONE);
      this.#tell(outcome);
      this.#tell('loadend');
    }

    async #receive(body: string) {
      const request = { headers: this.#headers, body, authorizationMode: 'none' } as const;
      const { status, data } = await exchange(this.#method, this.#url, request);
      // The request may have been aborted or failed while the exchange was under way.
      if (!running.has(this)) return;
      if (status === NOT_REACHED) return this.finish('error');
      this.status = status;
      if (isEventStream(data)) {
        // An undefined text marks the stream's end. Texts still waiting out the delay after an
        // abort do arrive, but `#append` and `finish` drop them.
        this.#stopListening = data.listen(async text => {
          await wait(delay);
          if (text === undefined) this.finish('load');
          else this.#append(text);
        });
        // A line that begins with a colon is a comment in an event stream. It brings the request
        // to LOADING, with its status set, before the first event.
        this.#append(': open\n\n');
        return;
      }
      // In one piece: a client of streams would report a refusal for each.
      this.responseText = typeof data === 'string' ? data : (JSON.stringify(data) ?? '');
      this.finish('load');
    }
    #append(text: string) {
      if (!running.has(this)) return;
      this.responseText += text;
      this.#reach(states.LOADING);
    }
    #reach(state: number) {
      this.readyState = state;
      this.#tell('readystatechange');
    }
    #tell(type: EventName) {
      const event = { type, target: this };
      this[`on${type}`]?.(event);
      for (const [heard, listener] of this.#listeners) if (heard === type) listener(event);
    }
  }
  Object.assign(WebRequest.prototype, states);

  return {
    XMLHttpRequest: Object.assign(WebRequest, states) as unknown as typeof XMLHttpRequest,
    failAll() {
      // Goes through a copy, because `finish` takes requests out of the set and listeners may send
      // new ones meanwhile.
      for (const request of [...running]) request.finish('error');
    },
    dropAll() {
      for (const request of [...running]) request.abort();
    },
  };
}
