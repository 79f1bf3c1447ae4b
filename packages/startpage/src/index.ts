import { registerComponent } from '@qv/core';
import { StartScreen } from './start-screen/start-screen';

/** "StartScreen" and its own modules. */
export function registerStartScreen() {
  registerComponent('StartScreen', StartScreen);
}
