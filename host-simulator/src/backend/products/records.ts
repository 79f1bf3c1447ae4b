/*
 * Turns an article of the assortment into the two shapes that the shop's services return, one for
 * tiles and one for search hits. The small helpers at the top feed both, so path, pictures, seals
 * and hazards agree although the field names differ. The example lists decide which articles get
 * rare traits, and prices and ratings come from their own modules. The detail page builds on the
 * tile record and on getColors.
 */
import type { SearchProduct, TileProduct } from '@qv/products';
import { type Article, assortment, packshotUrl, sealUrl, urlTemplate } from '../../pictures';
import { packColours } from '../../pictures/colours';
import { isExample } from './examples';
import { getServicePrice, readAmount } from './prices';
import { getRating } from './ratings';

/**
 * Each run of characters other than letters and digits becomes one hyphen, while umlauts stay.
 * Brand "Nord", name "Öl & Seife" and number 5 would give "/nord-öl-seife-p5.html".
 */
const getPath = ({ brand, name, wob }: Article) =>
  `/${`${brand} ${name}`.toLowerCase().replace(/[^\p{L}\d]+/gu, '-')}-p${wob}.html`;
/**
 * The front comes first in either case, so the first picture is the same kind for every article.
 */
const getPictureUrls = (article: Article) =>
  (isExample('withThreePictures', article.wob) ? (['front', 'back', 'detail'] as const) : (['front'] as const)).map(
    angle => packshotUrl(article, angle),
  );

/**
 * The word is more than the alt text: the detail page looks up the seal's description by it, so a
 * new word needs an entry in sealMeanings.
 */
const getSeals = ({ wob }: Article) =>
  isExample('withSeals', wob)
    ? [{ word: 'vegan', sign: 'leaf' } as const, { word: 'plastikfrei', sign: 'wave' } as const]
    : [];
/**
 * An empty list means no hazards; both records test its length before they show the hint.
 */
const getHazards = ({ wob }: Article) =>
  isExample('withHazards', wob) ? [{ word: 'reizend', sign: 'drop' } as const] : [];

/**
 * Both records also read the mere presence of this label as the sign of an electrical device that
 * can be returned.
 */
const getEnergyEfficiency = ({ wob }: Article) =>
  isExample('withEnergyLabel', wob)
    ? {
        efficiencyClass: 'E',
        hex: '#F8BA00',
        rangeFrom: 'A',
        rangeTo: 'G',
        infoChartDocumentUrl: `https://documents.qv.example/energy/${wob}-label.pdf`,
        dataSheetTitle: 'Produktdatenblatt',
        dataSheetDocumentUrl: `https://documents.qv.example/energy/${wob}-data-sheet.pdf`,
      }
    : undefined;

/** The same product in every colour that it comes in. */
export const getColors = ({ wob }: Article) =>
  isExample('inSeveralColors', wob) ? assortment.filter(other => isExample('inSeveralColors', other.wob)) : [];

/**
 * Gives undefined for an article without colours, so the tile has no empty row of them.
 */
const getTileVariants = (article: Article): TileProduct['variants'] => {
  // The selected colour is found by object identity, so the article must come from the assortment
  // itself. The map makes a new array, which may be sorted in place below without reordering the
  // assortment.
  const tileColors = getColors(article).map(color => ({
    wob: color.wob,
    gtin: color.gtin,
    hex: packColours[color.colours].body,
    tooltip: color.kind,
    href: getPath(color),
    isSelected: color === article,
  }));
  // The selected colour moves to the front and the others keep their order: with A, B and C, the
  // tile of C shows C, A, B.
  return tileColors.length > 0
    ? {
        showMore: { text: 'Weitere Farben', tooltip: 'Weitere Varianten' },
        tileColors: tileColors.sort((a, b) => Number(b.isSelected) - Number(a.isSelected)),
      }
    : undefined;
};

/** As the product data service tells of an article for a tile. */
export function getTileProduct(article: Article, country: string): TileProduct {
  const price = getServicePrice(article, country);
  // The code "00" stands for no deposit in the price record. In Germany the headline of 615624
  // ends in ", Einweg"; for other countries it stays without, though their price record has the
  // same deposit type.
  const deposit = country === 'DE' && price.depositType !== '00' ? `, ${price.depositType}` : '';
  const hazards = getHazards(article);
  return {
    wob: article.wob,
    gtin: article.gtin,
    rating: getRating(article),
    variants: getTileVariants(article),
    eyecatchers: getSeals(article).map(({ word, sign }) => ({
      src: sealUrl(word, sign),
      alt: word,
      zoomSrc: sealUrl(word, sign),
    })),
    images: getPictureUrls(article).map(tileSrc => ({ tileSrc, alt: `${article.name} ${article.brand}` })),
    title: {
      preheadline: article.brand,
      tileHeadline: `${article.name}, ${article.amount.replace(' ', '\u00a0')}${deposit}`,
    },
    self: getPath(article),
    infoHint:
      hazards.length > 0
        ? {
            text: 'Hinweise beachten',
            icons: hazards.map(({ word, sign }) => ({ src: sealUrl(word, sign), alt: word })),
          }
        : undefined,
    price,
    trackingData: { brand: article.brand, categories: [...article.categories] },
    energyEfficiency: getEnergyEfficiency(article),
    electricalDeviceHint:
      country === 'DE' && getEnergyEfficiency(article)
        ? { identifier: 'disposalOldDevices', title: 'Altgeräte-Rücknahme' }
        : undefined,
  };
}

/** As the product search and the look-up by GTIN tell of an article. */
export function getSearchProduct(article: Article, country: string): SearchProduct {
  // Search hits carry the amount as number and unit, where the tile writes it into the headline:
  // "200 ml" becomes 200 and "ml".
  const { quantity, unit } = readAmount(article);
  // Here the colours stay in the order of the assortment; the selected one is only marked, not
  // moved forward.
  const colors = getColors(article);
  // Price and rating lie flat in this record, while the tile nests them. An article without
  // ratings adds no rating fields at all, because spreading undefined does nothing.
  return {
    ...getServicePrice(article, country),
    ...getRating(article),
    wob: article.wob,
    gtin: article.gtin,
    brandName: article.brand,
    name: article.name,
    netQuantityContent: quantity,
    contentUnit: unit,
    imageUrlTemplates: getPictureUrls(article).map(urlTemplate),
    relativeProductUrl: getPath(article),
    categoryNames: [...article.categories],
    eyecatchers: getSeals(article).map(({ word, sign }) => ({
      imageUrlTemplate: urlTemplate(sealUrl(word, sign)),
      altText: word,
      viewType: 'MOUSEOVER',
    })),
    generalIndicationLabel: getHazards(article).length > 0 ? 'Hinweise beachten' : undefined,
    hazardSymbols: getHazards(article).map(({ word, sign }) => ({
      imageUrlTemplate: urlTemplate(sealUrl(word, sign)),
      altText: word,
    })),
    energyEfficiency: getEnergyEfficiency(article),
    details: { isReturnableElectricalDevice: Boolean(getEnergyEfficiency(article)) },
    variantTypes:
      colors.length === 0
        ? undefined
        : [
            {
              moreVariantsText: 'Weitere Farben',
              displayStyle: 'COLOR_TILE',
              variantOptions: colors.map(color => ({
                selected: color === article,
                variantOptionQualifiers: [{ value: packColours[color.colours].body, name: color.kind }],
                product: { wob: color.wob, gtin: color.gtin, name: color.name, productLink: { href: getPath(color) } },
              })),
            },
          ],
  };
}
