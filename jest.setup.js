const { NativeModules } = require('react-native');

const frame = { x: 0, y: 0, width: 390, height: 844 };
Object.assign(NativeModules, {
  RNCWebViewModule: {},
  RNCSafeAreaContext: { getConstants: () => ({ initialWindowMetrics: { frame, insets: { top: 0, right: 0, bottom: 0, left: 0 } } }) },
});
