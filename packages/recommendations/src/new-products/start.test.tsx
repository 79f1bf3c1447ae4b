/*
 * Draws the slider through the registry of modules, as registered by `startShop`, and checks its
 * headline and the address it asks for.
 */
import { customers, passTime, startHost } from '@qv/host-simulator/testing';
import { getComposingModule } from '@qv/integration';
import { render, screen } from '@testing-library/react-native';
import { getRequests, startShop } from '../shop.test.setup';

jest.useFakeTimers();
beforeAll(startShop);

const type = 'QVAppRecoSlider';
const Module = (query: object) => getComposingModule(type)?.renderComponent({ moduleData: { type, query } });

test('the headline follows the answer, which a login asks for anew', async () => {
  const host = startHost();
  render(<Module {...{ businessType: 'Neuheiten' }} />);
  await passTime(100);
  expect(screen.getByText('Neu im Sortiment')).toBeOnTheScreen();
  host.logIn(customers.anna);
  await passTime(100);
  expect(screen.getByText('Neuheiten für Dich')).toBeOnTheScreen();
  // One request as a guest and one after the login: the guest's answer must not be used again for
  // the customer.
  expect(getRequests(host, '/neuheiten')).toHaveLength(2);
});

// The `&` and `=` in `mix` must arrive encoded, or they would start a parameter of their own. The
// last case differs in its first letter alone and sends no request.
test.each([
  [{ businessType: 'Neuheiten' }, ['mix=none&personalizationCategoryLevel=middle_category']],
  [
    { businessType: 'Neuheiten', mix: 'a&b=c', personalizationCategoryLevel: 'x' },
    ['mix=a%26b%3Dc&personalizationCategoryLevel=x'],
  ],
  [{ businessType: 'neuheiten' }, []],
])('the query %j asks for %j', async (query, asked) => {
  const host = startHost({ locale: 'de-AT' });
  render(<Module {...query} />);
  await passTime(100);
  expect(getRequests(host, '/neuheiten')).toEqual(
    asked.map(rest => `/recommendations/public/at/recommendations/neuheiten?with_fallback=true&${rest}`),
  );
});
