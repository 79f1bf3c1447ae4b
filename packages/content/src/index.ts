/** Editorial pages and modules, and their links. */
export function initContent() {}
