/*
 * Checks the pictures through the module's public entry: the url functions build addresses, and
 * `picture` turns them into SVG text. Whole pictures are compared as text, addresses that name
 * none must give undefined, and the assortment is checked for its numbers and its order.
 */
import { assortment, brandLogoUrl, illustrationUrl, packshotUrl, picture, sceneUrl, sealUrl, urlTemplate } from '.';

test('draws every article from its address, whatever size the app asks for', () => {
  for (const article of assortment) {
    const front = picture(packshotUrl(article));
    // Neither the size in the placeholder nor a version in the query may change the picture.
    const sized = urlTemplate(packshotUrl(article)).replace('{transformations}', 'f_auto,q_auto,c_fit,h_320,w_320');
    expect(picture(`${sized}?v=2`)).toBe(front);
    const views = new Set([front, picture(packshotUrl(article, 'back')), picture(packshotUrl(article, 'detail'))]);
    expect(views.size).toBe(3);
    for (const view of views) {
      expect(view).toMatch(/^<svg xmlns=/);
      expect(view).not.toMatch(/NaN|undefined|Infinity/);
    }
  }
});

test('draws scenes, illustrations, logos and seals from their addresses', () => {
  const urls = [
    sceneUrl({ ground: 'honey', format: 'banner', articles: assortment.slice(0, 3) }),
    illustrationUrl('no-connection'),
    brandLogoUrl({ brand: 'lindhag', colours: 'oat', sign: 'grain' }),
    sealUrl('vegan', 'leaf'),
    'https://images.qv.example/marks/fennlo',
  ];
  expect(new Set(urls.map(picture)).size).toBe(urls.length);
  for (const url of urls) expect(picture(url)).toMatch(/^<svg(?!.*(NaN|undefined|Infinity))/);
});

// "constructor" is a key that plain objects inherit, so a bare lookup would find something there.
// The broken percent escape has to give undefined instead of throwing.
test.each([
  'https://images.qv.example/packshots/bottle/neon/lindhag/Hafer/250%20ml/leaf',
  'https://images.qv.example/packshots/constructor/oat/lindhag/Hafer/250%20ml/leaf',
  'https://images.qv.example/scenes/honey/wide/1',
  'https://images.qv.example/illustrations/%E0%A4%A',
  'https://images.qv.example/',
  'https://elsewhere.example/illustrations/error',
])('knows no picture at %s', url => {
  expect(picture(url)).toBeUndefined();
});

test('every article has numbers of its own, a valid check digit, and neighbours that look different', () => {
  for (const numberOf of ['wob', 'gtin'] as const)
    expect(new Set(assortment.map(article => article[numberOf])).size).toBe(assortment.length);
  for (const { gtin } of assortment) {
    // Weights 1 and 3 alternate from the left and the check digit counts too, so a valid number
    // sums to a multiple of ten: 1000000000009 gives 1 + 9 = 10.
    const weighted = [...String(gtin)].reduce((sum, digit, i) => sum + Number(digit) * (i % 2 ? 3 : 1), 0);
    expect([String(gtin).length, weighted % 10]).toEqual([13, 0]);
  }
  // The last article has no next one; `?.` gives undefined there, which equals no shape or colour.
  const alike = assortment.filter(
    ({ shape, colours }, i) => shape === assortment[i + 1]?.shape || colours === assortment[i + 1]?.colours,
  );
  expect(alike).toEqual([]);
});
