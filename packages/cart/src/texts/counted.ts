type Form = 'plural' | 'zero' | 'one' | 'two' | 'few' | 'many' | 'other';

/** `bare` and `plural` are the older pair of singular and plural, which no count chooses. */
type Wordings = Partial<Record<Form | 'bare', string>> & { other: string };

/** All eight leaves of a counted text; a form that the language doesn't tell apart takes the nearest wording. */
export function counted<Name extends string>(name: Name, wordings: Wordings) {
  const {
    other,
    one = other,
    few = other,
    two = few,
    many = other,
    zero = many,
    bare = one,
    plural = other,
  } = wordings;
  const forms = Object.entries({ plural, zero, one, two, few, many, other });
  return Object.fromEntries([[name, bare], ...forms.map(([form, text]) => [`${name}_${form}`, text])]) as Record<
    Name | `${Name}_${Form}`,
    string
  >;
}
