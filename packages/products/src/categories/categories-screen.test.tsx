/*
 * Drives the categories screen through a simulated host: the tests show it, press rows by their
 * accessibility label and compare the labels that remain. Core and categories start once, while
 * the providers and the `chosen` log are set afresh before each test. Fake timers hold back
 * motions and throttles until time is advanced, so the helpers end with `settle`.
 */
import { startCore } from '@qv/core';
import { expectConsoleError, startHost } from '@qv/host-simulator/testing';
import {
  type CategoriesProvider,
  type Category,
  followQvLink,
  handleShowLoading,
  registerCategoriesProvider,
  removeCategoriesProvider,
  resetCategoriesProviders,
} from '@qv/integration';
import { act, screen, userEvent } from '@testing-library/react-native';
import { BackHandler, DeviceEventEmitter, Text } from 'react-native';
import { startCategories } from './start';

jest.useFakeTimers();
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });

/**
 * The spy collects the listeners that are mounted at the moment, so that `pressBack` can call them
 * itself.
 */
const backHandlers = new Set<() => boolean>();
jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
  const handler = listener as () => boolean;
  backHandlers.add(handler);
  return {
    remove: () => {
      backHandlers.delete(handler);
    },
  };
});
/**
 * One second outlasts the 300 ms press throttle and the 200 ms in which a root closes. Without it
 * the next press could be swallowed, and folded rows would still be found.
 */
const settle = () =>
  act(() => {
    jest.advanceTimersByTime(1000);
  });
/** Answers whether the app took the press; if not, the host leaves the screen. */
const pressBack = () => {
  let isTaken = false;
  act(() => {
    // The newest listener is asked first and the first `true` ends the search, which is how React
    // Native treats the hardware button.
    isTaken = [...backHandlers].reverse().some(handler => handler());
  });
  settle();
  return isTaken;
};
const press = async (name: string) => {
  await user.press(await screen.findByRole('menuitem', { name }));
  settle();
};
/**
 * Covered roots are `aria-hidden`, so the role query passes over them: while Haare is open,
 * Angebote is not in the list.
 */
const names = () => screen.queryAllByRole('menuitem').map(({ props }) => props.accessibilityLabel);

/**
 * Two edge cases are built in: the nameless `{}` gets no row, and Haarfarbe with its empty list
 * leads to products instead of unfolding.
 */
const hair: Category = {
  name: 'Haare',
  subcategories: [
    { name: 'Shampoo', subcategories: [{ name: 'Festes Shampoo' }, {}] },
    { name: 'Styling', subcategories: [{ name: 'Gel' }] },
    { name: 'Haarfarbe', subcategories: [] },
  ],
};
/**
 * Of the four categories registered below, these two pass `getRoots`; one of the others has no
 * picture, the other no name.
 */
const roots = ['Haare', 'Angebote'];
const chosen: (string | undefined)[] = [];
const getProvider = (categories: Category[]): CategoriesProvider => ({
  ID: 'categories',
  order: 3,
  categories,
  getCategoryId: ({ name = '' }) => name,
  getCategoryImage: ({ name }) => (name === 'Ohne Bild' ? undefined : { uri: 'https://images.qv.example/a' }),
  onCategoryClick: ({ name }) => {
    chosen.push(name);
  },
});

startCore();
startCategories();

beforeEach(() => {
  resetCategoriesProviders();
  registerCategoriesProvider(
    getProvider([
      hair,
      { name: 'Ohne Bild' },
      { subcategories: [] },
      {
        name: 'Angebote',
        onCategoryClick: () => {
          chosen.push('own action');
        },
      },
    ]),
  );
  // Emptied in place, because the providers' callbacks hold on to this very array.
  chosen.length = 0;
});

test('categories unfold one below the other, lead to their products, and fold with the back button', async () => {
  startHost().show('CategoriesScreen');
  await press('Haare');
  const open = ['Haare', 'Alle Produkte in Haare', 'Shampoo', 'Styling', 'Haarfarbe'];
  expect(names()).toEqual(open);
  await press('Haarfarbe');
  await press('Shampoo');
  expect(names()).toEqual(['Haare', 'Shampoo', 'Alle Produkte in Shampoo', 'Festes Shampoo']);
  for (const name of ['Festes Shampoo', 'Alle Produkte in Shampoo']) await press(name);

  // Array elements are evaluated from left to right, so the names are read after the back press.
  expect([pressBack(), names()]).toEqual([true, open]);
  expect([pressBack(), names()]).toEqual([true, roots]);
  expect(pressBack()).toBe(false);
  await press('Angebote');
  // The row for all products passes on its parent, hence Shampoo after Festes Shampoo. Angebote
  // has its own action, which keeps the provider's from being called.
  expect(chosen).toEqual(['Haarfarbe', 'Festes Shampoo', 'Shampoo', 'own action']);
});

