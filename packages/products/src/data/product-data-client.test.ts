/*
 * Sends the client's calls to a simulated host and checks both sides: the address that goes out
 * and the answer that comes back. Each test starts a host with just the routes that it needs.
 */
import { startCore } from '@qv/core';
import { complete, refuse, startHost } from '@qv/host-simulator/testing';
import { initCategoryList } from '../start';
import { pdsClient } from './product-data-client';

startCore();
initCategoryList();

const tiles = 'GET /products/product/DE/products/tiles/wobs/:wobs';

test("asks without the customer's token, and encodes what comes from outside", async () => {
  const host = startHost({
    routes: { [tiles]: { products: {} }, 'GET /products/product/DE/products/detail/gtin/:gtin': { wob: 1 } },
  });
  expect(await pdsClient.getTilesByWob('DE', [123, 456])).toMatchObject({
    data: { products: {} },
    response: { status: 200 },
  });
  // Slash, question mark, ampersand and hash all arrive escaped, so the whole text stays one piece
  // of the path and adds no query.
  expect(await pdsClient.getDetailPageByGtin('DE', '../wob/1?x=&y#z')).toMatchObject({ data: { wob: 1 } });
  expect(host.calls('Network', 'GET')).toEqual([
    [
      expect.stringMatching(/\/product\/DE\/products\/tiles\/wobs\/123%2C456$/),
      expect.objectContaining({ authorizationMode: 'none' }),
    ],
    [expect.stringMatching(/\/gtin\/..%2Fwob%2F1%3Fx%3D%26y%23z$/), expect.anything()],
  ]);
});

test('tells an error of the service from a call that failed', async () => {
  // `complete` ends the call with a status, which resolves to an `error`; `refuse` lets the host
  // fail the call, which rejects.
  startHost({ routes: { [tiles]: complete(404, { message: 'unknown' }) } });
  expect(await pdsClient.getTilesByWob('DE', [1])).toEqual({
    error: { message: 'unknown' },
    response: expect.objectContaining({ status: 404 }),
  });
  startHost({ routes: { [tiles]: refuse(500) } });
  await expect(pdsClient.getTilesByWob('DE', [1])).rejects.toMatchObject({ code: '500' });
});

test('sends the parameters of the older operations', async () => {
  const host = startHost({ routes: { 'GET /products/product/2000/products/gtins/:gtins': [] } });
  // A list repeats its name, an object puts its key in brackets, and undefined or an empty list
  // leaves no trace in the address.
  await pdsClient.getProductsByGTINs('2000', [1, 2], {
    view: 'a&b',
    fields: ['x', 'y'],
    filter: { inStock: true },
    nothing: undefined,
    none: [],
  });
  expect(host.calls('Network', 'GET')).toEqual([
    [expect.stringMatching(/1%2C2\?view=a%26b&fields=x&fields=y&filter\[inStock\]=true$/), expect.anything()],
  ]);
});
