// Starts a phone bundle in a bare context with the simulated host: draws every row of the table of screens, and compares its start with bare React Native.
const { execFileSync } = require('node:child_process');
const fs = require('node:fs');
const path = require('node:path');
const { setTimeout: wait } = require('node:timers/promises');
const { pathToFileURL } = require('node:url');
const vm = require('node:vm');
const { removeWhatThePhoneLacks } = require('./phone-engine');
const rows = require('../host-simulator/src/screens.json');

const [os, app, bare] = process.argv.slice(2);
const size = { width: 390, height: 844, scale: 2, fontScale: 1, densityDpi: 320 };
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
function start(file, createHost) {
  const callable = {};
  const errors = [];
  let tree = [];
  let drawn;
  const firstDrawing = new Promise(resolve => {
    drawn = resolve;
  });
  const host = createHost((event, payload) => callable.RCTDeviceEventEmitter?.().emit(event, payload));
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
  const fail = error => {
    errors.push(error);
    console.error(error);
    return true;
  };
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
    nativeLoggingHook: (message, level) => level > 1 && console.error(message),
    nativeModuleProxy: new Proxy({}, { get: (_, name) => (typeof name === 'string' ? nativeModule(name) : undefined) }),
    __turboModuleProxy: nativeModule,
    nativeFabricUIManager: createRenderer(set => {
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
  };
  context.global = context.globalThis = context.window = context;
  vm.createContext(context);
  vm.runInContext(`(${removeWhatThePhoneLacks})()`, context);
  const script = new vm.Script(fs.readFileSync(file, 'utf8'), { filename: file });
  const begun = performance.now();
  script.runInContext(context);
  const millis = performance.now() - begun;
  // React Native has put its own in place by now, which would wait for a native side.
  context.XMLHttpRequest = host.XMLHttpRequest;
  const registry = callable.AppRegistry?.() ?? context.RN$AppRegistry;
  const open = async (key, payload) => {
    const screen = host.open(key, '', payload && JSON.stringify(payload));
    registry.runApplication(key, { rootTag: 11, initialProps: host.launchProperties(screen), fabric: true });
    await firstDrawing;
    return performance.now() - begun;
  };
  return { open, millis, errors, drawn: () => tree };
}

const nodes = node => [node, ...node.children.flatMap(nodes)];
const textOf = tree =>
  nodes({ children: tree })
    .flatMap(({ props }) => [props?.text, props?.title, props?.descriptionText, props?.buttonText, props?.placeholder])
    .join('')
    .replace(/\s+/g, ' ');

/** Opens a row on a phone of its own, and tells what went wrong. */
async function draw({ key, payload, shows }, simulate) {
  const { open, errors, drawn } = start(app, simulate);
  void open(key, payload).catch(error => errors.push(error));
  const isShown = () => textOf(drawn()).includes(shows);
  for (let tries = 0; tries < 400 && !isShown() && errors.length === 0; tries += 1) await wait(50);
  if (!isShown()) errors.push(`${key} doesn't show "${shows}", but "${textOf(drawn()).slice(0, 300)}"`);
  return errors;
}

const median = numbers => numbers.sort((a, b) => a - b)[Math.floor(numbers.length / 2)];

/** Each start in a process of its own, as cold as on the phone: [until it is evaluated, until the first screen is drawn]. */
function time(file, screen) {
  const runs = Array.from({ length: 7 }, () =>
    JSON.parse(execFileSync(process.execPath, [__filename, '--time', file, screen], { encoding: 'utf8' })),
  );
  return [0, 1].map(index => median(runs.map(run => run[index])));
}

(async () => {
  const { createHost, customers } = await import(pathToFileURL(path.join(__dirname, '../dist/host/for-node.mjs')).href);
  const simulate = emit => createHost({ emit });
  if (os === '--time') {
    const { millis, open } = start(app, simulate);
    console.log(JSON.stringify([millis, await open(bare)]));
    process.exit(0);
  }

  const [appTimes, bareTimes] = [time(app, 'StartScreen'), time(bare, 'Bare')];
  const compare = index =>
    `${appTimes[index].toFixed(0)} ms, ${(appTimes[index] / bareTimes[index]).toFixed(1)} times bare React Native`;
  console.log(`${os}: evaluated after ${compare(0)}; first screen drawn after ${compare(1)}`);

  const reports = [];
  for (const row of rows)
    reports.push(await draw(row, emit => createHost({ emit, surroundings: { customer: customers[row.customer] } })));
  // What fails a moment after its text has shown counts too.
  await wait(1000);
  const errors = reports.flat();
  for (const error of errors) console.error(`${os}: ${error}`);
  console.log(`${os}: ${reports.filter(report => report.length === 0).length} of ${rows.length} screens drawn`);
  process.exit(errors.length > 0 ? 1 : 0);
})().catch(error => {
  console.error(error);
  process.exit(1);
});
