type Wordings = Record<'one' | 'other', string> & Partial<Record<'two' | 'few' | 'many', string>>;

/** All five forms of the sentence about missing products; one that the language doesn't tell apart takes the nearest. */
export const missingProducts = ({ one, other, few = other, two = few, many = other }: Wordings) => ({
  numberOfMissingProducts_one: one,
  numberOfMissingProducts_two: two,
  numberOfMissingProducts_few: few,
  numberOfMissingProducts_many: many,
  numberOfMissingProducts_other: other,
});
