/** Only web pages may open with the customer's login: a `file:` or `javascript:` address is an address as well. */
export const isWebAddress = (address: string) => /^https?:\/\/[^\s/?#]/i.test(address);
