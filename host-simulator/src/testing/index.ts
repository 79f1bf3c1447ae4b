export { createEventStream } from '../backend/event-stream';
export { complete, refuse, type ServiceRequest, slowly } from '../backend/routes';
export { customers, stores } from '../host/customers';
export { type SimulatedHost, startHost } from './simulated-host';
