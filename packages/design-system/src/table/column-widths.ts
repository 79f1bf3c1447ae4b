const LINE = 18;

/** The share of each column, in letters: the longest word stays whole, long texts wrap. */
export function columnLetters(data: readonly (readonly string[])[]): number[] {
  const columns = Math.max(0, ...data.map(row => row.length));
  return Array.from({ length: columns }, (_, column) =>
    Math.max(
      ...data.map(row => {
        const text = row[column] ?? '';
        const longestWord = Math.max(...text.split(/\s+/).map(word => word.length));
        return Math.max(longestWord, Math.min(text.length, LINE));
      }),
    ),
  );
}
