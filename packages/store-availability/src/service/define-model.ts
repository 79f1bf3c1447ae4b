type Read = (json: unknown) => unknown;

export const asItIs: Read = json => json;

/** A map whose keys stay, and whose values are read. */
export const mapOf =
  (read: Read): Read =>
  json =>
    Object.fromEntries(Object.entries(json as object).map(([key, value]) => [key, read(value)]));

/** A record's reader, writer and key test, from how each field is read and which of them the service promises. */
export function defineModel<Model>(fields: Record<keyof Model, Read>, required: readonly (keyof Model)[] = []) {
  const readers = Object.entries<Read>(fields);
  function copy(source: unknown) {
    if (source === undefined || source === null) return source;
    const record: Record<string, unknown> = {};
    for (const [name, read] of readers) {
      const value = (source as Record<string, unknown>)[name];
      if (value !== undefined && value !== null) record[name] = read(value);
    }
    return record;
  }
  // The records keep the names of the wire, so reading and writing are the same copy.
  const fromJSON = copy as (json: unknown) => Model;
  const fromJSONTyped: (json: unknown, ignoreDiscriminator: boolean) => Model = fromJSON;
  const toJSON: (record: Model) => unknown = copy;
  const hasRequiredKeys = (json: object) => required.every(name => name in json);
  return [fromJSON, fromJSONTyped, toJSON, hasRequiredKeys] as const;
}
