/**
 * Splits a bundle's size among packages by charging each mapped stretch to its source's package.
 */
const fs = require('node:fs');
const { TraceMap, decodedMappings } = require('@jridgewell/trace-mapping');

/**
 * The greedy `.*` picks the innermost package: node_modules/a/node_modules/b/c.js counts for b.
 */
const packageOf = source =>
  source.match(/.*node_modules\/((?:@[^/]+\/)?[^/]+)/)?.[1] ?? source.match(/packages\/[^/]+/)?.[0] ?? 'other';
exports.packageOf = packageOf;

/** The bytes of a phone bundle by package, from its source map, the heaviest first. */
exports.weigh = file => {
  const map = new TraceMap(fs.readFileSync(file.replace('.bundle', '.map'), 'utf8'));
  const lines = fs.readFileSync(file, 'utf8').split('\n');
  const bytes = {};
  for (const [row, segments] of decodedMappings(map).entries()) {
    for (const [index, segment] of segments.entries()) {
      if (segment.length < 4) continue;
      const name = packageOf(map.sources[segment[1]] ?? '');
      // A segment ends where the next starts, or with its line: starts at 0 and 12 in a line of 30
      // give 12 and 18.
      bytes[name] = (bytes[name] ?? 0) + (segments[index + 1]?.[0] ?? lines[row].length) - segment[0];
    }
  }
  return Object.entries(bytes).sort((a, b) => b[1] - a[1]);
};
