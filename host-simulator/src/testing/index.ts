export { createCarts } from '../backend/cart/carts';
export { cartExamples } from '../backend/cart/examples';
export { createEventStream } from '../backend/event-stream';
export { createOrders } from '../backend/orders/orders';
export { complete, refuse, type ServiceRequest, slowly } from '../backend/routes';
export { customers, postalCodes, stores } from '../host/customers';
export { expectConsoleError } from './console-errors';
export { type SimulatedHost, startHost } from './simulated-host';
export { passTime } from './time';
