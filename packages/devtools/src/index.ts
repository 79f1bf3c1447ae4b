export { initComposing, registerNetworkCalls, registerOverview } from './start';
