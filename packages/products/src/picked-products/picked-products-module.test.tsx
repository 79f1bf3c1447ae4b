/*
 * Renders the slider of picked products the way a composed screen does, by looking the module up
 * under its id, so its registration is covered too. Queries and data are passed as loosely as
 * editors enter them. The cases check which numbers are read, that unusable input leaves the page
 * empty, and that one faulty record does not take the others down.
 */
import { startCore } from '@qv/core';
import { expectConsoleError, passTime, startHost } from '@qv/host-simulator/testing';
import { getComposingModule } from '@qv/integration';
import { render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { initCategoryList } from '../start';

jest.useFakeTimers();

beforeAll(() => {
  startCore();
  initCategoryList();
});

/**
 * The surrounding view stays even if the module draws nothing, so that a test can tell an empty
 * page from a missing one.
 */
const show = (query: object, data: object, surroundings?: Parameters<typeof startHost>[0]) => {
  startHost(surroundings);
  const Module = getComposingModule('QVWobListProductSlider')?.renderComponent;
  render(
    <View testID="page">{Module && <Module moduleData={{ type: 'QVWobListProductSlider', query, data }} />}</View>,
  );
};

test('an editor picks products by their numbers, whatever stands between them', async () => {
  show({ wobList: '649007, 1545732;12' }, { headline: 'Ausgesucht' });
  expect(await screen.findByRole('header', { name: 'Ausgesucht' })).toBeOnTheScreen();
  // Comparing the first three letters checks the order of the products without spelling out their
  // names.
  expect(screen.getAllByText(/Pflegeshampoo|LED-Lampe/).map(({ props }) => String(props.children).slice(0, 3))).toEqual(
    ['Pfl', 'LED'],
  );
});

// A number instead of a string, a string without numbers, and no list at all.
test.each([[{ wobList: 649007 }], [{ wobList: 'none' }], [{}]])('%j shows nothing', async query => {
  show(query, { headline: 'Ausgesucht' });
  // Gives a slider that would turn up late the time to do so; without it the page could be empty
  // merely because nothing has loaded yet.
  await passTime(50);
  expect(screen.getByTestId('page')).toBeEmptyElement();
});

test('a faulty product costs only its own place', async () => {
  expectConsoleError('TypeError');
  const product = (wob: number, more: object) => ({
    wob,
    gtin: wob,
    price: { price: 1, priceLocalized: '1,00 €' },
    ...more,
  });
  // The first record lacks a title and the second has a string for its images. The third has gaps
  // as well, a null subheadline and a null image, but must still be shown.
  const products = {
    1: product(1, { title: null }),
    2: product(2, { title: { tileHeadline: 'Kamm' }, images: 'none' }),
    3: product(3, { title: { tileHeadline: 'Seife', subheadline: null }, images: [null] }),
  };
  show(
    { wobList: '1,2,3' },
    {},
    { routes: { 'GET /products/product/:country/products/tiles/wobs/:wobs': { products } } },
  );
  expect(await screen.findByText('Seife')).toBeOnTheScreen();
});
