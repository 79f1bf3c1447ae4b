// What stays in memory of grids and product pages that have been closed.
const LIMIT = 1.1;

/** In the page: opens a grid, from it a product, and goes back twice. */
async function visit() {
  // Looks only in surfaces that aren't hidden, so a grid covered by a product page isn't found.
  // With an empty selector it finds the visible surface itself.
  const find = selector => document.querySelector(`.surface:not([hidden]) ${selector}`);
  const tile = '[data-testid=product-grid] [role=button][aria-label*=Preis]';
  host.open('ProductOverviewLauncher', '', JSON.stringify({ queryParams: { query: 'shampoo' } }));
  await probe.until(() => find(tile), 'the grid');
  await probe.settle(2);
  find(tile).click();
  // The key tells that the product page is in front, the text that its content has been drawn too.
  const isProductShown = () =>
    host.front.key === 'ProductDetailLauncher' && find('')?.textContent.includes('Infos zum Produkt');
  await probe.until(isProductShown, 'the product page');
  await probe.settle(2);
  host.close();
  await probe.until(() => find(tile), 'the grid to return');
  host.close();
  await probe.until(() => !find(''), 'the grid to close');
}

/**
 * Visits add up on the same phone: the second weighing also holds what the first visits left.
 */
async function weighAfter(phone, visits) {
  for (let left = visits; left > 0; left -= 1) await phone.evaluate(visit);
  // The simulator's log is no memory of the app.
  await phone.evaluate('probe.settle(60).then(host.forget)');
  // Collected first, so that only what is still reachable is weighed, not garbage that happens to
  // lie about.
  const session = await phone.context().newCDPSession(phone);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  if (!(usedSize > 0)) throw new Error("The browser didn't tell its memory");
  return usedSize / 2 ** 20;
}

module.exports = (withPhone, isShort) =>
  withPhone(async (phone, start) => {
    // The first weight comes after some visits, not none, so what is loaded just once is in both.
    // In a full run 5 visits are weighed, then 45 more.
    const [few, many] = isShort ? [2, 4] : [5, 50];
    await start({ customer: 'anna', delay: 0 });
    const before = await weighAfter(phone, few);
    const after = await weighAfter(phone, many - few);
    return [
      {
        what: `memory after opening and closing grid and product page ${many} times, against ${few} times`,
        figure: `${(after / before).toFixed(2)} times`,
        limit: LIMIT,
        isMet: after / before <= LIMIT,
        details: [`${after.toFixed(1)} to ${before.toFixed(1)} MB`],
      },
    ];
  });
