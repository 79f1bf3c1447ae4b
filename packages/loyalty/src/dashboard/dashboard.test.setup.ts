import { startCore } from '@qv/core';
import { customers, passTime, type SimulatedHost, startHost } from '@qv/host-simulator/testing';
import { screen, userEvent } from '@testing-library/react-native';
import { initPaybackModule } from '../index';

export const BINDING = '/loyalty-card/tenants/:tenant/customers/:customer/accountbinding';

/** Béla, who has bound his card and hasn't agreed to marketing. */
export async function openDashboard(surroundings: Parameters<typeof startHost>[0] = {}) {
  startCore();
  initPaybackModule();
  const host = startHost({ customer: customers.bela, ...surroundings });
  host.account.setBindingState('bound');
  host.show('PaybackScreen');
  await passTime(100);
  host.forget();
  return host;
}

export async function press(role: 'button' | 'link', name: string) {
  await userEvent.press(screen.getByRole(role, { name }));
  await passTime(100);
}

/** Tracking, requests and opened pages in their order, each in a few words. */
export const listDeeds = (host: SimulatedHost) =>
  host.received.flatMap(({ module, name, args: [first, second, , keyword] }) => {
    if (name === 'trackUserAction') return keyword ? `${first} ${keyword}` : `${first}`;
    if (name === 'openExternally') return `open ${first}`;
    if (module !== 'Network' || !`${first}`.includes('accountbinding')) return [];
    return `${name} ${`${first}`.split('/').pop()} ${(second as { body?: string }).body ?? ''}`.trim();
  });
