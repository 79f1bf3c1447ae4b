/** Empty while its field is empty. */
export type RangeValue = number | '';
export type RangePair = [from: RangeValue, to: RangeValue];

export const INDEX_MIN = 0;
export const INDEX_MAX = 1;

interface Bounds {
  min: number;
  max: number;
}

/** An empty entry has no order and keeps its side. */
export const inOrder = ([from, to]: Readonly<RangePair>): RangePair =>
  from !== '' && to !== '' && from > to ? [to, from] : [from, to];

export function setValueIndex({
  values,
  newValue,
  index,
}: {
  values: Readonly<RangePair>;
  newValue: RangeValue;
  index: number;
}): RangePair {
  return index === INDEX_MIN ? [newValue, values[INDEX_MAX]] : [values[INDEX_MIN], newValue];
}

/** The number at the start of a typed text; some keypads offer only a comma for the decimal point. */
export function readTypedNumber(text: string): RangeValue {
  const number = Number.parseFloat(text.replace(',', '.'));
  return Number.isFinite(number) ? number : '';
}

/** Corrects at most one entry; of a reversed range it gives up the one at `index`. */
export function validateSelectedRangeInputFieldValue({
  selectedValues,
  min,
  max,
  index,
}: Bounds & { selectedValues: Readonly<RangePair>; index: number }): RangePair {
  const [from, to] = selectedValues;
  const isOutside = (value: RangeValue) => value === '' || value < min || value > max;
  if (isOutside(from)) return [min, to];
  if (isOutside(to)) return [from, max];
  if (from > to) return setValueIndex({ values: selectedValues, newValue: index === INDEX_MIN ? min : max, index });
  return [from, to];
}

export function validateRangeInputFieldValues({
  selectedValues,
  ...bounds
}: Bounds & { selectedValues: Readonly<RangePair> }): RangePair {
  const corrected = validateSelectedRangeInputFieldValue({ selectedValues, ...bounds, index: INDEX_MIN });
  return validateSelectedRangeInputFieldValue({ selectedValues: corrected, ...bounds, index: INDEX_MAX });
}
