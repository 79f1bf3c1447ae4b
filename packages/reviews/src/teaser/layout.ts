import { theme, useFontScale } from '@qv/design-system';

const { s, m } = theme.dimension.spacing;

export const PHOTO_HEIGHT = 200;
const REVIEW_HEIGHT = 220;
export const ITEM_GAP = s.value;

/** A card grows with the type, so that it keeps its lines. */
export const useReviewHeight = () => REVIEW_HEIGHT * Math.max(1, useFontScale());

export const teaserMargins = { marginTop: m.value, paddingHorizontal: s.value };

/** Slides begin in line with the headings, and leave through the screen's edges. */
export const sliderOutset = { marginHorizontal: -s.value };
export const sliderInset = { paddingStart: s.value };
