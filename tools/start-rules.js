// What a phone bundle may evaluate before its first drawing. Nothing here is timed, so a busy machine changes nothing.
const fs = require('node:fs');
const { TraceMap, decodedMappings } = require('@jridgewell/trace-mapping');
const { packageOf } = require('./weigh');

/** Besides those of bare React Native. */
const LIBRARIES = ['promise', 'react-native-safe-area-context', 'zustand'];
const FIRST_VIEWS = /packages\/(core\/|startpage\/src\/start-screen\/|cart\/src\/store\/provider)/;
const FOUNDATION = /packages\/(core|integration)$/;
const TEXTS = /packages\/.*\/texts\/(.*\/)?(sources|[a-z]{2}-[A-Z]{2})\.ts$/;
const MOST_KB_OF_A_FEATURE = 14;
/**
 * Besides those of bare React Native. With the work that they bring, twenty cost about a tenth of its whole start. A
 * feature that goes beyond has a start function that reads more than it registers: put what the first screen doesn't
 * need behind an arrow, or small modules that always start together into one file. Raise this only for what every start needs.
 */
const MOST_MODULES = 210;

/** The bundle's text, changed so that each module calls `noteModule` with its place in `modules` when it is evaluated. */
exports.watchModules = file => {
  const map = new TraceMap(fs.readFileSync(file.replace('.bundle', '.map'), 'utf8'));
  const mappings = decodedMappings(map);
  const modules = [];
  const lines = fs
    .readFileSync(file, 'utf8')
    .split('\n')
    .map((line, row) => {
      if (line.startsWith('__d(')) modules.push({ bytes: 0 });
      const module = modules.at(-1);
      if (!module) return line;
      module.bytes += line.length;
      const source = mappings[row]?.find(segment => segment.length > 1)?.[1];
      module.path ??= map.sources[source]?.replaceAll('\\', '/');
      module.text ??= map.sourcesContent[source];
      return line.replace(/^__d\(function\(.*?\){/, `$&noteModule(${modules.length - 1});`);
    });
  return { source: lines.join('\n'), modules };
};

const isView = ({ path, text }) =>
  /packages\/.*\.tsx$/.test(path) && /StyleSheet\.create|(?<!function )\buse[A-Z]\w*\(/.test(text);

const nameOf = ({ path }) => path.replace(/.*(?=packages\/)/, '');

/** What the app's start evaluates and shouldn't. */
exports.findFaults = (evaluated, evaluatedByBare) => {
  const allowed = new Set([...LIBRARIES, ...evaluatedByBare.map(({ path = '' }) => packageOf(path))]);
  const bytes = {};
  for (const { path = '', bytes: more } of evaluated) bytes[packageOf(path)] = (bytes[packageOf(path)] ?? 0) + more;
  const packages = Object.entries(bytes).flatMap(([name, sum]) => {
    if (!name.startsWith('packages/')) return allowed.has(name) ? [] : `the library ${name}`;
    const isTooMuch = !FOUNDATION.test(name) && sum > MOST_KB_OF_A_FEATURE * 1024;
    return isTooMuch ? `${Math.ceil(sum / 1024)} KB of ${name}, where ${MOST_KB_OF_A_FEATURE} are allowed` : [];
  });
  const views = evaluated.filter(module => isView(module) && !FIRST_VIEWS.test(module.path));
  const texts = evaluated.filter(({ path }) => TEXTS.test(path));
  const further = evaluated.length - evaluatedByBare.length;
  return [
    ...packages,
    ...views.map(view => `the view ${nameOf(view)}`),
    ...texts.map(file => `the texts ${nameOf(file)}`),
    ...(further > MOST_MODULES
      ? [`${further} modules more than bare React Native, where ${MOST_MODULES} are allowed`]
      : []),
  ];
};
