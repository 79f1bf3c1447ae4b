/*
 * Answers with the customer's one address as a list: empty when they have none, and a 401 when
 * nobody is logged in.
 */
import { type Routes, refuse, type ServiceRequest } from './routes';

function getAddresses({ customer }: ServiceRequest) {
  if (!customer) return refuse(401);
  if (!customer.address) return [];
  const { street, zip, city } = customer.address;
  return [{ usage: 'HAUPTADRESSE', street, postalcode: zip, city }];
}

export const customerAccountService = (): Routes => ({ 'GET /api/customer/addresses': getAddresses });
