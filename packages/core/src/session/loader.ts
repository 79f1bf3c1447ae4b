import { rememberSession, subscribeSession } from './session';

export interface LoaderOptions<T> {
  /** May show a part of its result early: that comes to `onResult` too, while the load goes on. */
  load: (show: (part: T) => void) => Promise<T>;
  /** Called for the newest load only, and only while its customer and country are the current ones. */
  onResult: (result: T) => void;
  onError?: (error: unknown) => void;
}

export interface Loader {
  start: () => void;
  /** Ends the loader: a load still under way writes nothing. */
  stop: () => void;
}

/** Runs loads of which only the newest may write; one that a login, a logout or a change of country overtakes starts again. */
export function createLoader<T>({ load, onResult, onError }: LoaderOptions<T>): Loader {
  let newest = 0;
  let endSubscription: (() => void) | undefined;

  const settle = () => {
    endSubscription?.();
    endSubscription = undefined;
  };

  const start = () => {
    newest += 1;
    const run = newest;
    const stillTheirs = rememberSession();
    endSubscription ??= subscribeSession(start);
    const wanted = () => run === newest && stillTheirs();
    // A loader that throws before it answers fails like one that answers with a failure.
    new Promise<T>(resolve => {
      resolve(
        load(part => {
          if (wanted()) onResult(part);
        }),
      );
    }).then(
      result => {
        if (wanted()) {
          settle();
          onResult(result);
        }
      },
      error => {
        if (wanted()) {
          settle();
          onError?.(error);
        }
      },
    );
  };

  return {
    start,
    stop: () => {
      newest += 1;
      settle();
    },
  };
}
