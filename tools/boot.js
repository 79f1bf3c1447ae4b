// Starts a phone bundle in a bare context with the simulated host: draws every row of the table of screens, and compares its start with bare React Native.
const { execFileSync } = require('node:child_process');
const fs = require('node:fs');
const path = require('node:path');
const { setTimeout: wait } = require('node:timers/promises');
const { pathToFileURL } = require('node:url');
const vm = require('node:vm');
const { removeWhatThePhoneLacks } = require('./phone-engine');
const { findFaults, watchModules } = require('./start-rules');
const rows = require('../host-simulator/src/screens.json');

/**
 * Normally the platform's name and the paths of two bundles. In a child process `os` is `--time`
 * and `app` holds the JSON of one start.
 */
const [os, app, bare] = process.argv.slice(2);
const size = { width: 390, height: 844, scale: 2, fontScale: 1, densityDpi: 320 };
/**
 * What native modules answer to `getConstants`, by module name. A quiet module without an entry
 * answers with an empty record.
 */
const constants = {
  PlatformConstants: {
    isTesting: false,
    reactNativeVersion: { major: 0, minor: 86, patch: 3 },
    Version: 34,
    osVersion: '18.0',
    systemName: 'iOS',
    interfaceIdiom: 'phone',
    forceTouchAvailable: false,
  },
  DeviceInfo: { Dimensions: { window: size, screen: size, windowPhysicalPixels: size, screenPhysicalPixels: size } },
  SourceCode: { scriptURL: 'file:///app.bundle' },
  RNCSafeAreaContext: {
    initialWindowMetrics: {
      frame: { x: 0, y: 0, width: 390, height: 844 },
      insets: { top: 0, left: 0, right: 0, bottom: 0 },
    },
  },
  I18nManager: { isRTL: false, doLeftAndRightSwapInRTL: true },
};
const hostViews = {
  QvImageView: { NativeProps: { uri: 'string' } },
  HintScreenView: {
    NativeProps: {
      image: 'string',
      title: 'string',
      descriptionText: 'string',
      buttonText: 'string',
      benefits: 'array',
    },
  },
  FilterBarButton: { NativeProps: { isActive: 'boolean' } },
};

/** The renderer's native side: its nodes as plain objects. */
function createRenderer(show) {
  // A clone gets a children array of its own, so appending to it leaves the tree that was drawn
  // before as it was.
  const clone = (node, props, children) => ({
    ...node,
    props: { ...node.props, ...props },
    children: children ?? [...node.children],
  });
  const nothing = () => {};
  return {
    createNode: (tag, viewName, _root, props, handle) => ({ tag, viewName, props, handle, children: [] }),
    cloneNode: node => clone(node),
    cloneNodeWithNewChildren: node => clone(node, {}, []),
    cloneNodeWithNewProps: clone,
    cloneNodeWithNewChildrenAndProps: (node, props) => clone(node, props, []),
    appendChild(parent, child) {
      parent.children.push(child);
      return parent;
    },
    createChildSet: () => [],
    appendChildToSet(set, child) {
      set.push(child);
    },
    // React hands over the whole set of top nodes for each commit, so the newest set is the
    // complete screen.
    completeRoot(_root, set) {
      show(set);
    },
    registerEventHandler: nothing,
    measure: nothing,
    measureInWindow: nothing,
    measureLayout: nothing,
    setNativeProps: nothing,
    dispatchCommand: nothing,
    sendAccessibilityEvent: nothing,
    getBoundingClientRect: () => [0, 0, 390, 844],
    findNodeAtPoint: nothing,
    setIsJSResponder: nothing,
    configureNextLayoutAnimation: nothing,
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };
}

