type PluralForm = 'zero' | 'one' | 'two' | 'few' | 'many' | 'other';

/** All six forms of a counted text; a form that isn't named reads like `other`. */
export function counted<Key extends string>(
  key: Key,
  wording: string | (Partial<Record<PluralForm, string>> & { other: string }),
) {
  const forms: Partial<Record<PluralForm, string>> = typeof wording === 'string' ? { other: wording } : wording;
  return Object.fromEntries(
    (['zero', 'one', 'two', 'few', 'many', 'other'] as const).map(form => [
      `${key}_${form}`,
      forms[form] ?? forms.other,
    ]),
  ) as Record<`${Key}_${PluralForm}`, string>;
}

/** The texts of both, group by group; where both have a key, the second holds. */
export function mergeTexts<Base extends object, More extends object>(base: Base, more: More) {
  const merged = { ...base } as Record<string, string | object>;
  for (const [key, value] of Object.entries(more)) {
    const held = merged[key];
    merged[key] = typeof held === 'object' ? mergeTexts(held, value) : value;
  }
  return merged as Base & More;
}
