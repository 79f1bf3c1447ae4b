/*
 * Follows a counter through a bare store and then through a bound component. Registered reducers
 * belong to the module, not to a store, so those of the first test are still there in the second
 * and each name can be used once.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { connect } from './connect';
import { registerReducer } from './reducers';
import { createStore, StoreProvider } from './store';

const counter = (count = 0, { type }: { type: string }) => (type === 'more' ? count + 1 : count);

test('a store takes in reducers that come later, and refuses a second one of the same name', () => {
  const store = createStore();
  expect(store.getState()).toEqual({ initialReducer: {} });
  registerReducer({ name: 'late', reducer: counter });
  store.dispatch({ type: 'more' });
  // The new slice starts from undefined, which the counter reads as 0, and the same dispatch
  // raises it to 1.
  expect(store.getState()).toEqual({ initialReducer: {}, late: 1 });
  expect(() => registerReducer({ name: 'late', reducer: counter })).toThrow(
    "Reducer with same name 'late' already exists",
  );
  store.resetState();
  expect(store.getState()).toBeUndefined();
  // After a reset any action will do: each reducer starts again from its default.
  store.dispatch({ type: 'anything' });
  expect(store.getState()).toEqual({ initialReducer: {}, late: 0 });
});

test('a bound component shows the state around it, and changes it', async () => {
  // Must come before createStore, whose first dispatch gives the slice its 0.
  registerReducer({ name: 'shown', reducer: counter });
  const Counter = connect(
    ({ shown = 'nothing' }) => ({ count: shown }),
    dispatch => ({ countOn: () => dispatch({ type: 'more' }) }),
  )(({ count, countOn }: { count: number | string; countOn: () => void }) => <Text onPress={countOn}>{count}</Text>);
  // The second counter has no provider and falls back on the empty store, which has no slices and
  // ignores what is dispatched.
  render(
    <>
      <StoreProvider store={createStore()}>
        <Counter />
      </StoreProvider>
      <Counter />
    </>,
  );
  await userEvent.press(screen.getByText('0'));
  expect(screen.getByText('1')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('nothing'));
  expect(screen.getByText('nothing')).toBeOnTheScreen();
});
