/** What a screen reader says for a teaser as a whole: its words, or what its picture shows. */
export function getAccessibilityLabel(
  headline?: string,
  subHeadline?: string,
  alt?: string,
  subHeadlineFirst = false,
): string | undefined {
  const words = (subHeadlineFirst ? [subHeadline, headline] : [headline, subHeadline]).filter(Boolean);
  return words.join(', ') || alt;
}
