/** "WebviewConfig", the picker of the review environment. */
export function initComposing() {}
/** "Overview". */
export function registerOverview() {}
/** "NetworkCalls". */
export function registerNetworkCalls() {}
