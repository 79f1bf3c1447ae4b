// What a late page of a grid costs against the second.
const LIMIT = 1.2;

/** In the page: a search without end, made of the sample's first page. A later page comes when `append` lets it. */
function makeUpPages() {
  let sample;
  let release;
  let lastName;
  // No article comes twice: what the app remembers of it would make its page cheaper.
  let nextWob = 9_000_000;
  host.answer({
    'GET /product-search/:country/search': async ({ query, usually }) => {
      const currentPage = Number(query.get('currentPage'));
      if (currentPage === 0) sample = await usually();
      else await new Promise(resolve => (release = resolve));
      const products = Array.from({ length: sample.pageSize }, (_, index) => {
        const wob = nextWob++;
        return { ...sample.products[index % sample.products.length], wob, gtin: wob, name: `Made-up-${wob}` };
      });
      lastName = products.at(-1).name;
      return { ...sample, products, currentPage, totalPages: 100, count: 100 * sample.pageSize };
    },
  });

  /** Scrolls until the last product is drawn and the next page is asked for. */
  async function readToEnd() {
    const isAtEnd = () => lastName && document.querySelector(`[aria-label^="${lastName}"]`);
    await probe.until(() => {
      if (isAtEnd() && release) return true;
      if (document.querySelector('[aria-label^="Made-up"]')) probe.scrollToEnd();
      return false;
    }, 'the end of the page');
  }

  probe.openGrid = () => {
    [release, lastName] = [];
    host.open('ProductOverviewLauncher', '', JSON.stringify({ queryParams: { query: 'dusch' } }));
    return readToEnd();
  };
  probe.append = () => {
    // The simulator's log grows, and is no work of the app.
    host.forget();
    release();
    [release, lastName] = [];
    return readToEnd();
  };
}

/** Brings a grid to the end of the page before `page`. */
async function prepare(phone, page) {
  await phone.evaluate(makeUpPages);
  // Code that runs for the first time is slow, which would flatter the late page.
  if (page === 2)
    await phone.evaluate('probe.openGrid().then(probe.append).then(host.close).then(() => probe.settle(5))');
  await phone.evaluate('probe.openGrid()');
  for (let next = 2; next < page; next += 1) await phone.evaluate('probe.append()');
  await phone.evaluate('probe.settle(60)');
  const session = await phone.context().newCDPSession(phone);
  await session.send('HeapProfiler.collectGarbage');
  // The thread's own time: what it waits for a busy machine doesn't count.
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  return async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration').value * 1000;
  };
}

/** All grids append at the same moment, each on a phone of its own, so that a busy machine slows them alike. */
function timePages(withPhone, pages) {
  let unready = pages.length;
  let go;
  const allReady = new Promise(resolve => (go = resolve));
  const time = page => async (phone, start) => {
    await start({ customer: 'anna', delay: 0 });
    const readClock = await prepare(phone, page);
    unready -= 1;
    if (unready === 0) go();
    await allReady;
    const before = await readClock();
    await phone.evaluate('probe.append().then(() => probe.settle(10))');
    const millis = (await readClock()) - before;
    if (!(millis > 0)) throw new Error("The browser's clock didn't move");
    return Math.round(millis);
  };
  return Promise.all(pages.map(page => withPhone(time(page))));
}

const median = numbers => [...numbers].sort((a, b) => a - b)[Math.floor(numbers.length / 2)];

module.exports = async (withPhone, isShort) => {
  const [latePage, runs] = isShort ? [3, 1] : [20, 5];
  const times = await timePages(withPhone, [...Array(runs).fill(2), ...Array(runs).fill(latePage)]);
  const [early, late] = [times.slice(0, runs), times.slice(runs)];
  const ratio = median(late) / median(early);
  return [
    {
      what: `appending and drawing page ${latePage} of a grid, against page 2`,
      figure: `${ratio.toFixed(2)} times`,
      limit: LIMIT,
      isMet: ratio <= LIMIT,
      details: [`the medians of ${late.join(', ')} ms and of ${early.join(', ')} ms`],
    },
  ];
};
