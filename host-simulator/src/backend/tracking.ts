/*
 * Issues sample keys and user tokens and accepts events without storing them. Guests are named
 * after their `al_token` header, customers after their id, with the same `customer-` token in both
 * customer routes.
 */
import { type Routes, refuse, type ServiceRequest } from './routes';

const HOUR = 60 * 60 * 1000;

/**
 * The hour of validity starts anew with each request.
 */
const issueKey = (userToken: string) => ({
  key: `key-for-${userToken}`,
  applicationID: 'QVSAMPLE',
  userToken,
  validUntil: new Date(Date.now() + HOUR).toISOString(),
});

/** Keys and tokens for the search analytics, and the host that takes their events. */
export const trackingService = (): Routes => ({
  'GET /tracking/keys/algolia': ({ headers }: ServiceRequest) => issueKey(`guest-${headers.al_token}`),
  'GET /tracking/auth/keys/algolia': ({ customerId }: ServiceRequest) =>
    customerId ? issueKey(`customer-${customerId}`) : refuse(401),
  'GET /tracking/auth/user-token': ({ customerId }: ServiceRequest) =>
    customerId ? { userToken: `customer-${customerId}` } : refuse(401),
  'POST /1/events': ({ headers }: ServiceRequest) =>
    headers['x-algolia-api-key'] ? { status: 200, message: 'OK' } : refuse(401),
});
