const { getDefaultConfig, mergeConfig } = require('@react-native/metro-config');
const { default: baseJSBundle } = require('metro/private/DeltaBundler/Serializers/baseJSBundle');
const { default: bundleToString } = require('metro/private/lib/bundleToString');
const { resolveRequest } = require('./tools/direct-imports');

/**
 * Defines a module when it is first required, so that the start doesn't grow with the shop. No line moves: the source map
 * stays true. Should an upgrade of React Native change Metro's two private files, leaving this out costs no screen, but the
 * first one then comes after 4.1 times bare React Native, not 2.4 (measured once, on Linux, from bytecode in the phone's engine).
 */
function defineOnDemand(entry, prepended, graph, options) {
  const bundle = baseJSBundle(entry, prepended, graph, options);
  if (options.dev) return bundleToString(bundle).code;
  const cases = bundle.modules.sort(([a], [b]) => a - b).map(([id, definition]) => `case ${id}:\n${definition}return;`);
  return `${bundle.pre}__registerSegment(0,(function(id){switch(id){${cases.join('')}}}));\n${bundle.post}`;
}

module.exports = mergeConfig(getDefaultConfig(__dirname), {
  // Metro's cache doesn't notice a change of Babel's configuration: count this up with one.
  cacheVersion: '6',
  resolver: { resolveRequest },
  serializer: { customSerializer: defineOnDemand },
});