/** Evaluates a bundle; `open` then shows a screen as the host app does. */
function start(file, createHost, { source = fs.readFileSync(file, 'utf8'), cachedData, noteModule, throws } = {}) {
  const callable = {};
  const errors = [];
  let hasThrown = false;
  let tree = [];
  let drawn;
  const firstDrawing = new Promise(resolve => {
    drawn = resolve;
  });
  // Events go through the emitter that the bundle registers. Those sent before that are dropped.
  const host = createHost((event, payload) => callable.RCTDeviceEventEmitter?.().emit(event, payload));
  // Stands for a native module that the host doesn't simulate: any method can be called and
  // returns nothing. `then` must be undefined, or an `await` on the module would take it for a
  // promise and never end; `$$typeof` is what React looks at to tell its elements.
  const quiet = name =>
    new Proxy(
      {},
      {
        get: (_, key) =>
          key === 'getConstants'
            ? () => constants[name] ?? {}
            : key === '$$typeof' || key === 'then'
              ? undefined
              : () => undefined,
      },
    );
  const modules = {
    NativeMicrotasksCxx: { queueMicrotask },
    NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => () => false }),
    // iOS answers with a pair, Android with a record.
    ImageLoader: { getSize: async () => Object.assign([64, 64], { width: 64, height: 64 }) },
    PermissionsAndroid: { checkPermission: async () => false },
    PushNotificationManager: { checkPermissions: answer => answer({}), addListener() {}, removeListeners() {} },
    ...host.modules,
  };
  const nativeModule = name => {
    modules[name] ??= quiet(name);
    return modules[name];
  };
  // An error that the row expects is only noted, provided it isn't fatal. Anything else goes into
  // `errors` and fails the row.
  const fail = (error, isFatal) => {
    if (throws && !isFatal && String(error).includes(throws)) {
      hasThrown = true;
      return true;
    }
    errors.push(error);
    console.error(error);
    return true;
  };
  // A new context has the language's own globals only; timers, `console` and the native side have
  // to be handed in.
  const context = {
    console,
    setTimeout,
    clearTimeout,
    setInterval,
    clearInterval,
    setImmediate,
    clearImmediate,
    queueMicrotask,
    performance,
    requestAnimationFrame: draw => setTimeout(() => draw(performance.now()), 16),
    cancelAnimationFrame: clearTimeout,
    nativePerformanceNow: () => performance.now(),
    // Levels above 1 are warnings and errors. They go to the error output, which keeps the
    // standard output of a timed child free for its JSON.
    nativeLoggingHook: (message, level) => level > 1 && console.error(message),
    nativeModuleProxy: new Proxy({}, { get: (_, name) => (typeof name === 'string' ? nativeModule(name) : undefined) }),
    __turboModuleProxy: nativeModule,
    nativeFabricUIManager: createRenderer(set => {
      // Each commit replaces the tree, but only the first settles `firstDrawing`; later calls of
      // `drawn` do nothing.
      tree = set;
      drawn();
    }),
    // How the renderer learns of views that only the host knows.
    RN$LegacyInterop_UIManager_getConstants: () => hostViews,
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => [],
    RN$LegacyInterop_UIManager_getConstantsForViewManager: name => hostViews[name],
    __nativeComponentRegistry__hasComponent: () => true,
    nativeRuntimeScheduler: require('scheduler'),
    RN$Bridgeless: true,
    RN$enableMicrotasksInReact: true,
    RN$registerCallableModule: (name, factory) => {
      callable[name] = factory;
    },
    RN$handleException: fail,
    noteModule,
  };
  context.global = context.globalThis = context.window = context;
  vm.createContext(context);
  // Has to run before the bundle, which may look for these features as soon as it is evaluated.
  vm.runInContext(`(${removeWhatThePhoneLacks})()`, context);
  // Built before the clock starts, so `millis` is the time of running the script. Rejected cache
  // data would otherwise go unnoticed: the source would be compiled instead, and the figure would
  // mean something else.
  const script = new vm.Script(source, { filename: file, cachedData });
  if (script.cachedDataRejected) throw new Error(`What was compiled ahead doesn't fit ${file}`);
  const begun = performance.now();
  script.runInContext(context);
  const millis = performance.now() - begun;
  // React Native has put its own in place by now, which would wait for a native side.
  context.XMLHttpRequest = host.XMLHttpRequest;
  const registry = callable.AppRegistry?.() ?? context.RN$AppRegistry;
  const open = async (key, payload) => {
    const screen = host.open(key, '', payload && JSON.stringify(payload));
    registry.runApplication(key, { rootTag: 11, initialProps: host.launchProperties(screen), fabric: true });
    // The time returned counts from the start of evaluation, so it includes `millis`.
    await firstDrawing;
    return performance.now() - begun;
  };
  return { open, millis, errors, script, drawn: () => tree, hasThrown: () => hasThrown };
}

const nodes = node => [node, ...node.children.flatMap(nodes)];
/**
 * The tree is a list, so it gets a root without props around it. Texts are joined without a gap:
 * "4," and "99" in two nodes read as "4,99".
 */
const textOf = tree =>
  nodes({ children: tree })
    .flatMap(({ props }) => [props?.text, props?.title, props?.descriptionText, props?.buttonText, props?.placeholder])
    .join('')
    .replace(/\s+/g, ' ');

/** Opens a row on a phone of its own, and tells what went wrong. */
async function draw({ key, payload, shows, throws }, simulate) {
  const { open, errors, drawn, hasThrown } = start(app, simulate, { throws });
  // Not awaited, since a screen that never draws would never settle it. The loop below gives up
  // after 400 times 50 ms, or at the first error.
  void open(key, payload).catch(error => errors.push(error));
  const isShown = () => textOf(drawn()).includes(shows);
  for (let tries = 0; tries < 400 && !isShown() && errors.length === 0; tries += 1) await wait(50);
  if (!isShown()) errors.push(`${key} doesn't show "${shows}", but "${textOf(drawn()).slice(0, 300)}"`);
  if (throws && !hasThrown()) errors.push(`${key} doesn't throw "${throws}"`);
  // This is the live array, not a copy: an error thrown later still lands in it, and is counted at
  // the end.
  return errors;
}

/**
 * Sorts in place, so it needs an array that nobody else uses. Of 21 numbers it takes the eleventh;
 * of an even count, the upper of the middle two.
 */
const median = numbers => numbers.sort((a, b) => a - b)[Math.floor(numbers.length / 2)];

