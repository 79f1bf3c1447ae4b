import {
  createWriteQueue,
  fetch,
  type HostResponse,
  type RequestOptions,
  rememberSession,
  UrlProvider,
} from '@qv/core';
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

async function request(task: string, path: string, options?: RequestOptions): Promise<HostResponse> {
  const response = await fetch(`${UrlProvider.readUrl(INTERESTS_URL_KEY)}/fieldofinterest${path}`, options);
  if (!response.ok) throw new Error(`Failed to ${task}. Received status code (${response.status})`);
  return response;
}

export async function fetchIsInterestsEnabled(): Promise<boolean> {
  const response = await request('fetch customer activities', '/enabled');
  return Boolean(((await response.json()) as { enabled?: boolean }).enabled);
}

/** Interests that this app has no picture for are left out. */
const convert = (interests: CustomerInterest[]) =>
  interests.filter(interest => interest !== null && knownKeys.includes(interest.key));

export async function fetchCustomerInterests(): Promise<CustomerInterest[]> {
  const response = await request('fetch customer interests', '');
  return convert((await response.json()) as CustomerInterest[]);
}

const save = (method: string, interests: readonly CustomerInterest[]) =>
  request('save customer interests', '', {
    method,
    headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
    body: JSON.stringify(interests),
  });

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
