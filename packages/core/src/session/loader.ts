import { rememberSession, subscribeSession } from './session';

export interface LoaderOptions<T> {
  /** What it shows comes to `onResult` too, also after the load has ended. */
  load: (show: (result: T) => void) => Promise<T>;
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
        load(shown => {
          if (wanted()) onResult(shown);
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
