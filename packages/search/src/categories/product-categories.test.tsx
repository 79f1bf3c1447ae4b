import { startCore, subscribeGlobalConfig } from '@qv/core';
import { complete, passTime, refuse, slowly, startHost } from '@qv/host-simulator/testing';
import { type CategoriesProvider, registerCategoriesListRegistry } from '@qv/integration';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { initializeSearchProductCategories, startProductCategories } from './product-categories';

jest.useFakeTimers();

// The screen's list, as the product feature keeps it.
let providers: CategoriesProvider[] = [];
let isLoading = false;
registerCategoriesListRegistry({
  addCategoriesProvider: provider => {
    if (providers.length === 0) providers = [provider];
  },
  removeCategoriesProvider: () => {
    providers = [];
  },
  resetCategoriesProviders: () => {
    providers = [];
  },
  handleShowLoading: flag => {
    isLoading = flag;
  },
});
const names = () => providers[0]?.categories.map(({ name }) => name);
const openScreen = () => render(<View>{providers[0]?.renderCustomEntry?.({ scrollTo() {} })}</View>);
const showsTree = (...tree: string[]) => waitFor(() => expect([names(), isLoading]).toEqual([tree, false]));

startCore();
startProductCategories();
subscribeGlobalConfig(() => {
  providers = [];
  initializeSearchProductCategories();
});

const path = (country: string) => `GET /product-search/${country}/navigationcategories`;
const hair = {
  name: 'Haare',
  imageUrlTemplate: 'https://images.qv.example/{transformations}/a',
  query: { 'allCategories.id': ['010000', '020000'], sort: 'new' },
};

test('a category has a picture as wide as the phone needs, and leads to its products', async () => {
  const host = startHost({ routes: { [path('de')]: [hair, { name: 'Neu' }] } });
  await showsTree('Haare', 'Neu');
  const [provider] = providers;
  expect(
    provider?.categories.map(category => [provider.getCategoryId(category), provider.getCategoryImage(category)]),
  ).toEqual([
    ['010000', { uri: 'https://images.qv.example/f_auto,q_auto,c_fit,h_200,w_1000/a' }],
    ['Neu', undefined],
  ]);
  provider?.onCategoryClick?.(hair);
  expect(host.calls('Navigation', 'start')).toEqual([
    ['ProductOverviewLauncher', 'Haare', JSON.stringify({ queryParams: hair.query, searchType: 'editorial-search' })],
  ]);
});

test('a late answer of the former country does not become the tree of the new one', async () => {
  const host = startHost({
    routes: { [path('de')]: slowly(60, [{ name: 'Kassenbon' }]), [path('at')]: slowly(20, [{ name: 'Kassabon' }]) },
  });
  await waitFor(() => expect(isLoading).toBe(true));
  host.setLocale('de-AT');
  await showsTree('Kassabon');
  await passTime(80);
  await showsTree('Kassabon');
});

test.each([
  ['a refusal', refuse(500), '80-50'],
  ['an error status', complete(500, [{ name: 'Fehler' }]), '80-50'],
  ['no list', { error: 'broken' }, '80-88'],
])('%s offers another try, and never replaces a good tree', async (_, failure, code) => {
  const host = startHost({ routes: { [path('de')]: failure } });
  await showsTree();
  openScreen();
  expect(screen.getByText(new RegExp(code))).toBeTruthy();
  expect(host.calls('EventTracker', 'trackAlertView')).toEqual([code.split('-')]);

  host.answer({ [path('de')]: [hair] });
  await userEvent.press(screen.getByRole('button'));
  await showsTree('Haare');

  host.answer({ [path('de')]: failure });
  providers[0]?.onReload?.();
  await waitFor(() => expect(host.calls('EventTracker', 'trackAlertView')).toHaveLength(2));
  await showsTree('Haare');
});

const asked = (host: ReturnType<typeof startHost>) => host.calls('Network', 'GET').length;

test('the return of the network loads the tree only for the categories screen, and only if it is missing', async () => {
  const host = startHost({ isOnline: false, routes: { [path('de')]: [hair] } });
  await showsTree();
  host.setOnline(true);
  await passTime(1000);
  expect(asked(host)).toBe(0);
  openScreen();
  await showsTree('Haare');
  host.setOnline(false);
  host.setOnline(true);
  await passTime(1000);
  expect(asked(host)).toBe(1);
});

test('categories that failed load anew when the screen opens later, and come by themselves while it is open', async () => {
  const host = startHost({ routes: { [path('de')]: refuse(500) } });
  await showsTree();
  await passTime(60_000);
  openScreen();
  expect(isLoading).toBe(true);
  await showsTree();
  screen.unmount();
  openScreen();
  expect(isLoading).toBe(false);
  host.answer({ [path('de')]: [hair] });
  await passTime(7000);
  await showsTree('Haare');
});

test('asked for again, the tree stays until a newer one has come', async () => {
  const host = startHost({ routes: { [path('de')]: [hair] } });
  await showsTree('Haare');
  const loadedAt = providers[0]?.loadedAt;
  host.answer({ [path('de')]: refuse(500) });
  providers[0]?.onReload?.();
  await passTime(50);
  expect([names(), isLoading, providers[0]?.loadedAt]).toEqual([['Haare'], false, loadedAt]);
  host.answer({ [path('de')]: [{ name: 'Bad' }] });
  providers[0]?.onReload?.();
  expect(isLoading).toBe(false);
  await showsTree('Bad');
});

test('what the service sends as null is absent', async () => {
  startHost({ routes: { [path('de')]: [{ name: 'Haare', subcategories: null }, null, { name: 'Neu', query: null }] } });
  await showsTree('Haare', 'Neu');
});
