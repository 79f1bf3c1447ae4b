// Beside the core's shared cache, because a tile waits for its answer before it is first drawn, and many ask together.
import { mayHeal, useAskAgain, useReloadOnReturn } from '@qv/core';
import { useEffect, useRef } from 'react';
import useSWR, { mutate, type SWRResponse, unstable_serialize } from 'swr';

type Key = string | readonly unknown[];

const freshFor = 60_000;

/** Answers that are on their way or have just come. */
const recent = new Map<string, { answer: Promise<unknown>; until: number }>();

/**
 * Joins a load that was started or has succeeded in the last minute, whoever started it. One that failed, or in part, is
 * forgotten.
 */
export function loadOnce<Answer>(
  key: Key,
  load: () => Promise<Answer>,
  isWhole: (answer: Answer) => boolean = () => true,
): Promise<Answer> {
  for (const [name, { until }] of recent) if (until <= Date.now()) recent.delete(name);
  const name = unstable_serialize(key);
  const former = recent.get(name);
  if (former) return former.answer as Promise<Answer>;
  const answer = load();
  const entry = { answer, until: Date.now() + freshFor };
  recent.set(name, entry);
  answer.then(
    result => {
      entry.until = isWhole(result) ? Date.now() + freshFor : 0;
    },
    () => {
      entry.until = 0;
    },
  );
  return answer;
}

/** Hands an answer to the views that show it, and to those that will, which then needn't wait. */
export function share(key: Key, answer: unknown) {
  void mutate(key, answer, { revalidate: false });
}

type Load = () => Promise<unknown>;

/** Tells which answer failed, and how to ask for it anew. */
class LoadError extends Error {
  readonly name = 'LoadError';
  readonly key: Key;
  readonly load: Load;
  readonly until = Date.now() + 2000;
  constructor(key: Key, load: Load, cause: unknown) {
    super(cause instanceof Error ? cause.message : String(cause), { cause });
    this.key = key;
    this.load = load;
  }
}

/** For the views that waited. They are drawn more than once before an error boundary takes over; views that come later ask anew. */
const failures = new Map<string, LoadError>();

function getFailure(key: Key) {
  const failure = failures.get(unstable_serialize(key));
  return failure && failure.until > Date.now() ? failure : undefined;
}

/** For the error boundaries around suspending views: another try to draw then asks anew at once. */
export function forgetFailedLoad(error: unknown) {
  if (error instanceof LoadError) failures.delete(unstable_serialize(error.key));
}

const loadFirst = (key: Key, load: Load) =>
  load().then(
    answer => share(key, answer),
    (error: unknown) => {
      failures.set(unstable_serialize(key), new LoadError(key, load, error));
    },
  );

/** For the fallback of such a boundary: asks for what has failed until it is there. Tells whether it may come. */
export function useFailedAnswer(error: unknown, onAnswer: () => void): boolean {
  const failed = error instanceof LoadError ? error : undefined;
  const isThere = useSWR(failed?.key, null).data !== undefined;
  const mayCome = mayHeal(failed);
  const ask = async () => failed && share(failed.key, await failed.load());
  useAskAgain(mayCome && !isThere, ask, unstable_serialize(failed?.key));
  useEffect(() => {
    if (isThere) onAnswer();
  }, [isThere, onAnswer]);
  return mayCome;
}

/** `loadOnce` decides what is fresh, so SWR needs no timers of its own. */
const answerOptions = { dedupingInterval: 0, loadingTimeout: 0, revalidateOnFocus: false, shouldRetryOnError: false };

/**
 * Reads an answer that all views with the same key share; without a key nothing is loaded. The view waits for the first answer, and fails with it.
 * SWR's own way to wait pauses the drawing at every such view, so that views that are drawn together would ask one after the other.
 */
export function useAnswer<Answer>(
  key: Key | undefined,
  load: (shown?: Answer) => Promise<Answer>,
  /** Why a part of the answer is missing. */
  getFailureWithin: (answer?: Answer) => unknown = () => undefined,
) {
  const result: SWRResponse<Answer, unknown> = useSWR(key, () => load(result.data), answerOptions);
  const askedAt = useRef(Date.now());
  const ask = () => {
    askedAt.current = Date.now();
    return result.mutate();
  };
  useReloadOnReturn(() => askedAt.current, ask);
  useAskAgain(mayHeal(result.error ?? getFailureWithin(result.data)), ask, unstable_serialize(key));
  if (key && result.data === undefined) throw getFailure(key) ?? loadFirst(key, load);
  return result;
}
