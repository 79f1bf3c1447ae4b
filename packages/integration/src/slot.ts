/** One value that a feature lends to the others: the last registration counts. Read it when drawing or calling, never while a module loads. */
export function createSlot<T>(missing = 'Nothing is registered here.') {
  let value: T | undefined;
  return {
    register: (next: T) => {
      value = next;
    },
    get: () => value,
    /** For readers that can't go on without the value. */
    demand: (): T => {
      if (value === undefined) throw new Error(missing);
      return value;
    },
    reset: () => {
      value = undefined;
    },
  };
}
