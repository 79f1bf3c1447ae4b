import type { DescriptionGroup, Seal } from '../../data/detail-page-product';
import { trackEvent } from '../../tracking/track-event';

export interface Section extends DescriptionGroup {
  onPress: (isOpen: boolean) => void;
}

/** The seals of the product, and the group of the test that decides where they stand. */
export interface SealsPlacement {
  seals?: readonly Seal[];
  abTestGroup: string;
}

// German in every language, as is the test that uses them.
export const SEALS_HEADER = 'Siegel und Zertifizierungen';
export const ARTICLE_NUMBER_MARKER = 'qv-Artikelnummer: ';

export const trackOpening = (event: string) => (isOpen: boolean) => {
  if (isOpen) trackEvent(event);
};

export function withSealsSection(sections: readonly Section[], { seals, abTestGroup }: SealsPlacement) {
  if (!seals?.length || abTestGroup !== 'c') return sections;
  const sealsSection: Section = { header: SEALS_HEADER, onPress: trackOpening('productDetailSealCollapsibleOpen') };
  return [...sections.slice(0, 1), sealsSection, ...sections.slice(1)];
}
