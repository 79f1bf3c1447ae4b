// In the phone's release bundle an import skips the package's index, which would define a getter for each of its names at every start.
// It takes two steps because Metro caches what Babel made of a file, and would not notice that an index has changed.
const fs = require('node:fs');

const svgElement = name => `react-native-svg/src/elements/${name}`;
exports.isSvgElementFile = request => request.startsWith(svgElement(''));
const isSvgElement = name =>
  fs.existsSync(require.resolve('react-native-svg/package.json').replace('package.json', `src/elements/${name}.tsx`));

/**
 * For Babel: `import { a, b } from '@qv/core'` becomes one import from '@qv/core#a' and one from '@qv/core#b'.
 * An SVG element comes from its own file: that library's index evaluates all of them, with every filter.
 */
exports.splitImports = ({ types }) => ({
  visitor: {
    ImportDeclaration(path) {
      const { source, specifiers } = path.node;
      const names = specifiers.map(({ imported }) => imported?.name);
      if (names.length === 0 || names.includes(undefined)) return;
      const from = (file, specifier) => types.importDeclaration([specifier], types.stringLiteral(file));
      if (/^@qv\/[\w-]+$/.test(source.value))
        path.replaceWithMultiple(specifiers.map(one => from(`${source.value}#${one.imported.name}`, one)));
      else if (source.value === 'react-native-svg' && names.every(isSvgElement))
        path.replaceWithMultiple(
          specifiers.map(({ imported, local }) => from(svgElement(imported.name), types.importDefaultSpecifier(local))),
        );
    },
  },
});

/** For Metro: '@qv/core#a' is the file that the index takes `a` from; the index itself where it renames or defines `a`. */
exports.resolveRequest = (context, request, platform) => {
  const [, packageName, name] = /^(@qv\/[\w-]+)#(.+)$/.exec(request) ?? [];
  const index = context.resolveRequest(context, packageName ?? request, platform);
  if (!name) return index;
  const lists = fs.readFileSync(index.filePath, 'utf8').matchAll(/^export {([^}]*)} from '(.+)'/gm);
  const [, , file] = [...lists].find(([, names]) => names.split(',').some(listed => listed.trim() === name)) ?? [];
  return file ? context.resolveRequest({ ...context, originModulePath: index.filePath }, file, platform) : index;
};
