export { initialAbTestGroups } from './choices';
export { customers } from './customers';
export { createHost } from './host';
