/** Shortens a text to whole words; of a long text without a blank only the dots remain. */
export function truncate(text: string, max: number) {
  if (text.length <= max) return text;
  const lastBlank = text.slice(0, max - 1).lastIndexOf(' ');
  return `${text.slice(0, Math.max(lastBlank, 0))}...`;
}
