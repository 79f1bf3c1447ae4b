/*
 * Keeps the simulator's surroundings in localStorage as JSON and reads them back at the start.
 * Reading merges three layers, from weak to strong: defaults, what was kept, and the parameters of
 * the page's address.
 */
import { consents, initialAbTestGroups } from '../host/choices';
import { customers, stores } from '../host/customers';
import type { TextStore } from '../host/modules';
import type { Surroundings } from '../host/surroundings';

/** An area of the phone's storage that survives a reload of the page. */
export const keptTexts = (area: string): TextStore => ({
  read: key => localStorage.getItem(`${area}/${key}`) ?? undefined,
  write: (key, text) => {
    // Writing undefined removes the key, so a later read gives undefined again.
    if (text === undefined) localStorage.removeItem(`${area}/${key}`);
    else localStorage.setItem(`${area}/${key}`, text);
  },
});

const settings = keptTexts('phone');
const address = new URLSearchParams(location.search);

/**
 * The weakest layer: the initial test groups, and consent given to everything.
 */
const fullestShop = {
  abTestGroups: initialAbTestGroups,
  consents: Object.fromEntries(Object.keys(consents).map(id => [id, true])),
};

/**
 * What was set before the last reload. The address of the page can say otherwise, for example
 * "?customer=anna&locale=de-AT&online=false&store=1204&ab=KELT-2579:b,VOSK-8003:b&consents=false".
 */
export function readSurroundings(): Partial<Surroundings> {
  const kept = JSON.parse(settings.read('surroundings') ?? '{}') as Partial<Surroundings>;
  const customer = address.get('customer');
  const locale = address.get('locale');
  // "KELT-2579:b,VOSK-8003:b" becomes two pairs of group and variant, ready for
  // Object.fromEntries.
  const groups = address
    .get('ab')
    ?.split(',')
    .map(pair => pair.split(':'));
  // Later spreads win, so the order matters. A group named in the address changes alone and the
  // others stay as kept. A parameter that is absent adds no key; an unknown store or customer sets
  // undefined over the kept one.
  return {
    ...kept,
    abTestGroups: { ...fullestShop.abTestGroups, ...kept.abTestGroups, ...Object.fromEntries(groups ?? []) },
    consents: address.get('consents') === 'false' ? {} : { ...fullestShop.consents, ...kept.consents },
    ...(address.has('store') && { selectedStore: stores.find(({ storeId }) => storeId === address.get('store')) }),
    ...(customer !== null && { customer: customers[customer] }),
    ...(locale && { locale }),
    ...(address.has('online') && { isOnline: address.get('online') !== 'false' }),
    ...(address.has('environment') && { environment: address.get('environment') ?? 'test' }),
  };
}
export const keepSurroundings = (surroundings: Surroundings) =>
  settings.write('surroundings', JSON.stringify(surroundings));
