export type StopValue = number | string;
export type StopPair = [lower: StopValue, upper: StopValue];
export interface SliderStop {
  value: StopValue;
}

/** Which of the two handles. */
export type End = 0 | 1;

interface Track {
  valuesArray: readonly SliderStop[];
  sliderLength: number;
  /** 1 for the handle of the lower value. */
  markerNumber: number;
}
export type PositionToValue = (place: Track & { position: number }) => StopValue | null | undefined;
export type ValueToPosition = (place: Track & { value: StopValue }) => number;

export const replaceEnd = ([lower, upper]: Readonly<StopPair>, end: End, value: StopValue): StopPair =>
  end === 0 ? [value, upper] : [lower, value];

/** The stop beside a handle's value, unless the other handle stands in the way. */
export function neighbour(
  stops: readonly SliderStop[],
  values: Readonly<StopPair>,
  end: End,
  step: number,
): StopValue | undefined {
  const found = stops.findIndex(stop => stop.value === values[end]);
  // A value between the stops is drawn at its own end of the track.
  const position = found >= 0 ? found : end * (stops.length - 1);
  const next = stops[position + step]?.value;
  if (next === undefined) return undefined;
  const [lower, upper] = replaceEnd(values, end, next);
  return Number(lower) <= Number(upper) ? next : undefined;
}
