type QueryValue = string | number | boolean | null | undefined;
export type QueryParameters = Readonly<Record<string, QueryValue | readonly QueryValue[]>>;

/** "a=1&b=x%20y&b=z": names and values are percent-encoded, a list repeats its name, what is absent is left out. */
const toQueryString = (parameters: QueryParameters) =>
  Object.entries(parameters)
    .flatMap(([name, values]) =>
      [values]
        .flat()
        .filter(value => value !== undefined && value !== null)
        .map(value => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`),
    )
    .join('&');

/** The address with the parameters behind those that it has already. */
export function withQuery(address: string, parameters: QueryParameters) {
  const query = toQueryString(parameters);
  return query ? `${address}${address.includes('?') ? '&' : '?'}${query}` : address;
}
