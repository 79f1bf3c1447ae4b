export { customers } from './customers';
export { createHost } from './host';
