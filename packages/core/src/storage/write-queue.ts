export interface WriteQueue {
  /** Starts the write when all earlier ones have ended, and ends as it does. A write must not wait for its own queue. */
  run: <Result>(write: () => Result | Promise<Result>) => Promise<Result>;
  /** Resolves when all writes that were asked for until now have ended, however they did. */
  settled: () => Promise<unknown>;
}

/** One write after the other, so that an older one never overwrites a newer one. A failed write stops no other. */
export function createWriteQueue(): WriteQueue {
  let last: Promise<unknown> = Promise.resolve();
  return {
    run(write) {
      const result = last.then(write);
      last = result.catch(() => {});
      return result;
    },
    settled: () => last,
  };
}
