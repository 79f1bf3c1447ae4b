import type { PositionToValue, SliderStop, ValueToPosition } from '@qv/design-system';
import type { FacetRange } from '../facet';

/** A link can name any bound, and the track has a stop for every unit up to it. */
const MOST_STOPS_BEYOND = 10_000;

const extension = (units: number) => (units > 0 && units <= MOST_STOPS_BEYOND ? units : 0);

/** The facet's range in whole numbers, widened to the selected bounds. */
export function getTrackEnds([from, to]: readonly [number, number], { minValue, maxValue }: FacetRange) {
  const [start, end] = [Math.floor(minValue), Math.ceil(maxValue)];
  return { start: start - extension(start - from), end: end + extension(to - end) };
}

export const createArrayFromRange = (start: number, end: number): SliderStop[] =>
  Array.from({ length: end - start + 1 }, (_, index) => ({ value: start + index }));

export const positionToValue: PositionToValue = ({ position, valuesArray, sliderLength }) =>
  position < 0 || position > sliderLength
    ? undefined
    : valuesArray[Math.round(((valuesArray.length - 1) * position) / sliderLength)]?.value;

export const valueToPosition: ValueToPosition = ({ value, valuesArray, sliderLength, markerNumber }) => {
  const index = valuesArray.findIndex(stop => stop.value === value);
  if (index < 0 || valuesArray.length === 1) return markerNumber === 1 ? 0 : sliderLength;
  return (sliderLength * index) / (valuesArray.length - 1);
};
