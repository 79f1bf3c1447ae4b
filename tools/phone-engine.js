/**
 * Makes a context of Node as poor as the phone's script engine. It runs there from its source text, so it must stand alone.
 * `structuredClone`, `crypto`, `TextDecoder` and `AbortSignal.timeout` are Node's own, and a fresh context has none of them.
 */
exports.removeWhatThePhoneLacks = () => {
  const iterators = Object.getPrototypeOf(Object.getPrototypeOf([].values()));
  const lacking = [
    [Intl, 'PluralRules Locale RelativeTimeFormat ListFormat DisplayNames Segmenter DurationFormat supportedValuesOf'],
    [Array.prototype, 'toSorted'],
    [Object, 'groupBy'],
    [globalThis, 'Iterator'],
    [iterators, 'map filter take drop flatMap reduce toArray forEach some every find'],
  ];
  for (const [owner, names] of lacking) for (const name of names.split(' ')) delete owner[name];

  const withoutFlagV = parts => {
    if (parts[1]?.includes('v')) throw new SyntaxError('Invalid RegExp: Invalid flags');
    return parts;
  };
  globalThis.RegExp = new Proxy(RegExp, {
    apply: (target, _, parts) => target(...withoutFlagV(parts)),
    construct: (target, parts, kind) => Reflect.construct(target, withoutFlagV(parts), kind),
  });

  // Besides ISO texts, every engine has to read what its own dates write.
  const readable = /^[+-]?\d{4,6}(-\d\d){0,2}([T ]\d\d:\d\d.*)?$|^\w{3},? .* GMT/;
  const onlyIso = text => (typeof text !== 'string' || readable.test(text) ? text : Number.NaN);
  const { parse } = Date;
  Date.parse = text => parse(onlyIso(text));
  globalThis.Date = new Proxy(Date, {
    construct: (target, parts, kind) =>
      Reflect.construct(target, parts.length === 1 ? [onlyIso(parts[0])] : parts, kind),
  });
};
