import type { SelectedStore } from '@qv/core';
import type { Customer } from './customers';

/** Everything about the phone, its customer and its surroundings that somebody who tries the app can change. */
export interface Surroundings {
  customer?: Customer;
  locale: string;
  isOnline: boolean;
  environment: string;
  selectedStore?: SelectedStore;
  abTestGroups: Record<string, string>;
  /** Consent by the template id of the service that asks for it. */
  consents: Record<string, boolean>;
  features: Record<string, boolean>;
}

export const initialSurroundings: Surroundings = {
  locale: 'de-DE',
  isOnline: true,
  environment: 'test',
  abTestGroups: {},
  consents: {},
  features: { hasCustomerCard: true },
};
