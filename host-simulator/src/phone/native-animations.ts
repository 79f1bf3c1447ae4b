// Moves animated views beside React, as the phone does: drawing them anew in every frame keeps React from showing what has loaded.
// Can go when react-native-web knows the native driver.

import createReactDOMStyle from 'react-native-web/dist/exports/StyleSheet/compiler/createReactDOMStyle.js';
import { preprocess } from 'react-native-web/dist/exports/StyleSheet/preprocess.js';
import { shouldUseNativeDriver } from 'react-native-web/dist/vendor/react-native/Animated/NativeAnimatedHelper.js';
import AnimatedProps from 'react-native-web/dist/vendor/react-native/Animated/nodes/AnimatedProps.js';

interface AnimatedNode {
  _animatedView: unknown;
  _callback: () => void;
  __getAnimatedValue: () => { style?: Record<string, unknown> };
  settled?: ReturnType<typeof setTimeout>;
}

AnimatedProps.prototype.update = function update(this: AnimatedNode) {
  const { style, ...others } = this.__getAnimatedValue();
  if (!(this._animatedView instanceof HTMLElement) || !style || Object.keys(others).length > 0) {
    this._callback();
    return;
  }
  Object.assign(this._animatedView.style, createReactDOMStyle(preprocess(style)));
  // React learns where the view came to rest.
  clearTimeout(this.settled);
  this.settled = setTimeout(this._callback, 100);
};

// The library tells once that the driver is missing. This file stands in for it, so that one time goes unheard.
const { warn } = console;
console.warn = () => {};
shouldUseNativeDriver({ useNativeDriver: true });
console.warn = warn;
