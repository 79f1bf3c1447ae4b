/** The messages of the start page. */
export function initializeStartPageMessageModule() {}
