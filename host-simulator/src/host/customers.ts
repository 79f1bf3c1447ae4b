import type { SelectedStore } from '@qv/core';

export interface Customer {
  id: string;
  name: string;
  paybackAccountId?: string;
  hasLumeno: boolean;
}

export const customers: Record<string, Customer> = {
  anna: { id: '100001', name: 'Anna Lindner', paybackAccountId: '3083400000000017', hasLumeno: true },
  bela: { id: '100002', name: 'Béla Moritz', hasLumeno: false },
};

export const stores: SelectedStore[] = [
  {
    storeId: '1204',
    storeNumber: '1204',
    name: 'qv-Markt',
    address: { name: 'qv-Markt', street: 'Kaiserstraße 41', zip: '76133', city: 'Karlsruhe' },
    storeModeEnabled: true,
  },
  {
    storeId: '0317',
    storeNumber: '0317',
    name: 'qv-Markt',
    address: { name: 'qv-Markt', street: 'Lindenallee 8', zip: '50667', city: 'Köln' },
    storeModeEnabled: true,
  },
];
