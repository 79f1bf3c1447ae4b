export { CONTENT_IDENTIFIERS } from './content-identifiers';
/** Editorial pages and modules, and their links. */
export function initContent() {}
