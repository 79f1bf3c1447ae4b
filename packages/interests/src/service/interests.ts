import { createWriteQueue, fetch, HttpError, loadJson, rememberSession, UrlProvider } from '@qv/core';
import { INTERESTS_URL_KEY } from './url-key';

const knownKeys = ['food', 'animal', 'baby_and_child', 'makeup', 'hairs', 'facecare'] as const;
export type InterestKey = (typeof knownKeys)[number];

/** Goes back to the service with all that came with it. */
export interface CustomerInterest {
  key: InterestKey;
  selected: boolean;
  order: number;
  [field: string]: unknown;
}

const getAddress = () => `${UrlProvider.readUrl(INTERESTS_URL_KEY)}/fieldofinterest`;

export async function fetchIsInterestsEnabled(): Promise<boolean> {
  const answer = (await loadJson(`${getAddress()}/enabled`)) as { enabled?: boolean };
  return Boolean(answer.enabled);
}

/** Interests that this app has no picture for are left out. */
const convert = (interests: CustomerInterest[]) => interests.filter(({ key }) => knownKeys.includes(key));

export const fetchCustomerInterests = async () => convert((await loadJson(getAddress())) as CustomerInterest[]);

async function save(method: string, interests: readonly CustomerInterest[]) {
  const response = await fetch(getAddress(), {
    method,
    headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
    body: JSON.stringify(interests),
  });
  if (!response.ok) throw new HttpError(response.status);
}

/** The first choice of a customer. */
export const createInterests = (interests: readonly CustomerInterest[]) => save('POST', interests);

const updates = createWriteQueue();

/** Settles with the changes that are still on their way to the service. */
export const waitForUpdates = updates.settled;

/** One change after the other, so that an older choice never overwrites a newer one. What still waits when the customer leaves is dropped. */
export function updateInterests(interests: readonly CustomerInterest[]): Promise<unknown> {
  const stillTheirs = rememberSession();
  return updates.run(() => {
    if (!stillTheirs()) throw new Error('The customer has left.');
    return save('PUT', interests);
  });
}
