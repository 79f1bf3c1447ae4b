/** The product data write some no-break spaces as the six characters \u00a0. */
export const withNonBreakingSpace = <Text extends string | undefined>(text: Text) =>
  text?.replaceAll('\\u00a0', '\u00a0') as Text;
