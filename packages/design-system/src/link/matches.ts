export interface TextPart {
  /** Where the part starts in the whole text. */
  start: number;
  text: string;
  isMatch: boolean;
}

/** Cuts a text where the searched one occurs; upper and lower case count as the same. */
export function splitAtMatches(text: string, searched: string, everywhere: boolean): TextPart[] {
  const parts: TextPart[] = [];
  const add = (start: number, end: number, isMatch: boolean) => {
    if (end > start) parts.push({ start, text: text.slice(start, end), isMatch });
  };
  const wanted = searched.toLowerCase();
  let rest = 0;
  let position = 0;
  while (wanted && position + searched.length <= text.length && (everywhere || rest === 0)) {
    const end = position + searched.length;
    // Compared piece by piece, because lower-casing a whole text can change its length.
    if (text.slice(position, end).toLowerCase() !== wanted) {
      position++;
      continue;
    }
    add(rest, position, false);
    add(position, end, true);
    rest = position = end;
  }
  add(rest, text.length, false);
  return parts;
}
