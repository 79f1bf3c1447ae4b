// Which requests go out more than once while a screen opens, over every row of the table of screens.
const table = require('../../host-simulator/src/screens.json');

/** Repeated on purpose. */
const known = [
  {
    screen: /CouponCenterScreen$/,
    request: /^GET \/coupons\/v3\/coupons$/,
    times: 2,
    reason: 'the center always asks for a fresh list, and shares the load of an empty device only while that runs',
  },
  {
    screen: /Launcher$/,
    request: /^GET \/retail-media\/.*type=impression/,
    times: Number.POSITIVE_INFINITY,
    reason: 'a grid reports all the tiles in view whenever these change, so an ad that stays is reported again',
  },
];

/**
 * Waits until the row's text or placeholder is visible, then returns the network calls that the
 * host has logged, one string for each.
 */
async function listRequests(phone, shows) {
  const surface = phone.locator('.surface');
  await surface.getByText(shows).or(surface.getByPlaceholder(shows)).filter({ visible: true }).first().waitFor();
  const calls = await phone.evaluate(async () => {
    // Longer than the second after which some screens ask again.
    await probe.settle(80);
    return host.received.filter(({ module }) => module === 'Network');
  });
  // Scheme and host are cut off and the body is kept, so two calls to one address with different
  // bodies don't count as a repeat.
  return calls.map(({ name, args: [url, { body }] }) =>
    `${name} ${url.replace(/^\w+:\/\/[^/]+/, '')} ${body ?? ''}`.trim(),
  );
}

/**
 * Gives one entry for each request seen more than once: of A, A, B only A, with `times` 2. A rule
 * excuses no more than its own `times`, so a third call for the coupons list would come back
 * without a reason.
 */
function findRepeats(screen, requests) {
  return [...new Set(requests)].flatMap(request => {
    const times = requests.filter(other => other === request).length;
    const rule = known.find(one => one.screen.test(screen) && one.request.test(request) && times <= one.times);
    return times > 1 ? { screen, request, times, reason: rule?.reason } : [];
  });
}

module.exports = async (withPhone, isShort) => {
  const rows = isShort ? table.filter(({ key }) => key === 'CartScreen') : table;
  // One iterator for all phones: each takes the next row when it is done with its last, and no row
  // is opened twice. The array itself would give every phone all the rows.
  const [queue, repeats] = [rows.values(), []];
  let count = 0;
  async function openRows(phone, start) {
    for (const { key, payload, customer = '', shows } of queue) {
      await start({ screen: key, payload, customer });
      const requests = await listRequests(phone, shows);
      // Added after the `await`, in a step of its own. Within one expression the old count would
      // be read before waiting, and what other phones add meanwhile would be lost.
      count += requests.length;
      repeats.push(...findRepeats(key, requests));
    }
  }
  await Promise.all(Array.from({ length: isShort ? 1 : 4 }, () => withPhone(openRows)));
  // Without this, a run that saw nothing would pass with 0 repeats.
  if (count === 0) throw new Error('No request of any screen was seen');

  const unknown = repeats.filter(({ reason }) => !reason);
  const describe = ({ screen, request, times, reason }) =>
    reason ? `known, ${screen}: ${reason}` : `${screen} asks ${times} times: ${request}`;
  return [
    {
      what: 'requests repeated without a reason while a screen opens',
      figure: `${unknown.length} of ${count} in ${rows.length} openings`,
      limit: 0,
      isMet: unknown.length === 0,
      details: [...new Set(repeats.map(describe))].sort(),
    },
  ];
};
