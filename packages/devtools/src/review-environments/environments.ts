/*
 * Loads the review environments, reduces the service's records to one entry per slug, and derives
 * the filter options from the result. A failed request, an answer that is no list or a kept record
 * without organisation rejects the whole load, never a part of it. `RELEASE` does not come from
 * the service and is not in the loaded list.
 */
import { AuthorizationMode, COMPOSER_ENVIRONMENTS_URL, fetch } from '@qv/core';
import type { SelectOption } from '@qv/design-system';

export interface ReviewEnvironment {
  reviewSlug: string;
  orgName: string;
  title: string;
}

export interface Environments {
  environments: ReviewEnvironment[];
  /** What the list can be narrowed to. */
  orgs: SelectOption[];
}

/**
 * Each field is optional because the answer is not checked before `toEnvironments` goes through
 * it.
 */
interface EnvironmentRecord extends Partial<ReviewEnvironment> {
  lastOperationName?: string;
}

export const RELEASE: ReviewEnvironment = { reviewSlug: 'rls', orgName: 'rls', title: 'rls release' };
/**
 * Its value doubles as the sign for "no filter" in `filterByOrg`.
 */
export const ALL_ORGS: SelectOption = { key: 'default', value: 'default', label: 'Nach Domäne filtern' };

/** The service tells of every operation, so a slug can come more than once: its first record that is no removal counts. */
function toEnvironments(records: EnvironmentRecord[]): ReviewEnvironment[] {
  const bySlug = new Map<string, ReviewEnvironment>();
  for (const { reviewSlug, orgName, title, lastOperationName } of records) {
    // A removal is skipped without noting its slug, so a later record can still add it: `c2` with
    // `DELETE`, then `c2` "Vouchers", lists "Vouchers". A removal after a kept record changes
    // nothing.
    if (!reviewSlug || bySlug.has(reviewSlug) || lastOperationName === 'DELETE') continue;
    // Checked after the skip, so a removal may lack its organisation.
    if (typeof orgName !== 'string') throw new Error(`The environment ${reviewSlug} has no organisation.`);
    // `||` rather than `??`, so an empty title also gives way to the slug.
    bySlug.set(reviewSlug, { reviewSlug, orgName, title: title || reviewSlug });
  }
  // `localeCompare` puts "cart" before "Search", which plain string order would not. Within one
  // organisation the order of the records stays.
  return [...bySlug.values()].sort((first, second) => first.orgName.localeCompare(second.orgName));
}

export async function fetchEnvironments(): Promise<Environments> {
  const response = await fetch(`${COMPOSER_ENVIRONMENTS_URL}/api/environments`, {
    authorizationMode: AuthorizationMode.none,
  });
  const records = await response.json();
  // An error answer can be valid JSON too, such as an object with a message.
  if (!Array.isArray(records)) throw new Error('The environments are no list.');
  const environments = toEnvironments(records);
  // The environments are sorted already and a `Set` keeps the order of insertion, so the options
  // come out sorted.
  const orgNames = [...new Set(environments.map(({ orgName }) => orgName))];
  return { environments, orgs: [ALL_ORGS, ...orgNames.map(name => ({ key: name, value: name, label: name }))] };
}

export const filterByOrg = (environments: ReviewEnvironment[], filter = ALL_ORGS.value) =>
  filter === ALL_ORGS.value ? environments : environments.filter(({ orgName }) => orgName === filter);
