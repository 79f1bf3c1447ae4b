/*
 * Holds a list of interests for each shopper and serves it as it stands. Saving changes the held
 * entries in place, so the next read shows the new choice.
 */
import { customers } from '../host/customers';
import type { Routes, ServiceRequest } from './routes';
import { perShopper } from './services';

interface Interest {
  key: string;
  order: number;
  selected: boolean;
}

// The last one is newer than the app.
const fields = ['food', 'hairs', 'facecare', 'makeup', 'animal', 'baby_and_child', 'garden'];
/**
 * The order counts from 1: choosing 'food' and 'animal' selects the entries with order 1 and 5.
 */
const choose = (chosen: string[]) =>
  fields.map((key, index): Interest => ({ key, order: index + 1, selected: chosen.includes(key) }));

/** What each customer is interested in, until the phone is started anew. */
export function interestService(): Routes {
  const chosenBy = perShopper(({ customerId }) => choose(customerId === customers.bela.id ? ['food', 'animal'] : []));

  function save(request: ServiceRequest) {
    const sent = request.body as Interest[];
    // Goes through the held entries, not the sent ones: an unknown key is dropped, and an entry
    // that wasn't sent stays as it was, because assigning undefined changes nothing.
    for (const held of chosenBy(request))
      Object.assign(
        held,
        sent.find(({ key }) => key === held.key),
      );
    return {};
  }

  return {
    'GET /interests/fieldofinterest/enabled': { enabled: true },
    'GET /interests/fieldofinterest': chosenBy,
    'POST /interests/fieldofinterest': save,
    'PUT /interests/fieldofinterest': save,
  };
}
