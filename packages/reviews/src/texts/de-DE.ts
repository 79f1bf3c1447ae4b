/*
 * Holds the German texts for ratings and the review teaser, and serves as the model for the other
 * locales: their type is derived from the `ratings` part of this constant, so a key renamed there
 * has to be renamed in them too.
 */
import type { Texts } from '@qv/core';

/**
 * The ending of a key names the plural form that the count selects, and `{{count}}` takes the
 * number. At zero the teaser's heading still shows the number, while its button invites to rate.
 */
export const deDE = {
  ratings: {
    ratingAmountLabel_zero: 'Produkt bewerten',
    ratingAmountLabel_one: '{{count}} Bewertung',
    ratingAmountLabel_two: '{{count}} Bewertungen',
    ratingAmountLabel_few: '{{count}} Bewertungen',
    ratingAmountLabel_many: '{{count}} Bewertungen',
    ratingAmountLabel_other: '{{count}} Bewertungen',
    a11y: { label: 'Produktbewertungen: {{rating}} von fünf möglichen Sternen' },
  },
  reviewTeaser: {
    heading_zero: '{{count}} Bewertungen',
    heading_one: '{{count}} Bewertung',
    heading_two: '{{count}} Bewertungen',
    heading_few: '{{count}} Bewertungen',
    heading_many: '{{count}} Bewertungen',
    heading_other: '{{count}} Bewertungen',
    photoSlider: { heading: 'Bewertungen mit Bildern', a11y: 'Zum Bild gehörende Bewertung anzeigen' },
    reviewSlider: {
      heading: 'Bewertungsvorschau',
      review: { a11y: 'Detailbewertung anzeigen', showMore: 'Mehr anzeigen' },
    },
    showAllReviews_zero: 'Produkt bewerten',
    showAllReviews_one: '{{count}} Bewertung anzeigen',
    showAllReviews_two: 'Alle {{count}} Bewertungen anzeigen',
    showAllReviews_few: 'Alle {{count}} Bewertungen anzeigen',
    showAllReviews_many: 'Alle {{count}} Bewertungen anzeigen',
    showAllReviews_other: 'Alle {{count}} Bewertungen anzeigen',
  },
};

/** Only Germany has the review teaser, so the other locales word the ratings alone. */
export type RatingTexts = Texts<Pick<typeof deDE, 'ratings'>>;
