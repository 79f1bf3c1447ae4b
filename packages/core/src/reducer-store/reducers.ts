export interface Action {
  type: string;
  [field: string]: unknown;
}
// biome-ignore lint/suspicious/noExplicitAny: each feature knows the shape of its own slice
export type State = Record<string, any>;
// biome-ignore lint/suspicious/noExplicitAny: as above
export type Reducer<Slice = any> = (slice: Slice | undefined, action: Action) => Slice;

interface ReducerRegistration {
  name: string;
  reducer: Reducer;
}

const reducers: Record<string, Reducer> = {};

/** Adds a feature's slice, also to a store that exists already. */
export function registerReducer({ name, reducer }: ReducerRegistration) {
  if (name in reducers) throw new Error(`Reducer with same name '${name}' already exists`);
  reducers[name] = reducer;
}

export const getReducers = () => reducers;

/** One reducer that gives each named slice to its own. */
export function combineReducers(named: Record<string, unknown>): Reducer<State> {
  const kept = Object.entries(named).filter((entry): entry is [string, Reducer] => typeof entry[1] === 'function');
  return (state = {}, action) =>
    Object.fromEntries(kept.map(([name, reducer]) => [name, reducer(state[name], action)]));
}
