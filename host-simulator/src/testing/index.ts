export { complete, refuse, slowly } from '../backend/routes';
export { customers, stores } from '../host/customers';
export { type SimulatedHost, startHost } from './simulated-host';
