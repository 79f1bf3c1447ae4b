import { truncate } from '@qv/core';

export const truncateText = (text: string, maxLength: number) =>
  text.length > maxLength ? `${text.slice(0, maxLength - 1)}...` : text;

export const truncateTextOnWhitespace = (text: string, maxLength: number) => ({
  text: truncate(text, maxLength),
  isTruncated: text.length > maxLength,
});

/** As much of a review as its card shows. */
export const cutReviewText = (reviewText: string) => truncateTextOnWhitespace(reviewText, 180);
