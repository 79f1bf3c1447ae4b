/*
 * Builds the record of a detail page on top of the tile record. Price, rating, pictures, path and
 * seals are taken over from the tile, so both views of an article agree. Description groups, key
 * features, variants and notices are added here, chosen by article number or category.
 */
import type { DetailPageProduct } from '@qv/products';
import { type Article, assortment, brandLogoUrl, urlTemplate } from '../../pictures';
import { packColours } from '../../pictures/colours';
import { getDescriptionGroups, getKeyFeatures } from './descriptions';
import { isExample } from './examples';
import { getColors, getTileProduct } from './records';

/**
 * Looked up by the alt text of an eyecatcher, which is the word set in getSeals. The keys must
 * match it exactly, in lower case; a seal without an entry gets no description.
 */
const sealMeanings: Record<string, string> = {
  vegan: 'Das Produkt enthält nichts, was von Tieren stammt, auch keinen Honig und kein Bienenwachs.',
  plastikfrei: 'Weder das Produkt noch seine Verpackung enthält Kunststoff.',
};

/**
 * Goes to articles whose third category is "Brei & Gläschen".
 */
const infantNotice = {
  title: 'Wichtiger Hinweis',
  text: 'Stillen ist die beste Ernährung für Dein Baby. Sprich mit Deiner Hebamme oder Kinderarztpraxis, bevor Du Beikost einführst.',
};

/**
 * The first row holds the captions. The table hangs on the whole size group, not on a single
 * option.
 */
const confectionSizeTable = {
  table: [
    ['Größe', 'Gewicht', 'Alter', 'Kleidung', 'Windeln am Tag'],
    ['2', '3–6 kg', 'bis 3 Monate', '50–62', '8 bis 10'],
    ['3', '5–9 kg', '3 bis 9 Monate', '62–74', '6 bis 8'],
    ['4', '8–14 kg', '9 bis 24 Monate', '74–92', '5 bis 6'],
    ['5', '12–17 kg', 'ab 2 Jahren', '92–104', '4 bis 5'],
  ],
  footer: 'Entscheidend ist das Gewicht. Liegt Dein Kind zwischen zwei Größen, nimm die größere.',
};

/**
 * Sizes come before colours: an article listed for both would show sizes only. One listed for
 * neither gets undefined, since getColors then returns an empty list.
 */
function getVariants(article: Article): DetailPageProduct['variants'] {
  // Compares objects, not numbers, so the caller must pass the very article from the assortment.
  // With a copy, no option would be selected.
  const toOption = (variant: Article) => ({ label: variant.kind, isSelected: variant === article, gtin: variant.gtin });
  if (isExample('inSeveralSizes', article.wob)) {
    // Options follow the order of the assortment, not that of the example list.
    const options = assortment.filter(({ wob }) => isExample('inSeveralSizes', wob)).map(toOption);
    return { texts: [{ heading: 'Größe', options, confectionSizeTable }] };
  }
  const options = getColors(article).map(color => ({ ...toOption(color), hex: packColours[color.colours].body }));
  return options.length > 0 ? { colors: [{ heading: 'Farbe', options }] } : undefined;
}

/** As the product data service tells of an article for the detail page. */
export function getDetailPageProduct(article: Article, country: string): DetailPageProduct {
  // The country matters here because it sets the currency and notation of the price.
  const { rating, images, self, eyecatchers, energyEfficiency, price } = getTileProduct(article, country);
  return {
    gtin: article.gtin,
    wob: article.wob,
    title: {
      brand: article.brand,
      headline: `${article.name}, ${article.amount.replace(' ', '\\u00a0')}`,
      subheadline: article.categories[1] === 'Vitamine & Mineralstoffe' ? 'Nahrungsergänzungsmittel' : undefined,
      brandImage: urlTemplate(brandLogoUrl(article)),
    },
    breadcrumbs: [...article.categories],
    rating,
    images: images?.map(({ tileSrc, alt }) => ({ src: tileSrc, zoomSrc: tileSrc, alt })),
    videos: isExample('withVideo', article.wob)
      ? [{ iframeSrc: `https://www.youtube-nocookie.com/embed/qv-${article.wob}` }]
      : undefined,
    self,
    descriptionGroups: getDescriptionGroups(article),
    variants: getVariants(article),
    eyecatchers,
    keyFeatures: getKeyFeatures(article),
    seals: eyecatchers?.map(({ src, alt = '' }) => ({
      src,
      title: alt.charAt(0).toUpperCase() + alt.slice(1),
      description: sealMeanings[alt],
      subtitles: [alt],
    })),
    notification: article.categories[2] === 'Brei & Gläschen' ? infantNotice : undefined,
    energyEfficiency,
    price,
  };
}