test('without a network the back button leaves the screen, and what is open beneath the hint stays so', async () => {
  const leave = jest.spyOn(BackHandler, 'exitApp');
  const host = startHost();
  host.show('CategoriesScreen');
  await press('Haare');
  const open = names();
  host.setOnline(false);
  // Haare is open, yet this press must not fold it: the same names are expected once the
  // connection is back.
  pressBack();
  expect(leave).toHaveBeenCalledTimes(1);
  host.setOnline(true);
  expect(names()).toEqual(open);
});

test('after more than an hour the screen asks for its categories again; what is open stays meanwhile', async () => {
  const onReload = jest.fn();
  const provider = { ...getProvider([hair]), loadedAt: Date.now(), onReload };
  resetCategoriesProviders();
  registerCategoriesProvider(provider);
  const host = startHost();
  host.show('CategoriesScreen');
  await press('Haare');
  // `loadedAt` stays fixed, so the absences add up: 50 minutes ask for nothing, 10 more make 60,
  // and the second spent in `press` takes it past the hour.
  for (const [minutes, times] of [
    [50, 0],
    [10, 1],
  ] as const) {
    host.open('Other');
    jest.advanceTimersByTime(minutes * 60_000);
    host.close();
    expect(onReload).toHaveBeenCalledTimes(times);
  }
  act(() => {
    // Removal has to come first, since the store ignores a provider whose `ID` it already holds.
    removeCategoriesProvider(provider);
    registerCategoriesProvider({ ...provider, categories: [hair, { name: 'Bad', subcategories: [] }] });
  });
  expect(names()).toContain('Alle Produkte in Haare');
});

test('a second tap on the tab folds everything, and leaves nothing for the back button', async () => {
  startHost().show('CategoriesScreen');
  await press('Haare');
  await press('Styling');
  act(() => {
    DeviceEventEmitter.emit('collapseCategories');
  });
  settle();
  expect([names(), pressBack()]).toEqual([roots, false]);
});

test.each([
  ['qvLink://categoriesoverview', roots],
  ['qvLink://categoriesoverview/', roots],
  ['qvLink://categoriesoverview/Haare', ['Haare', 'Alle Produkte in Haare', 'Shampoo', 'Styling', 'Haarfarbe']],
])('%s opens the screen once, however often it is tapped', async (link, shown) => {
  const host = startHost();
  followQvLink(link);
  // No time passes between the two calls, so the throttle drops the second one.
  followQvLink(link);
  settle();
  expect(host.screens).toEqual([expect.objectContaining({ key: 'CategoriesScreen', title: 'Unsere Kategorien' })]);
  host.show('CategoriesScreen', JSON.parse(host.screens[0]?.launchParameters ?? ''));
  await screen.findAllByRole('menuitem');
  settle();
  // Even with Haare unfolded the back button is not taken, because the link itself asked for that
  // category.
  expect([names(), pressBack()]).toEqual([shown, false]);
});

test('features add entries in their own order, and one that fails costs only its own place', async () => {
  const provide = (ID: string, order: number, draw: () => string) =>
    registerCategoriesProvider({
      ID,
      order,
      categories: [],
      getCategoryId: () => '',
      getCategoryImage: () => undefined,
      // `draw` runs while the entry renders, so its error reaches the boundary around that entry
      // alone.
      renderCustomEntry: () => <Text>{draw()}</Text>,
    });
  provide('last', 100, () => 'last');
  provide('first', 1, () => 'first');
  // The `ID` is taken already, so neither this text nor its order of 200 counts. The roots come
  // from the provider with order 3, between `first` and `last`.
  provide('first', 200, () => 'ignored');
  provide('broken', 2, () => {
    throw new Error('broken');
  });
  expectConsoleError('broken');
  startHost().show('CategoriesScreen');
  await screen.findByText('first');
  const texts = () => screen.queryAllByText(/./).map(({ props }) => props.children);
  expect(texts()).toEqual(['first', ...roots, 'last']);
  act(() => {
    removeCategoriesProvider({ ID: 'first' });
  });
  expect(texts()).toEqual([...roots, 'last']);
  act(() => {
    // Loading replaces the whole list with placeholders, which contain no text.
    handleShowLoading(true);
  });
  expect(texts()).toEqual([]);
  act(() => {
    handleShowLoading(false);
  });
  expect(texts()).toEqual([...roots, 'last']);
});
