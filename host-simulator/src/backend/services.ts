import type { Routes } from './routes';

export interface Backend {
  /** What `make` makes, once for each phone: the state that several services, or a page of the host, share. */
  use: <T>(make: (backend: Backend) => T) => T;
}

/** Makes its routes anew for each phone, and with them whatever it remembers. */
export type SampleService = (backend: Backend) => Routes;

export function createBackend(services: readonly SampleService[]) {
  const made = new Map<unknown, unknown>();
  const backend: Backend = {
    use<T>(make: (backend: Backend) => T) {
      if (!made.has(make)) made.set(make, make(backend));
      return made.get(make) as T;
    },
  };
  const claimed = services.flatMap(service => Object.entries(service(backend)));
  const shapes = claimed.map(([route]) => route.replace(/:[^/]+/g, ':'));
  const twice = claimed.find((_, index) => shapes.lastIndexOf(shapes[index] ?? '') !== index);
  if (twice) throw new Error(`Two services claim ${twice[0]}.`);
  return { ...backend, routes: Object.fromEntries(claimed) };
}

/** Whose state is meant; every request is one. */
export interface Shopper {
  customerId?: string;
  locale: string;
}

/** One value for each customer, or the guest, in each country; made when first asked for, and changed in place. */
export function perShopper<T extends object>(make: (shopper: Shopper) => T) {
  const values = new Map<string, T>();
  return (shopper: Shopper): T => {
    const key = `${shopper.customerId}/${shopper.locale.split('-').at(-1)}`;
    const value = values.get(key) ?? make(shopper);
    values.set(key, value);
    return value;
  };
}
