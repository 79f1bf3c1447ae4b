import type { DetailPageProduct } from '@qv/products';
import { type Article, brandLogoUrl, urlTemplate } from '../../pictures';
import { packColours } from '../../pictures/colours';
import { getColors, getTileProduct } from './records';

const ingredients: Record<string, string> = {
  Ernährung: 'Aus kontrolliert ökologischem Anbau. Kann Spuren von Schalenfrüchten enthalten.',
  Haushalt: '5–15 % nichtionische Tenside, <5 % anionische Tenside, Duftstoffe.',
  Tier: 'Tierische Nebenerzeugnisse, Getreide, pflanzliche Nebenerzeugnisse, Mineralstoffe.',
};
const cosmetics = 'Aqua, Glycerin, Coco-Glucoside, Avena Sativa Kernel Extract, Sodium Benzoate, Citric Acid, Parfum.';

const nutrition = {
  heading: 'Nährwerte',
  table: [
    ['Durchschnittlich', 'je 100 g'],
    ['Energie', '1.540 kJ / 367 kcal'],
    ['Fett', '6,8 g'],
    ['Kohlenhydrate', '58 g'],
    ['Eiweiß', '13 g'],
    ['Salz', '0,02 g'],
  ],
};

/** As the product data service tells of an article for the detail page. */
export function getDetailPageProduct(article: Article, country: string): DetailPageProduct {
  const [root, group, leaf] = article.categories;
  const { rating, images, self, eyecatchers, energyEfficiency, price } = getTileProduct(article, country);
  const colors = getColors(article);
  const promises = eyecatchers ?? [];
  return {
    gtin: article.gtin,
    wob: article.wob,
    title: {
      brand: article.brand,
      headline: `${article.name}, ${article.amount.replace(' ', '\\u00a0')}`,
      subheadline: leaf,
      brandImage: urlTemplate(brandLogoUrl(article)),
    },
    breadcrumbs: [...article.categories],
    rating,
    images: images?.map(({ tileSrc, alt }) => ({ src: tileSrc, zoomSrc: tileSrc, alt })),
    self,
    descriptionGroups: [
      {
        header: 'Produktbeschreibung',
        isExpanded: true,
        contentBlock: [
          {
            bulletpoints: [
              `${article.kind} von ${article.brand}`,
              `Inhalt: ${article.amount}`,
              'Verpackung aus mindestens 60 % Altmaterial',
            ],
          },
          { texts: [`${article.name} aus unserem Sortiment ${group}: gut im Alltag, sparsam im Verbrauch.`] },
        ],
      },
      {
        header: root === 'Ernährung' ? 'Zutaten & Nährwerte' : 'Inhaltsstoffe',
        isExpanded: false,
        contentBlock: [{ texts: [ingredients[root] ?? cosmetics] }, ...(root === 'Ernährung' ? [nutrition] : [])],
      },
      {
        header: 'Anschrift des Unternehmens',
        isExpanded: false,
        contentBlock: [
          {
            texts: [`${article.brand} Herstellung, Postfach 1204, 76133 Karlsruhe`],
            links: [{ href: 'https://www.qv.example/kontakt', text: 'Fragen zum Produkt?', linkText: 'Kontakt' }],
          },
        ],
      },
    ],
    variants:
      colors.length === 0
        ? undefined
        : {
            colors: [
              {
                heading: `Farbe: ${article.kind}`,
                options: colors.map(color => ({
                  label: color.kind,
                  hex: packColours[color.colours].body,
                  isSelected: color === article,
                  gtin: color.gtin,
                })),
              },
            ],
          },
    eyecatchers,
    keyFeatures: [
      { title: 'Marke', description: article.brand },
      { title: 'Inhalt', description: article.amount },
      { title: 'Produktart', description: leaf },
      { title: 'Sortiment', description: root },
    ],
    seals: promises.map(({ src, alt = '' }) => ({
      src,
      title: alt,
      description: `Dieses Produkt ist ${alt}.`,
      subtitles: [alt],
    })),
    notification:
      leaf === 'Brei & Gläschen'
        ? {
            title: 'Wichtiger Hinweis',
            text: 'Stillen ist die beste Ernährung für Dein Baby. Sprich mit Deiner Hebamme oder Kinderarztpraxis, bevor Du Beikost einführst.',
          }
        : undefined,
    energyEfficiency,
    price,
  };
}
