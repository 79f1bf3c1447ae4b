/*
 * Lets the customer choose a pair of stops with two handles on one track, by finger or by screen
 * reader. A drag runs from `onGrab` through `onDrag` to `onDrop`: the ref keeps where it began and
 * its latest values, and the state draws them. A screen reader step goes straight to the same
 * finish. The caller's two functions translate between stops and places on the track.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { clamp } from '../clamp';
import { getTranslation } from '../texts/translations';
import { theme } from '../theme/theme';
import { type Drag, useDrag } from './drag';
import { Label } from './label';
import { MARKER_SIZE, Marker } from './marker';
import {
  type End,
  neighbour,
  type PositionToValue,
  replaceEnd,
  type SliderStop,
  type StopPair,
  type StopValue,
  type ValueToPosition,
} from './track';

export interface MultiSliderProps {
  optionsArray: readonly SliderStop[];
  /**
   * Compared by identity: outside a drag, a new array replaces the customer's choice even if it
   * holds the same values.
   */
  selectedValues: Readonly<StopPair>;
  sliderLength: number;
  positionToValue: PositionToValue;
  valueToPosition: ValueToPosition;
  onValuesChangeStart?: () => void;
  /**
   * Told the pair when a drag or a step ends, not while the finger moves.
   */
  onValuesChangeFinish?: (values: StopPair) => void;
  enabledLabel?: boolean;
}

/** What the customer did since the caller handed in `given`. */
interface Move {
  given: Readonly<StopPair>;
  values: Readonly<StopPair>;
  /**
   * Set while a handle is being dragged. The position is the finger's, not that of the nearest
   * stop, so the handle doesn't jump.
   */
  held?: { end: End; position: number };
}

export function MultiSlider({
  optionsArray,
  selectedValues,
  sliderLength,
  positionToValue,
  valueToPosition,
  onValuesChangeStart,
  onValuesChangeFinish,
  enabledLabel = false,
}: MultiSliderProps) {
  const [move, setMove] = useState<Move>();
  // During a drag the customer's values stay even if the caller hands in a new pair. Afterwards
  // they last until `selectedValues` is another array.
  const values = move && (move.held || move.given === selectedValues) ? move.values : selectedValues;
  // A ref, so that `onDrop` finds what the last `onDrag` wrote without waiting for a render.
  const dragged = useRef({ lower: 0, upper: 0, grabbed: values, values });

  const trackOf = (end: End) => ({ valuesArray: optionsArray, sliderLength, markerNumber: end + 1 });
  // Where the middle of a handle lies, counted from the left end of the track. Without a usable
  // position the ends go to 0 and `sliderLength`.
  const place = (end: End) => {
    if (move?.held?.end === end) return move.held.position;
    const position = valueToPosition({ ...trackOf(end), value: values[end] });
    // A single stop has no place on the track.
    return Number.isFinite(position) ? clamp(position, 0, sliderLength) : end * sliderLength;
  };
  const lower = place(0);
  const upper = place(1);

  // Keeps the new pair on show while the caller still hands in the old one. The caller gets a
  // copy, so changing it leaves the state alone.
  const finish = (next: Readonly<StopPair>) => {
    setMove({ given: selectedValues, values: next });
    onValuesChangeFinish?.([...next]);
  };

  const handle = (end: End): HandleProps => ({
    label: getTranslation(end === 0 ? 'ds.rangeSlider.from' : 'ds.rangeSlider.to'),
    value: values[end],
    stops: optionsArray,
    position: end === 0 ? lower : upper,
    // Where the handles overlap, the one with more room to move lies on top.
    isOnTop: (end === 0) === lower > sliderLength / 2,
    onGrab() {
      // Distances count from the grab, so the places of both handles are held fixed for the whole
      // gesture.
      dragged.current = { lower, upper, grabbed: values, values };
      onValuesChangeStart?.();
    },
    onDrag(distance) {
      const { current } = dragged;
      // Where both handles meet, the way of the finger tells which of them is meant.
      const moved = current.lower === current.upper ? (distance < 0 ? 0 : 1) : end;
      const position =
        moved === 0
          ? clamp(current.lower + distance, 0, current.upper)
          : clamp(current.upper + distance, current.lower, sliderLength);
      const value = positionToValue({ ...trackOf(moved), position });
      // Starts from the grabbed pair at each move. If both handles meet at 30 and the finger goes
      // left to 20, then right to 40, the result is 30 and 40, not 20 and 40. Without a value for
      // this position, the last pair stays.
      if (value !== null && value !== undefined) current.values = replaceEnd(current.grabbed, moved, value);
      setMove({ given: selectedValues, values: current.values, held: { end: moved, position } });
    },
    // A touch without a move also ends here and reports the pair as it was grabbed.
    onDrop: () => finish(dragged.current.values),
    onStep(step) {
      const next = neighbour(optionsArray, values, end, step);
      // Where there is no stop to go to, neither the start nor the finish is reported.
      if (next === undefined) return;
      onValuesChangeStart?.();
      finish(replaceEnd(values, end, next));
    },
  });

  return (
    <View>
      {enabledLabel && <Label oneMarkerValue={values[0]} twoMarkerValue={values[1]} />}
      <View style={[styles.slider, { width: sliderLength + MARKER_SIZE }]}>
        <View style={[styles.line, { left: MARKER_SIZE / 2, width: sliderLength }]} />
        <View
          style={[styles.line, styles.selected, { left: MARKER_SIZE / 2 + lower, width: Math.max(0, upper - lower) }]}
        />
        <Handle {...handle(0)} />
        <Handle {...handle(1)} />
      </View>
    </View>
  );
}

interface HandleProps extends Drag {
  label: string;
  value: StopValue;
  stops: readonly SliderStop[];
  position: number;
  isOnTop: boolean;
  onStep: (step: number) => void;
}

/**
 * One handle as screen readers see it: label, value and step actions sit on this outer view, and
 * `Marker` inside is the look. As its touch area is `MARKER_SIZE` wide, `left` puts its middle at
 * half that size plus `position`, in line with the track.
 */
function Handle({ label, value, stops, position, isOnTop, onStep, ...drag }: HandleProps) {
  const panHandlers = useDrag(drag);
  // With a single stop or none there is nothing to choose, so the handle gets no touch handlers
  // and looks disabled. `useDrag` still runs, as a hook must run at every render.
  const enabled = stops.length > 1;
  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      accessibilityValue={{
        min: Number(stops[0]?.value),
        max: Number(stops.at(-1)?.value),
        now: Number(value),
        text: String(value),
      }}
      accessibilityState={{ disabled: !enabled }}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => onStep(nativeEvent.actionName === 'increment' ? 1 : -1)}
      style={[styles.handle, { left: position, zIndex: isOnTop ? 2 : 1 }]}
      {...(enabled && panHandlers)}
    >
      <Marker enabled={enabled} />
    </View>
  );
}

const { palette } = theme;

const styles = StyleSheet.create({
  slider: { height: MARKER_SIZE, justifyContent: 'center' },
  line: { position: 'absolute', height: 4, borderRadius: 2, backgroundColor: palette.border.hex },
  selected: { backgroundColor: palette.cta.hex },
  handle: { position: 'absolute' },
});
