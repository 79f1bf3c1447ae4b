import type { SelectedStore } from '@qv/core';

export interface Address {
  street: string;
  zip: string;
  city: string;
}

export interface Customer {
  id: string;
  name: string;
  /** The main address. */
  address?: Address;
  /** What the loyalty card holds, bound or not. */
  points?: number;
  hasLumeno: boolean;
}

/** What express delivery makes of an address. */
export const postalCodes = { delivered: '76135', bookedUp: '50823', smallOrders: '79098', notServed: '28195' };

/** They differ in everything personal, here and in every service, so that a leak from one to the other shows. */
export const customers: Record<string, Customer> & Record<'anna' | 'bela', Customer> = {
  anna: {
    id: '100001',
    name: 'Anna Lindner',
    address: { street: 'Gartenweg 12', zip: postalCodes.delivered, city: 'Karlsruhe' },
    points: 2860,
    hasLumeno: true,
  },
  bela: {
    id: '100002',
    name: 'Béla Moritz',
    address: { street: 'Am Mühlbach 3', zip: postalCodes.bookedUp, city: 'Köln' },
    points: 1234,
    hasLumeno: false,
  },
};

const store = (storeId: string, street: string, zip: string, city: string) =>
  ({
    storeId,
    storeNumber: storeId,
    name: 'qv-Markt',
    address: { name: 'qv-Markt', street, zip, city },
    storeModeEnabled: true,
  }) satisfies SelectedStore;

/** In the first all is well; the others are for the services to find fault with. */
export const stores = [
  store('1204', 'Kaiserstraße 41', '76133', 'Karlsruhe'),
  store('0317', 'Lindenallee 8', '50667', 'Köln'),
  store('2158', 'Marktplatz 5', '79098', 'Freiburg'),
  store('0842', 'Hafenstraße 27', '28195', 'Bremen'),
] as const;
