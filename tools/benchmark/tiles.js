// Which tiles of a grid have any part drawn again for one press.
const grid = { screen: 'ProductOverviewLauncher', payload: { queryParams: { query: 'shampoo' } }, customer: 'anna' };

/**
 * Each `find` gets the grid's locator, and the first match in it is pressed.
 */
const presses = [
  { what: 'one heart', find: tiles => tiles.getByTestId('shoppinglist_heart') },
  { what: 'one add to cart', find: tiles => tiles.getByRole('button', { name: /Warenkorb/, disabled: false }) },
  { what: 'one coupon activation', find: tiles => tiles.getByTestId('activateButtonTestId') },
];

async function countTiles(phone, { what, find }) {
  const button = find(phone.getByTestId('product-grid')).first();
  await button.waitFor();
  // Ads and coupons come late, and move the tiles.
  await phone.evaluate('probe.settle(50)');
  await button.scrollIntoViewIfNeeded();
  await phone.evaluate('probe.settle(50)');
  // All in one turn of the page: nothing can be drawn between the start of watching and the click,
  // and the log then holds only calls made since.
  await button.evaluate(element => {
    probe.watchTiles(element);
    host.forget();
    element.click();
  });
  // A press counts as sent once a writing request is logged; a GET doesn't end the wait.
  await phone.waitForFunction(() => ['POST', 'PUT', 'DELETE'].some(method => host.calls('Network', method).length > 0));
  const { own, before, after, drawn } = await phone.evaluate('probe.settle(50).then(probe.stop)');
  // If the pressed tile itself went unnoticed, a figure of 0 for the others would prove nothing.
  if (!drawn.includes(own)) throw new Error(`Not even the pressed tile was seen to be drawn for ${what}`);

  // Tiles that weren't mounted before the press are left out, as they have to be drawn for the
  // first time anyway.
  const others = drawn.filter(tile => tile !== own && tile in before);
  const moved = others.filter(tile => before[tile] !== after[tile]);
  return {
    what: `other tiles drawn again for ${what}`,
    figure: `${others.length} of ${Object.keys(before).length - 1}`,
    limit: 0,
    isMet: others.length === 0,
    details:
      moved.length > 0
        ? [`${moved.length} of them have moved to another place, as the pressed tile has left the grid`]
        : [],
  };
}

module.exports = withPhone =>
  withPhone(async (phone, start) => {
    const figures = [];
    for (const press of presses) {
      // Afresh for each: a button goes on changing for a while after its press.
      await start(grid);
      figures.push(await countTiles(phone, press));
    }
    return figures;
  });
