/*
 * Checks how the two lists of sorts are loaded, ordered and kept, and what a change of country
 * does to them. The strategies and the service address have to be registered first, because
 * loading looks up its path and its base address there.
 */
import { serviceAddresses, startCore, UrlProvider } from '@qv/core';
import { passTime, refuse, slowly, startHost } from '@qv/host-simulator/testing';
import { registerStrategies } from '../results/strategies';
import { getSorts, getSortsEditorial } from './sorts';

jest.useFakeTimers();
startCore();
registerStrategies();
UrlProvider.registerUrl('product-search', serviceAddresses['product-search']);

const sort = (key: string, order = 1) => ({ key, order, translation: key.toUpperCase() });
/**
 * Lets the fake time pass while the load is pending. The catch keeps a refusal from ending
 * Promise.all early; returning load still passes that refusal on to the test.
 */
async function answered<T>(load: Promise<T>) {
  await Promise.all([load.catch(() => {}), passTime(0)]);
  return load;
}

test('each list comes in its order, and is asked for until it has come with entries', async () => {
  const path = 'GET /product-search/de/sorts';
  const host = startHost({ routes: { [path]: refuse(500), [`${path}/editorial`]: [sort('e')] } });
  await expect(answered(getSorts())).rejects.toBeDefined();
  host.answer({ [path]: [] });
  expect(await answered(getSorts())).toEqual([]);
  host.answer({ [path]: [sort('b', 2), sort('a', 1)] });
  await answered(getSorts());
  // From here on the service refuses, so the names below can only come from the kept list.
  host.answer({ [path]: refuse(500) });
  expect((await answered(getSorts())).map(({ name }) => name)).toEqual(['A', 'B']);
  expect(await answered(getSortsEditorial())).toEqual([{ key: 'e', name: 'E' }]);
});

test("a former country's late answer isn't kept", async () => {
  const host = startHost({
    routes: { 'GET /product-search/de/sorts': slowly(100, [sort('de')]), 'GET /product-search/cz/sorts': [sort('cz')] },
  });
  const late = getSorts();
  // The answer for "de" is still 100 ms away when the country changes.
  host.setLocale('cs-CZ');
  await Promise.all([late, passTime(100)]);
  expect(await answered(getSorts())).toEqual([{ key: 'cz', name: 'CZ' }]);
});
