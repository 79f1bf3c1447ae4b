const { splitImports } = require('./tools/direct-imports');

const forRelease = {
  // The phone's engine knows classes, which the preset would otherwise rebuild from functions at every start.
  presets: [['module:@react-native/babel-preset', { unstable_transformProfile: 'hermes-stable' }]],
  plugins: [splitImports],
};

module.exports = api =>
  api.env('production') && api.caller(caller => caller?.name === 'metro')
    ? forRelease
    : { presets: ['module:@react-native/babel-preset'] };
