export { sampleRoutes } from '../backend';
export { createHost } from './host';
