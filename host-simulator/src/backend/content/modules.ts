/*
 * Builds content pages as plain nested objects. Rich-text elements go into text modules, modules
 * go into collections or accordion sections, and a page wraps the finished list under a title. A
 * picture is described by backdrop, alt text and wobs, and becomes a URL with a fixed width and
 * height on its way into a teaser, banner or picture module. Nothing is kept between calls, so the
 * same arguments give an equal module.
 */
import { type Backdrop, type SceneFormat, sceneUrl } from '../../pictures';
import { backdrops } from '../../pictures/colours';
import type { Element } from './rich-text';

export interface Module {
  type: string;
  data: object;
  /**
   * Set just by the two product sliders, which carry search criteria instead of the articles
   * themselves.
   */
  query?: object;
}
interface Words {
  headline?: string;
  subHeadline?: string;
}
interface Picture {
  ground: Backdrop;
  alt: string;
  wobs: readonly number[];
}

const sizes = {
  teaser: [960, 480],
  square: [600, 600],
  banner: [600, 320],
  shelf: [600, 320],
} as const satisfies Partial<Record<SceneFormat, readonly [number, number]>>;

/** The editors' system numbers whatever they write; here the words themselves give the number. */
const numberOf = (words: string) =>
  String([...words].reduce((sum, letter) => (sum * 31 + (letter.codePointAt(0) ?? 0)) % 900_000, 7) + 100_000);
/**
 * Equal words give equal ids, so two modules with the same headline share one. The headline "A"
 * gives 7 * 31 + 65 = 282, hence "100282"; the ids stay between 100000 and 999999.
 */
const identity = (words: string) => ({ contentId: numberOf(words), contentVersion: 3 });

/** The app puts the address of the picture service in front of what the content service sends. */
function image({ ground, wobs }: Picture, format: keyof typeof sizes) {
  const [width, height] = sizes[format];
  // The scene URL has to be absolute, because it is parsed without a base. Its origin and any
  // query string are dropped and the path alone follows the servlet prefix.
  return {
    url: `/cms/servlet${new URL(sceneUrl({ ground, format, articles: wobs.map(wob => ({ wob })) })).pathname}`,
    width,
    height,
  };
}
const pictureSet = (picture: Picture, format: keyof typeof sizes = 'teaser') => ({
  landscape: { big: image(picture, format) },
  alt: picture.alt,
});
/**
 * The four pixel ratios share one picture of the same size. The alt text is not passed on here.
 */
const bannerPictures = (picture: Picture, format: keyof typeof sizes = 'banner') => ({
  mobile: Object.fromEntries([1, 2, 3, 4].map(ratio => [`pixelRatio${ratio}x`, image(picture, format)])),
});

export const text = (...childNodes: Element[]): Module => ({
  type: 'QVText',
  data: { text: { tagName: 'div', childNodes } },
});
export const invertedText = (...childNodes: Element[]): Module => ({
  type: 'QVText',
  data: { text: { tagName: 'div', childNodes }, viewtype: 'Invertiert' },
});
/**
 * The return type is left to inference so that Footnote keeps contentId as a required field;
 * declared as Module, data would be a bare object.
 */
export const footnote = (contentId: string, ...childNodes: Element[]) => ({
  type: 'QVText',
  data: { contentId, text: { tagName: 'div', childNodes } },
});
export type Footnote = ReturnType<typeof footnote>;

interface Target {
  linkTarget?: string;
  footnotes?: readonly Footnote[];
}

/**
 * Picture, format and type are taken out first, so the rest, such as headline, link target and
 * video id, lands in data unchanged. An omitted format falls back to 960 by 480.
 */
export const teaser = ({
  picture,
  format,
  type = 'QVTeaser',
  ...data
}: Words & Target & { picture: Picture; format?: keyof typeof sizes; type?: string; videoId?: string }): Module => ({
  type,
  data: { ...identity(data.headline ?? ''), ...data, images: { data: pictureSet(picture, format) } },
});

export const banner = ({ picture, ...data }: Words & Target & { picture: Picture }): Module => ({
  type: 'QVBanner',
  data: {
    ...identity(data.headline ?? ''),
    viewtype: 'Cardlook',
    backgroundColor: backdrops[picture.ground].ground,
    bannerImages: { data: bannerPictures(picture) },
    ...data,
  },
});
export const bannerPicture = (picture: Picture): Module => ({
  type: 'QVBannerPicture',
  data: bannerPictures(picture, 'shelf'),
});

interface Captioned {
  headline?: string;
  caption?: string;
  footnotes?: readonly Footnote[];
}
export const picture = ({
  format,
  headline,
  caption,
  footnotes,
  ...shown
}: Captioned & Picture & { format?: keyof typeof sizes }): Module => ({
  type: 'CMPicture',
  data: { ...pictureSet(shown, format), headline, caption, footnotes },
});

/**
 * Fixes the type first and returns the builder. Because look is spread last, an entry named
 * headline or items would replace the argument.
 */
const collection =
  (type: string) =>
  (headline: string, items: readonly Module[], look: object = {}): Module => ({
    type,
    data: { ...identity(headline), headline, items, ...look },
  });
export const teaserGroup = collection('QVTeaserGroup');
export const pictureGroup = collection('QVPictureGroup');
export const teaserSlider = collection('QVTeaserSlider');
export const pictureSlider = collection('QVPictureSlider');
export const bannerSlider = collection('QVBannerSlider');

/**
 * Sections appear in the order in which they are written, and the first one starts open. A title
 * that is a whole number, such as "10", would move ahead of the others, since objects list such
 * keys first.
 */
export const accordion = (title: string, sections: Record<string, Module[]>): Module => ({
  type: 'QVAccordion',
  data: {
    title,
    children: Object.entries(sections).map(([acTitle, modules], index) => ({ acTitle, acOpen: index === 0, modules })),
  },
});
export const button = (
  title: string,
  linkTarget: string,
  look: { viewtype?: string; footnotes?: readonly Footnote[] } = {},
): Module => ({ type: 'QVCtaButton', data: { title, linkTarget, ...look } });
export const products = (headline: string, ...wobs: number[]): Module => ({
  type: 'QVWobListProductSlider',
  data: { headline },
  query: { wobList: wobs.join(', ') },
});
export const foundProducts = (
  headline: string,
  query: { queryTerms?: string; filters?: string; sort?: string },
): Module => ({
  type: 'QVSearchProductSlider',
  data: { headline },
  query,
});

export const page = (title: string, ...modules: Module[]) => ({ type: 'ContentContainer', data: { title, modules } });
export type Page = ReturnType<typeof page>;
