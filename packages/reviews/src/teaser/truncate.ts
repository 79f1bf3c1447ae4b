export const truncateText = (text: string, maxLength: number) =>
  text.length > maxLength ? `${text.slice(0, maxLength - 1)}...` : text;

/** Cuts between two words; of a long text without a blank only the dots remain. */
export function truncateTextOnWhitespace(text: string, maxLength: number) {
  if (text.length <= maxLength) return { text, isTruncated: false };
  const piece = text.slice(0, maxLength - 1);
  return { text: `${piece.slice(0, Math.max(piece.lastIndexOf(' '), 0))}...`, isTruncated: true };
}

/** As much of a review as its card shows. */
export const cutReviewText = (reviewText: string) => truncateTextOnWhitespace(reviewText, 180);
