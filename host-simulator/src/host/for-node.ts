export { createHost } from './host';
