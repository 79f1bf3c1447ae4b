/*
 * Grows a category tree from the category paths of the assortment and answers from it the
 * navigation, the root names and the ids of an article. The tree is built once, when the module
 * loads, and shared by the three exports. It stays German: a country only swaps the names of the
 * roots, and does so by position, so the roots must first appear in the assortment in the order of
 * rootNames.
 */
import { type Article, assortment, type Backdrop, sceneUrl, urlTemplate } from '../../pictures';

/** What stands on the shelf in the picture of each root category. */
const shelves: Record<string, [ground: Backdrop, ...wobs: number[]]> = {
  Haare: ['petrol', 922067, 984906, 649007, 285641],
  Gesicht: ['lilac', 1218164, 1048933, 301670, 854479],
  Körper: ['apricot', 201588, 552616, 839357, 454268],
  Gesundheit: ['sage', 525809, 1070952, 1103048, 323185],
  'Baby & Kind': ['sky', 432569, 832094, 969327, 326055],
  Ernährung: ['honey', 1209155, 1289074, 376208, 615624],
  Haushalt: ['petrol', 722512, 1303544, 328066, 409515],
  Tier: ['sage', 333598, 1100262, 508881, 641928],
};

/** The root categories abroad, in the order of the shelf; what is below them stays German. */
const rootNames: Record<string, readonly string[]> = {
  cz: ['Vlasy', 'Pleť', 'Tělo', 'Zdraví', 'Dítě', 'Potraviny', 'Domácnost', 'Zvířata'],
  sk: ['Vlasy', 'Pleť', 'Telo', 'Zdravie', 'Dieťa', 'Potraviny', 'Domácnosť', 'Zvieratá'],
  hu: ['Haj', 'Arc', 'Test', 'Egészség', 'Baba és gyerek', 'Élelmiszer', 'Háztartás', 'Kisállat'],
  hr: ['Kosa', 'Lice', 'Tijelo', 'Zdravlje', 'Bebe i djeca', 'Prehrana', 'Kućanstvo', 'Kućni ljubimci'],
  si: ['Lasje', 'Obraz', 'Telo', 'Zdravje', 'Dojenčki in otroci', 'Prehrana', 'Gospodinjstvo', 'Hišni ljubljenčki'],
  rs: ['Kosa', 'Lice', 'Telo', 'Zdravlje', 'Bebe i deca', 'Ishrana', 'Domaćinstvo', 'Kućni ljubimci'],
  ba: ['Kosa', 'Lice', 'Tijelo', 'Zdravlje', 'Bebe i djeca', 'Ishrana', 'Domaćinstvo', 'Kućni ljubimci'],
  bg: ['Коса', 'Лице', 'Тяло', 'Здраве', 'Бебе и дете', 'Храни', 'Домакинство', 'Домашни любимци'],
  ro: ['Păr', 'Față', 'Corp', 'Sănătate', 'Bebeluși și copii', 'Alimente', 'Casă', 'Animale'],
  it: ['Capelli', 'Viso', 'Corpo', 'Salute', 'Bambini', 'Alimentari', 'Casa', 'Animali'],
  pl: ['Włosy', 'Twarz', 'Ciało', 'Zdrowie', 'Dziecko', 'Żywność', 'Dom', 'Zwierzęta'],
  mk: ['Коса', 'Лице', 'Тело', 'Здравје', 'Бебе и дете', 'Храна', 'Домаќинство', 'Миленичиња'],
};

interface Node {
  name: string;
  imageUrlTemplate?: string;
  query: { 'allCategories.id': string[] };
  subcategories?: Node[];
}

/** Two digits for each level: "010203" is the third leaf of the second group of the first root. */
function grow(paths: readonly (readonly string[])[], parentId = ''): Node[] {
  // A path that is used up has no first name and adds nothing, which ends the recursion. The Set
  // keeps the order of first appearance, and the ids hang on it.
  const names = [...new Set(paths.flatMap(([name]) => name ?? []))];
  return names.map((name, index) => {
    // The place among the siblings makes the id, so a category that appears earlier in the
    // assortment shifts those after it, and ids written out elsewhere, as in the guided search,
    // must follow.
    const id = parentId + String(index + 1).padStart(2, '0');
    const subcategories = grow(
      paths.filter(path => path[0] === name).map(path => path.slice(1)),
      id,
    );
    // Only the id in the query is filled up, the root "01" to "010000"; the children were grown
    // from the short one.
    return {
      name,
      query: { 'allCategories.id': [id.padEnd(6, '0')] },
      ...(subcategories.length > 0 && { subcategories }),
    };
  });
}

const tree = grow(assortment.map(({ categories }) => categories));

export const getNavigation = (country: string) =>
  tree.map((root, index) => {
    const [ground, ...wobs] = shelves[root.name] ?? ['petrol'];
    const picture = sceneUrl({ ground, format: 'category', articles: wobs.map(wob => ({ wob })) });
    // The spread makes a new object, so the shared tree keeps its German names for the next
    // country and for getRootName.
    return { ...root, name: rootNames[country]?.[index] ?? root.name, imageUrlTemplate: urlTemplate(picture) };
  });

export const getRootName = ({ categories: [root] }: Article, country: string) =>
  rootNames[country]?.[tree.findIndex(({ name }) => name === root)] ?? root;

/** Of the root, the group and the leaf in which an article stands. */
export function getCategoryIds({ categories }: Article) {
  // Each name is looked for only below the node found before it, so equal names in different
  // groups aren't mixed up. After a name that isn't found, the rest give no ids.
  let level: Node[] | undefined = tree;
  return categories.flatMap(name => {
    const node = level?.find(node => node.name === name);
    level = node?.subcategories;
    return node?.query['allCategories.id'] ?? [];
  });
}
