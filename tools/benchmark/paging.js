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

async function timePages(phone, latePage) {
  const session = await phone.context().newCDPSession(phone);
  // The thread's own time: what it waits for a busy machine doesn't count.
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  async function readClockAtRest() {
    await phone.evaluate('probe.settle(10)');
    const { metrics } = await session.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration').value * 1000;
  }
  async function timePage() {
    const before = await readClockAtRest();
    await phone.evaluate('probe.append()');
    return (await readClockAtRest()) - before;
  }

  await phone.evaluate(makeUpPages);
  // Code that runs for the first time is slow, which would flatter the late page.
  await phone.evaluate('probe.openGrid().then(probe.append).then(probe.append).then(host.close)');
  await phone.evaluate('probe.settle(5).then(probe.openGrid)');
  const early = await timePage();
  for (let page = 3; page < latePage; page += 1) await phone.evaluate('probe.append()');
  const late = await timePage();
  if (!(early > 0 && late > 0)) throw new Error("The browser's clock didn't move");
  return { early, late };
}

module.exports = async (withPhone, isShort) => {
  const [latePage, length] = isShort ? [3, 1] : [20, 5];
  async function run(phone, start) {
    await start({ customer: 'anna', delay: 0 });
    return timePages(phone, latePage);
  }
  const runs = await Promise.all(Array.from({ length }, () => withPhone(run)));
  const median = runs.map(({ early, late }) => late / early).sort((a, b) => a - b)[Math.floor(length / 2)];
  return [
    {
      what: `appending and drawing page ${latePage} of a grid, against page 2`,
      figure: `${median.toFixed(2)} times`,
      limit: LIMIT,
      isMet: median <= LIMIT,
      details: [
        `the median of ${runs.map(({ early, late }) => `${late.toFixed(0)} to ${early.toFixed(0)}`).join(', ')} ms`,
      ],
    },
  ];
};
