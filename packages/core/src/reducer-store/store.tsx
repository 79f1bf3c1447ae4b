import { createContext, type ReactNode } from 'react';
import { createListeners } from '../listeners';
import { isEmpty } from '../sorting/is-empty';
import { type Action, combineReducers, getReducers, registerReducer, type State } from './reducers';

export interface ReducerStore {
  /** Nothing between a reset and the next dispatch. */
  getState: () => State | undefined;
  dispatch: (action: Action) => void;
  /** Calls back with the state after every dispatch; the answer ends that. */
  subscribe: (listener: (state: State) => void) => () => void;
  resetState: () => void;
  resetStateFor: (names: readonly string[]) => void;
}

const initialReducer = (slice: object = {}) => slice;

export function createStore(initialState?: State): ReducerStore {
  if (isEmpty(getReducers())) registerReducer({ name: 'initialReducer', reducer: initialReducer });
  let state = initialState;
  const listeners = createListeners<State>();

  const store: ReducerStore = {
    getState: () => state,
    dispatch(action) {
      // Combined anew each time: features may have added reducers since.
      const next = combineReducers(getReducers())(state, action);
      state = next;
      listeners.tell(next);
    },
    subscribe: listeners.add,
    resetState() {
      state = undefined;
    },
    // A new record: views still draw the old one until the next dispatch.
    resetStateFor(names) {
      state = state && Object.fromEntries(Object.entries(state).filter(([name]) => !names.includes(name)));
    },
  };
  store.dispatch({ type: 'init' });
  return store;
}

let globalStore: ReducerStore | undefined;

export function initStore() {
  globalStore = createStore();
}
export const getStore = () => globalStore;

const emptyStore: ReducerStore = {
  getState: () => ({}),
  dispatch() {},
  subscribe: () => () => {},
  resetState() {},
  resetStateFor() {},
};

export const StoreContext = createContext(emptyStore);

/** Gives the bound components inside it their store. */
export function StoreProvider({ store = emptyStore, children }: { store?: ReducerStore; children?: ReactNode }) {
  return <StoreContext value={store}>{children}</StoreContext>;
}
