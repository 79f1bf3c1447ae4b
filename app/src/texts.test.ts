/*
 * Compares each language bundle with the German one beside it. Loading this file already walks the
 * packages' sources and collects two lists: the bundles that exist, and those that some source
 * names. Each bundle becomes a test of its own, in which findFaults flattens both languages,
 * gathers faults by key and drops the excepted ones. Two more tests look for bundles that no
 * source names, and compare the two codes for Serbian.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { basename, dirname, join, relative } from 'node:path';
import type { TextSources } from '@qv/core';

interface Bundle {
  [key: string]: string | Bundle;
}

const packages = join(__dirname, '../../packages');
const sourceFiles = readdirSync(packages)
  .map(name => join(packages, name, 'src'))
  .filter(existsSync)
  .flatMap(folder => readdirSync(folder, { recursive: true, encoding: 'utf8' }).map(file => join(folder, file)));
/**
 * German itself is among them: compared with itself, it is still checked for empty texts and
 * plural forms.
 */
const bundles = sourceFiles.filter(
  file => /\/[a-z]{2}-[A-Z]{2}\.ts$/.test(file) && existsSync(join(dirname(file), 'de-DE.ts')),
);
/**
 * Reads quoted relative paths from sources other than tests and resolves them against their
 * folder: './de-AT' in texts/sources.ts becomes texts/de-AT.ts.
 */
const offeredBundles = new Set(
  sourceFiles
    .filter(file => /(?<!\.test)\.tsx?$/.test(file))
    .flatMap(file =>
      Array.from(
        readFileSync(file, 'utf8').matchAll(/'(\.[^']*\/[a-z]{2}-[A-Z]{2})'/g),
        ([, path = '']) => `${join(dirname(file), path)}.ts`,
      ),
    ),
);

/**
 * The export is named like the file without its hyphen: deAT in de-AT.ts. Nested groups become
 * dotted keys, so a text "total" in the group "cart" is listed as "cart.total".
 */
function readTexts(file: string) {
  const flatten = (group: Bundle, path = ''): [string, string][] =>
    Object.entries(group).flatMap(([key, value]) =>
      typeof value === 'string' ? [[path + key, value]] : flatten(value, `${path}${key}.`),
    );
  return flatten(require(file)[basename(file, '.ts').replace('-', '')]);
}

/** What a language leaves out or words otherwise on purpose: `{ locale: { key: reason } }` beside the bundles; `*` is any locale, or the rest of a key. */
function readExceptions(file: string) {
  const list = join(dirname(file), 'exceptions.json');
  const exceptions: Record<string, Record<string, string>> = existsSync(list)
    ? JSON.parse(readFileSync(list, 'utf8'))
    : {};
  // Only the keys count here, not the reasons. "cart.*" covers whatever starts with "cart.", a
  // name without a star just itself.
  return Object.keys({ ...exceptions['*'], ...exceptions[basename(file, '.ts')] }).map(
    name => (key: string) => (name.endsWith('*') ? key.startsWith(name.slice(0, -1)) : key === name),
  );
}

const pluralForm = /_(zero|one|two|few|many|other)$/;
const withoutForm = (key: string) => key.replace(pluralForm, '');

const find = (pattern: RegExp, text: string) => Array.from(text.matchAll(pattern), ([, name = '']) => name);
const marks = { placeholder: /{{\s*(\w+)\s*}}/g, 'opening tag': /<(\w+)>/g, 'closing tag': /<\/(\w+)>/g };
const missingFrom = (names: string[], others: string[]) => [...new Set(others)].filter(name => !names.includes(name));

// "PAYBACK Coupons" reads the same everywhere; a German letter or a small word after the first gives a German text away.
const soundsGerman = (text: string) => /[äöüß]|\s\p{Ll}{4}/u.test(text.replace(/{{.*?}}|<.*?>/g, ''));

function findFaults(file: string) {
  const locale = basename(file, '.ts');
  const texts = new Map(readTexts(file));
  const german = new Map(readTexts(join(dirname(file), 'de-DE.ts')));
  // All forms of a counted text together: what one of them holds, the others may hold.
  const wordings = new Map<string, string>();
  for (const [key, text] of german) wordings.set(withoutForm(key), `${wordings.get(withoutForm(key)) ?? ''}${text}`);
  const plurals = new Intl.PluralRules(locale);
  // One entry for each count from 0 to 200, repeats included, because the check for a single count
  // needs to know how many numbers share a form. Forms that a language keeps for fractions don't
  // appear, and so aren't demanded.
  const formsOfCounts = Array.from({ length: 201 }, (_, count) => `${plurals.select(count)}`);
  const faults: [key: string, fault: string][] = [];

  // A counted German text calls for the forms of the other language: items_one and items_other
  // become items_one, items_few and items_many in Polish. Missing ones are reported once, as
  // missingFrom removes duplicates.
  const needed = [...german.keys()].flatMap(key =>
    pluralForm.test(key) ? formsOfCounts.map(form => `${withoutForm(key)}_${form}`) : key,
  );
  for (const key of missingFrom([...texts.keys()], needed)) faults.push([key, 'is missing']);

  for (const [key, text] of texts) {
    const wording = wordings.get(withoutForm(key));
    if (!text.trim()) faults.push([key, 'is empty']);
    if (wording === undefined) {
      faults.push([key, 'does not exist in German']);
      continue;
    }
    if (!locale.startsWith('de') && text === german.get(key) && soundsGerman(text))
      faults.push([key, 'is still German']);
    if (locale === 'de-AT' && /\b(Du|Dich|Dir|Dein\w*)\b/.test(text)) faults.push([key, 'says Du instead of Sie']);
    // "One product" needs no number, unless the same form also serves 21 or 101.
    const form = pluralForm.exec(key)?.[1];
    // In Croatian "one" serves 1, 21, 31 and more, so the number stays required; in Italian it
    // serves 1 alone, and the text may do without.
    const isForOneCount = form !== undefined && formsOfCounts.filter(name => name === form).length < 2;
    for (const [kind, pattern] of Object.entries(marks)) {
      const [own, expected] = [find(pattern, text), find(pattern, wording)];
      for (const name of missingFrom(own, expected))
        if (!(name === 'count' && isForOneCount)) faults.push([key, `lacks the ${kind} ${name}`]);
      for (const name of missingFrom(expected, own)) faults.push([key, `has the unknown ${kind} ${name}`]);
    }
  }
  const exceptions = readExceptions(file);
  // An exception silences all faults of its key, whatever their kind.
  return faults.filter(([key]) => !exceptions.some(isFor => isFor(key))).map(([key, fault]) => `${key} ${fault}`);
}

test.each(bundles.map(file => relative(packages, file)))('%s holds every text in its language', name => {
  expect(findFaults(join(packages, name))).toEqual([]);
});

test('every bundle is offered by its package', () => {
  expect(bundles.filter(file => !offeredBundles.has(file))).toEqual([]);
});

test('a phone that names the script of Serbian shows the same texts', () => {
  // Compared by identity: both codes have to return the same object, not just equal texts. A table
  // with neither code passes, as both sides are undefined.
  const showsOthers = (texts: TextSources) => texts['sr-Latn-RS']?.() !== texts['sr-RS']?.();
  const tables = sourceFiles.filter(file => file.endsWith('/sources.ts'));
  expect(tables.filter(file => Object.values<TextSources>(require(file)).some(showsOthers))).toEqual([]);
});
