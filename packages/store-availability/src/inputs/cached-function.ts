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

/** Keeps the promise of each call, so that overlapping calls share one request. A failure is not kept. */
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
      const kept = cacheMap.get(key) as Promise<Result> | undefined;
      if (kept) return kept;

      const pending = fn(...args);
      cacheMap.set(key, pending);
      // After a reset, the key may belong to a newer call.
      const forget = () => cacheMap.get(key) === pending && cacheMap.delete(key);
      pending.then(result => shallKeep(result) || forget(), forget);
      return pending;
    };
  }
}
