// The library types only its main entry, which would bring every symbology and three renderers along.
declare module 'jsbarcode/bin/barcodes/CODE128' {
  export class CODE128 {
    constructor(text: string, options: object);
    /** Throws for a text that it can't encode. */
    encode(): { data: string };
  }
}