/** One cold start: the time until it is evaluated, until the first drawing, and until that has more than its frame. */
async function timeHere({ file, key, cache, writesCache }, simulate) {
  const cachedData = cache && !writesCache ? fs.readFileSync(cache) : undefined;
  const { millis, open, script, drawn } = start(file, simulate, { cachedData });
  const first = await open(key);
  const firstAt = performance.now();
  // Bare React Native draws no words, so waiting for them would never end.
  while (key !== 'Bare' && !textOf(drawn()).trim()) await new Promise(setImmediate);
  const times = { evaluated: millis, first, filled: first + performance.now() - firstAt };
  // Written after the drawing, so that the cache also holds the functions compiled on the way
  // there.
  if (writesCache) fs.writeFileSync(cache, script.createCachedData());
  return times;
}

/** Each start in a process of its own, as cold as on the phone; in turns, so that a busy machine slows all alike. */
function time(starts, count) {
  // The child's standard output is parsed whole, so it may hold nothing but the JSON.
  const run = one =>
    JSON.parse(
      execFileSync(process.execPath, [__filename, '--time', JSON.stringify(one)], {
        encoding: 'utf8',
        timeout: 60_000,
      }),
    );
  const rounds = Array.from({ length: count }, () => starts.map(run));
  // Expects the app first and the bare bundle second in each round. The ratio is taken within a
  // round before the median: 300 ms against 200 ms gives 1.5, even if another round ran at half
  // the speed.
  return moment => {
    const millis = median(rounds.map(([own]) => own[moment]));
    const ratio = median(rounds.map(([own, other]) => own[moment] / other[moment]));
    return `${millis.toFixed(0)} ms, ${ratio.toFixed(1)} times bare React Native`;
  };
}

function printTimes() {
  const starts = [
    { file: app, key: 'StartScreen' },
    { file: bare, key: 'Bare' },
  ];
  const cold = time(starts, 21);
  console.log(`${os}: evaluated after ${cold('evaluated')}; first screen drawn after ${cold('first')}`);
  // That drawing is the screen's empty frame: the page waits for the host to say that the phone is online.
  console.log(`${os}: its first words drawn after ${cold('filled')}`);
  // Node compiles each function at its first call, which is about half of both times; the phone loads bytecode.
  const compiled = starts.map(one => ({ ...one, cache: one.file.replace(/bundle$/, 'cache') }));
  // One round only to write the caches, which the timing below reads; its figures are dropped.
  time(
    compiled.map(one => ({ ...one, writesCache: true })),
    1,
  );
  console.log(`${os}: compiled ahead, as on the phone, first screen drawn after ${time(compiled, 7)('first')}`);
}

/**
 * `watchModules` gives a source that reports each module's index when it is evaluated, and the
 * list that turns an index into a module.
 */
async function listEvaluated(file, key, simulate) {
  const { source, modules } = watchModules(file);
  const evaluated = [];
  await start(file, simulate, { source, noteModule: index => evaluated.push(modules[index]) }).open(key);
  if (evaluated.length === 0) throw new Error(`No module of ${file} told that it was evaluated`);
  // The copy holds the list as it was at the first drawing; modules evaluated later still go into
  // the old array.
  return [...evaluated];
}

async function checkStart(simulate) {
  const [own, bareOnes] = [
    await listEvaluated(app, 'StartScreen', simulate),
    await listEvaluated(bare, 'Bare', simulate),
  ];
  console.log(
    `${os}: ${own.length} modules evaluated before the first drawing, ${bareOnes.length} by bare React Native`,
  );
  return findFaults(own, bareOnes).map(fault => `the start evaluates ${fault}; see "The start" in CONTRIBUTING.md`);
}

(async () => {
  const { createHost, customers, initialAbTestGroups } = await import(
    pathToFileURL(path.join(__dirname, '../dist/host/for-node.mjs')).href
  );
  const simulate = emit => createHost({ emit });
  // The child's branch: one start, one line of JSON, and out. The exit is explicit because timers
  // of the bundle could keep the process alive.
  if (os === '--time') {
    console.log(JSON.stringify(await timeHere(JSON.parse(app), simulate)));
    process.exit(0);
  }

  printTimes();
  const startFaults = await checkStart(simulate);

  const reports = [];
  for (const row of rows) {
    // Each row gets a host of its own, so nothing one screen has changed there reaches the next.
    const surroundings = { customer: customers[row.customer], abTestGroups: initialAbTestGroups };
    reports.push(await draw(row, emit => createHost({ emit, surroundings })));
  }
  // What fails a moment after its text has shown counts too.
  await wait(1000);
  // Gathered only after the wait, as the rows' arrays may have grown meanwhile. Faults of the
  // start fail the run like those of a screen; the times printed above don't.
  const errors = [...startFaults, ...reports.flat()];
  for (const error of errors) console.error(`${os}: ${error}`);
  console.log(`${os}: ${reports.filter(report => report.length === 0).length} of ${rows.length} screens drawn`);
  process.exit(errors.length > 0 ? 1 : 0);
})().catch(error => {
  console.error(error);
  process.exit(1);
});
