// Beside the core's shared cache, because start functions and other features ask too, and each input has a lifetime of its own.
import { isStillAwaited } from '@qv/core';

interface CacheMap {
  get(key: string): unknown;
  set(key: string, value: unknown): unknown;
  delete(key: string): unknown;
  clear(): void;
}

interface Options<Args extends unknown[], Result> {
  cacheMap?: CacheMap;
  cacheKeyFn?: (...args: Args) => string;
  /** A result that isn't worth keeping is forgotten like a failure. */
  shallKeep?: (result: Result) => boolean;
}

interface Kept<Result> {
  answer: Promise<Result>;
  askedAt: number;
  isAnswered: boolean;
}

const isWorthWaitingFor = ({ isAnswered, askedAt }: Kept<unknown>) => isAnswered || isStillAwaited(askedAt);

/** The rows of a list appear one after the other: those of one moment share also a failure. */
const SHARED_FAILURE = 300;

/**
 * Keeps the promise of each call, so that overlapping calls share one request. A failure is not kept, and nobody joins
 * a call that has gone without an answer for a minute.
 */
export class CachedFunction<Args extends unknown[], Result> {
  readonly call: (...args: Args) => Promise<Result>;
  readonly clear: () => void;

  constructor(
    fn: (...args: Args) => Promise<Result>,
    {
      cacheMap = new Map(),
      cacheKeyFn = (...args) => args.join(),
      shallKeep = () => true,
    }: NoInfer<Options<Args, Result>> = {},
  ) {
    this.clear = () => cacheMap.clear();
    this.call = (...args) => {
      const key = cacheKeyFn(...args);
      const former = cacheMap.get(key) as Kept<Result> | undefined;
      if (former && isWorthWaitingFor(former)) return former.answer;

      const kept: Kept<Result> = { answer: fn(...args), askedAt: Date.now(), isAnswered: false };
      cacheMap.set(key, kept);
      // After a reset, the key may belong to a newer call.
      const forget = () => cacheMap.get(key) === kept && cacheMap.delete(key);
      kept.answer.then(
        result => {
          kept.isAnswered = true;
          if (!shallKeep(result)) forget();
        },
        () => setTimeout(forget, SHARED_FAILURE),
      );
      return kept.answer;
    };
  }
}
