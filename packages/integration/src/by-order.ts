interface Ranked {
  order?: number | null;
}

const rank = ({ order }: Ranked) => order ?? Number.POSITIVE_INFINITY;

/** Ascending; what has no order comes last. Equal ones keep their places. */
export const byOrder = (a: Ranked, b: Ranked): number => (rank(a) === rank(b) ? 0 : rank(a) - rank(b));
