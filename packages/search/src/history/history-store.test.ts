/*
 * Runs the history store against a simulated host whose storage holds raw JSON. Each test first
 * opens AT and then DE, so that the list of DE is read anew, and passTime lets that pending read
 * finish before the outcome is compared.
 */
import { passTime, startHost } from '@qv/host-simulator/testing';
import {
  deleteTermFromSearchHistoryStore,
  initializeSearchHistoryStore,
  removeOutdatedSearchHistoryItems,
  updateSearchHistory,
  useSearchHistoryStore,
} from './history-store';

jest.useFakeTimers();
afterEach(() => jest.restoreAllMocks());

const KEY = 'de-search-history';
const asStored = (...searchHistoryItems: unknown[]) => JSON.stringify({ state: { searchHistoryItems }, version: 0 });
const today = (term: string) => ({ term, date: Date.now() });
const shown = () => useSearchHistoryStore.getState().searchHistoryItems.map(({ term }) => term);

function startPhone(stored: string) {
  const storage = startHost().modules.NativeStorage;
  storage.store(KEY, stored);
  // The module keeps its current history from one test to the next. Without this step through
  // another country, opening DE again would return early and read nothing.
  initializeSearchHistoryStore('AT');
  return storage;
}

// Before the read ends, "tee" is all there is to show. Afterwards the early changes run on the
// stored list: "alt" is outdated, "xyz" is deleted and "tee" goes before "seife".
test('changes made before the stored list has come are merged into it', async () => {
  const storage = startPhone(asStored(today('seife'), today('xyz'), { term: 'alt', date: 0 }));
  initializeSearchHistoryStore('DE');
  removeOutdatedSearchHistoryItems();
  updateSearchHistory('Tee');
  deleteTermFromSearchHistoryStore('XYZ');
  // The host tells the same locale again.
  initializeSearchHistoryStore('DE');
  expect(shown()).toEqual(['tee']);
  await passTime(0);
  expect(shown()).toEqual(['tee', 'seife']);
  expect(await storage.read(KEY)).toBe(asStored(today('tee'), today('seife')));
});

// The list of DE takes 100 ms, and by then CZ is current, so it must not reach the shown state.
test('a list that comes after the country has changed is not shown', async () => {
  const storage = startPhone(asStored(today('seife')));
  jest
    .spyOn(storage, 'read')
    .mockImplementationOnce(() => new Promise(resolve => setTimeout(resolve, 100, asStored(today('seife')))));
  initializeSearchHistoryStore('DE');
  initializeSearchHistoryStore('CZ');
  await passTime(100);
  expect(shown()).toEqual([]);
});

// The new term is shown from memory, while the stored text stays exactly as it was.
test('when the host fails the read, what it holds is not overwritten', async () => {
  const stored = asStored(today('seife'));
  const storage = startPhone(stored);
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.spyOn(storage, 'read').mockRejectedValueOnce(new Error('Locked'));
  initializeSearchHistoryStore('DE');
  await passTime(0);
  updateSearchHistory('tee');
  expect([shown(), await storage.read(KEY)]).toEqual([['tee'], stored]);
});

// Cut-off JSON, a bare text and entries of the wrong shape count as a successful read of nothing,
// so the next search may overwrite them.
test.each(['{"state":', '"text"', asStored(null, { term: 7 })])('%s is an empty list', async stored => {
  const storage = startPhone(stored);
  initializeSearchHistoryStore('DE');
  await passTime(0);
  updateSearchHistory('tee');
  expect(await storage.read(KEY)).toBe(asStored(today('tee')));
});
