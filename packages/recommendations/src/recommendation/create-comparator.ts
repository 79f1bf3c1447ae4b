/** For `memo`: two sets of properties are equal when what `select` takes from them is, lists element by element. */
export function createComparator<Props>(select: (props: Props) => unknown) {
  return (shown: Props, next: Props) => {
    const [one, other] = [select(shown), select(next)];
    if (!Array.isArray(one) || !Array.isArray(other)) return one === other;
    return one.length === other.length && one.every((value, index) => value === other[index]);
  };
}
