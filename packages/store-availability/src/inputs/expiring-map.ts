import { isYoungerThan } from '@qv/core';

export const ONE_MINUTE = 60_000;
export const TEN_MINUTES = 10 * ONE_MINUTE;
export const ONE_HOUR = 60 * ONE_MINUTE;
export const ONE_DAY = 24 * ONE_HOUR;

/** A map whose entries go a fixed time after they were stored; reading renews nothing. */
export class ExpiringMap<Value> {
  readonly #lifetime: number;
  readonly #entries = new Map<string, { value: Value; storedAt: number }>();

  constructor(lifetime: number) {
    this.#lifetime = lifetime;
  }

  #isAlive({ storedAt }: { storedAt: number }) {
    return isYoungerThan(this.#lifetime, storedAt);
  }

  get(key: string) {
    const entry = this.#entries.get(key);
    return entry && this.#isAlive(entry) ? entry.value : undefined;
  }

  set(key: string, value: Value) {
    // Entries stand in the order of their age, so the expired ones lead.
    for (const [oldKey, entry] of this.#entries) {
      if (this.#isAlive(entry)) break;
      this.#entries.delete(oldKey);
    }
    this.#entries.delete(key);
    this.#entries.set(key, { value, storedAt: Date.now() });
  }

  delete(key: string) {
    this.#entries.delete(key);
  }

  clear() {
    this.#entries.clear();
  }
}
