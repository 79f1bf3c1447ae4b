import useSWR, { mutate, type SWRConfiguration, unstable_serialize } from 'swr';

type Key = string | readonly unknown[];

/** How long an answer counts as fresh. */
export const freshFor = 60_000;

/** What was asked for, or has come, before a view that shows it. */
interface Early { answer: Promise<unknown>; until: number }
const early = new Map<string, Early>();

function keepEarly(key: Key, answer: Promise<unknown>, until: number) {
  for (const [name, entry] of early) if (entry.until < Date.now()) early.delete(name);
  const entry = { answer, until };
  early.set(unstable_serialize(key), entry);
  return entry;
}

function takeEarly(key: Key) {
  const name = unstable_serialize(key);
  const entry = early.get(name);
  early.delete(name);
  return entry && entry.until >= Date.now() ? entry.answer : undefined;
}

/**
 * Loads before a view asks for the same key, which then takes the answer up. Callers share a load that runs or has just succeeded.
 * SWR's own preload would hand out a failure or a half answer until some view takes it up.
 */
export function preload<Answer>(key: Key, load: () => Promise<Answer>, isWhole: (answer: Answer) => boolean = () => true): Promise<Answer> {
  const shared = early.get(unstable_serialize(key));
  if (shared && shared.until >= Date.now()) return shared.answer as Promise<Answer>;
  const answer = load();
  const entry = keepEarly(key, answer, Number.POSITIVE_INFINITY);
  answer.then(result => { entry.until = isWhole(result) ? Date.now() + freshFor : 0; }, () => { entry.until = 0; });
  return answer;
}

/** Hands an answer that came along with another one to the views that will ask for it. */
export function share(key: Key, answer: unknown) {
  keepEarly(key, Promise.resolve(answer), Date.now() + freshFor);
  void mutate(key, answer, { revalidate: false });
}

/** Tells which answer of the cache failed, so that it can be asked for anew. */
class LoadError extends Error {
  readonly key: Key;
  constructor(key: Key, cause: unknown) {
    super(cause instanceof Error ? cause.message : String(cause), { cause });
    this.key = key;
  }
}

/** For error boundaries: the cache would throw a kept failure again at every new try to draw. */
export function forgetFailedLoad(error: unknown) {
  if (error instanceof LoadError) void mutate(error.key, undefined, { revalidate: false });
}

/** Reads an answer that all views with the same key share; without a key nothing is loaded. */
export const useSharedAnswer = <Answer>(key: Key | undefined, load: () => Promise<Answer>, options?: SWRConfiguration<Answer>) =>
  useSWR<Answer>(key, async () => {
    if (!key) throw new Error('Nothing to load.');
    try {
      return await ((takeEarly(key) as Promise<Answer> | undefined) ?? load());
    } catch (error) {
      throw new LoadError(key, error);
    }
  }, options);
