const { splitImports } = require('./tools/direct-imports');

const forRelease = {
  // The phone's engine knows classes, which the preset would otherwise rebuild from functions at every start.
  presets: [['module:@react-native/babel-preset', { unstable_transformProfile: 'hermes-stable' }]],
  plugins: [splitImports],
  // Our modules are imported name by name and never listed, so each export can be one plain assignment.
  overrides: [
    { exclude: /node_modules/, assumptions: { enumerableModuleMeta: true, noIncompleteNsImportDetection: true } },
  ],
};

module.exports = api =>
  api.env('production') && api.caller(caller => caller?.name === 'metro')
    ? forRelease
    : { presets: ['module:@react-native/babel-preset'] };
