type PluralForm = 'zero' | 'one' | 'two' | 'few' | 'many' | 'other';
type Forms = Partial<Record<PluralForm, string>> & { other: string };

/** All six forms of a counted text; a form that isn't named reads like `other`. */
export function counted<Key extends string>(key: Key, wording: string | Forms) {
  const forms: Forms = typeof wording === 'string' ? { other: wording } : wording;
  return Object.fromEntries(
    (['zero', 'one', 'two', 'few', 'many', 'other'] as const).map(form => [
      `${key}_${form}`,
      forms[form] ?? forms.other,
    ]),
  ) as Record<`${Key}_${PluralForm}`, string>;
}

/** Czech and Slovak word the forms that no whole count reaches like two to four pieces. */
export const withFewAsStandIn = (forms: Forms): Forms => ({ two: forms.few, many: forms.few, ...forms });

/** The texts of both, group by group; where both have a key, the second holds. */
export function mergeTexts<Base extends object, More extends object>(base: Base, more: More) {
  const merged = { ...base } as Record<string, string | object>;
  for (const [key, value] of Object.entries(more)) {
    const held = merged[key];
    merged[key] = typeof held === 'object' ? mergeTexts(held, value) : value;
  }
  return merged as Base & More;
}
