const { splitImports } = require('./tools/direct-imports');

module.exports = api => ({
  presets: ['module:@react-native/babel-preset'],
  plugins: api.env('production') && api.caller(caller => caller?.name === 'metro') ? [splitImports] : [],
});
