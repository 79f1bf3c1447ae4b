import { startCore } from '@qv/core';
import { customers, passTime, type SimulatedHost, startHost } from '@qv/host-simulator/testing';
import { screen, userEvent } from '@testing-library/react-native';
import { initPaybackModule } from '../index';

export const BINDING = '/loyalty-card/tenants/:tenant/customers/:customer/accountbinding';

/** Account page, binding, points: each load starts when the one before it has been drawn. */
export async function settle() {
  for (let load = 0; load < 4; load += 1) await passTime(100);
}

/** Béla, who has bound his card and hasn't agreed to marketing. */
export async function openDashboard(surroundings: Parameters<typeof startHost>[0] = {}) {
  startCore();
  initPaybackModule();
  const host = startHost({ customer: customers.bela, ...surroundings });
  host.account.setBindingState('bound');
  host.show('PaybackScreen');
  await settle();
  host.forget();
  return host;
}

export async function press(role: 'button' | 'link', name: string) {
  await userEvent.press(screen.getByRole(role, { name }));
  await settle();
}

/** Tracking, requests and opened pages in their order, each in a few words. */
export const listDeeds = (host: SimulatedHost) =>
  host.received.flatMap(({ module, name, args: [first, second, , keyword] }) => {
    if (name === 'trackUserAction') return keyword ? `${first} ${keyword}` : `${first}`;
    if (name === 'openExternally') return `open ${first}`;
    if (module !== 'Network' || !`${first}`.includes('accountbinding')) return [];
    return `${name} ${`${first}`.split('/').pop()} ${(second as { body?: string }).body ?? ''}`.trim();
  });
