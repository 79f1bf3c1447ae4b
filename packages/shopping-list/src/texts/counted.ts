interface Forms {
  one: string;
  two?: string;
  few?: string;
  many?: string;
  other: string;
}

// Every bundle holds every form: where a language doesn't tell one apart, it reads as `other`.

/** The line above the saved list. */
export const header = ({ one, other, two = other, few = other, many = other }: Forms) => ({
  header: one,
  header_one: one,
  header_two: two,
  header_few: few,
  header_many: many,
  header_other: other,
  header_plural: other,
  header_0: other,
  header_1: other,
  header_2: other,
  header_3: other,
});

/** `one` is a whole text; the other forms are the word that follows the marked number. */
export const products = ({ one, other, two = other, few = other, many = other }: Forms) => ({
  products_one: one,
  products_two: `<0>{{count}}</0> ${two}`,
  products_few: `<0>{{count}}</0> ${few}`,
  products_many: `<0>{{count}}</0> ${many}`,
  products_other: `<0>{{count}}</0> ${other}`,
});
