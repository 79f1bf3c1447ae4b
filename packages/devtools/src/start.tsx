import { registerComponent } from '@qv/core';
import { LogBox } from 'react-native';
import { NetworkCalls } from './network-calls/network-calls';
import { EXPECTED_ERROR } from './overview/failures';
import { Overview } from './overview/overview';
import { WebviewConfigScreen } from './review-environments/webview-config-screen';

/** "WebviewConfig", the picker of the review environment. */
export function initComposing() {
  registerComponent('WebviewConfig', () => <WebviewConfigScreen />);
}

export function registerOverview() {
  // The overview fails on purpose at every opening: no reason to cover it.
  if (__DEV__) LogBox.ignoreLogs([EXPECTED_ERROR]);
  registerComponent('Overview', props => <Overview {...props} />);
}

export function registerNetworkCalls() {
  registerComponent('NetworkCalls', () => <NetworkCalls />);
}
