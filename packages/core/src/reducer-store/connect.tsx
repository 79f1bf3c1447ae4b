import { type ComponentType, memo, useContext, useEffect, useState } from 'react';
import type { State } from './reducers';
import { type ReducerStore, StoreContext } from './store';

type Nothing = Record<never, never>;

/** Binds a component to the store around it: what the two functions answer becomes properties of the component. */
export function connect<
  FromState extends object = Nothing,
  FromDispatch extends object = Nothing,
  Own extends object = Nothing,
>(
  mapState?: ((state: State, own: Own) => FromState | undefined) | null,
  mapDispatch?: ((dispatch: ReducerStore['dispatch']) => FromDispatch) | null,
) {
  return function bind<Props extends FromState & FromDispatch>(component: ComponentType<Props>) {
    const Component = memo(component) as unknown as ComponentType<object>;

    // biome-ignore lint/correctness/noComponentHookFactories: components are bound once, while their module loads
    function Bound(own: Omit<Props, keyof FromState | keyof FromDispatch> & Own) {
      const [store] = useState(useContext(StoreContext));
      const [state, setState] = useState(store.getState);
      const [operations] = useState(() => mapDispatch?.(store.dispatch));
      useEffect(() => {
        const endSubscription = store.subscribe(setState);
        // Something may have been dispatched since the first drawing.
        setState(store.getState());
        return endSubscription;
      }, [store]);
      return <Component {...own} {...mapState?.(state ?? {}, own)} {...operations} />;
    }
    Bound.displayName = component.displayName || component.name || 'Component';
    return Bound;
  };
}
