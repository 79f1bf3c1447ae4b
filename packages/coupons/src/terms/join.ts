/** Leaves out what is missing; the service sends some missing texts as the word "null". */
export const join = (parts: readonly (string | undefined)[], separator: string) =>
  parts.filter(part => part && part !== 'null').join(separator);
