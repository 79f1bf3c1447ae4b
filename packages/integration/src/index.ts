/** The footnotes below composed pages. */
export function initComposingApi() {}
/** Links to web pages inside the app. */
export function registerMobileAppWebViewLinks() {}
