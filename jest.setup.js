// Before the library's own clean-up, which lets timers run first: after a slow test, a list's would draw outside `act`.
afterEach(require('@testing-library/react-native/pure').cleanupAsync);

const { configure } = require('@testing-library/react-native');
const { checkConsoleErrors, watchConsoleErrors } = require('./host-simulator/src/testing/console-errors');

configure({ asyncUtilTimeout: 5000 });

watchConsoleErrors();
afterEach(checkConsoleErrors);

// Libraries keep timers for seconds: they must not keep the process alive when the last test is over.
const { setTimeout: startTimer } = globalThis;
globalThis.setTimeout = (...timer) => startTimer(...timer).unref();

// The host app's own views, and screens that open in the testing library's tree.
jest.mock('react-native/Libraries/ReactNative/requireNativeComponent', () => {
  const { createElement } = jest.requireActual('react');
  const requireNativeComponent = name => properties =>
    createElement(require('./host-simulator/src/views/native-views').nativeViews[name] ?? name, properties);
  return { __esModule: true, default: requireNativeComponent };
});
jest.mock('react-native/Libraries/ReactNative/RendererProxy', () => {
  const opened = new Map();
  return {
    ...jest.requireActual('react-native/Libraries/ReactNative/RendererImplementation'),
    renderElement({ element, rootTag }) {
      const root = opened.get(rootTag);
      if (root) root.rerender(element);
      else opened.set(rootTag, require('@testing-library/react-native').render(element));
    },
  };
});

// React Native's own panel for warnings draws itself into every screen, late and in nobody's interest.
jest.mock('react-native/Libraries/LogBox/LogBoxNotificationContainer', () => ({
  __esModule: true,
  default: () => null,
}));

const { default: clipboard } = require('./host-simulator/src/phone/clipboard');
const { forgetPictures } = require('./host-simulator/src/views/image-loader');
beforeEach(() => {
  clipboard.setString('');
  forgetPictures();
});

require('./host-simulator/src/testing/place-host').placeHost();
