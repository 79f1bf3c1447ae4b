/*
 * Covers the correction of ranges and the two fields that use it. The field tests run inside a
 * small filter that hands back a corrected pair at every keystroke, which is the hard case: the
 * correction must not disturb what is being typed. The slider itself isn't dragged here.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { type RangePair, validateRangeInputFieldValues } from './range';
import { RangeSliderWithFields } from './range-slider-with-fields';

const bounds = { min: 0, max: 100 };

// A bound outside the track goes to its own end: a lower bound of 120 becomes 0, not 100. In a
// reversed pair the lower bound is the one given up, so 60 and 40 become 0 and 40.
test.each<[string, RangePair, RangePair]>([
  ['a fitting range', [10, 20], [10, 20]],
  ['a lower bound beyond the track', [120, 50], [0, 50]],
  ['both ends beyond the track', [-5, 150], [0, 100]],
  ['both bounds above the highest', [200, 300], [0, 100]],
  ['both bounds below the lowest', [-20, -10], [0, 100]],
  ['an upper bound below the lowest', [50, -5], [50, 100]],
  ['an empty range', ['', ''], [0, 100]],
  ['a reversed range', [60, 40], [0, 40]],
])('corrects %s', (_, selectedValues, expected) =>
  expect(validateRangeInputFieldValues({ selectedValues, ...bounds })).toEqual(expected),
);

/** A filter that writes each typed pair, corrected, into its query and draws itself anew with it. */
function PriceFilter({
  initial,
  onInput,
  onFinish,
}: {
  initial: RangePair;
  onInput?: (values: RangePair) => void;
  onFinish?: (values: RangePair) => void;
}) {
  // Each correction puts a new array here, so the component sees another `selectedValues` after
  // every keystroke.
  const [values, setValues] = useState(initial);
  return (
    <RangeSliderWithFields
      optionsArray={[{ value: '0' }, { value: '50' }, { value: '100' }]}
      selectedValues={values}
      sliderLength={300}
      positionToValue={() => null}
      valueToPosition={({ value }) => Number(value) * 3}
      onInputChange={typed => {
        // Hears the pair before it is corrected.
        onInput?.(typed);
        setValues(validateRangeInputFieldValues({ selectedValues: typed, ...bounds }));
      }}
      onValuesChangeFinish={finished => {
        onFinish?.(finished);
        setValues(finished);
      }}
      unitForValues="€"
      labelTextFrom="von"
      labelTextTo="bis"
      accessibleLabelFrom="Mindestpreis"
      accessibleLabelTo="Höchstpreis"
    />
  );
}

const from = () => screen.getByLabelText('Mindestpreis');
const to = () => screen.getByLabelText('Höchstpreis');

// A point and a comma both work as the decimal sign.
test.each([['12.50'], ['12,50']])('shows %s as typed and reports its amount', async text => {
  const onInput = jest.fn();
  const onFinish = jest.fn();
  render(<PriceFilter initial={[0, 100]} onInput={onInput} onFinish={onFinish} />);
  const shown: string[] = [];
  // Runs before the new text is drawn, so each entry is the text left by the keystroke before. The
  // first entry is from before any typing and is cut off below.
  onInput.mockImplementation(() => shown.push(from().props.value));

  await userEvent.type(from(), text, { submitEditing: true });

  // One report for each of the five keystrokes: `12.` still reads as 12, and the last 0 leaves
  // 12.5 as it is.
  expect(onInput.mock.calls.map(([pair]) => pair[0])).toEqual([1, 12, 12, 12.5, 12.5]);
  expect(shown.slice(1)).toEqual([text.slice(0, 1), text.slice(0, 2), text.slice(0, 3), text.slice(0, 4)]);
  // The done key and the blur after it count as one choice.
  expect(onFinish.mock.calls).toEqual([[[12.5, 100]]]);
  // Once the field is left, the number takes the place of the typed text, so the last 0 is gone.
  expect(from()).toHaveDisplayValue('12.5');
});

// The field being left decides which bound goes. Typing 40 on the right sends that bound to 100
// and keeps 60; typing 60 on the left sends that one to 0 and keeps 40.
test.each([
  ['right', [60, 100], to, '40', [60, 100]],
  ['left', [0, 40], from, '60', [0, 40]],
] as const)(
  'a range from 60 to 40 gives up the bound of the %s field when that one is left',
  async (_, initial, field, text, expected) => {
    const onInput = jest.fn();
    const onFinish = jest.fn();
    render(<PriceFilter initial={[...initial]} onInput={onInput} onFinish={onFinish} />);
    await userEvent.type(field(), text);
    // Typing reports the reversed pair as it stands; the correction waits for the blur.
    expect(onInput).toHaveBeenLastCalledWith([60, 40]);
    expect(onFinish.mock.calls).toEqual([[expected]]);
  },
);

test('a field that is only looked at keeps its bound', async () => {
  render(<PriceFilter initial={[20, 80]} />);
  // Typing an empty text just enters and leaves the field.
  await userEvent.type(from(), '');
  expect(from()).toHaveDisplayValue('20');
});

test('shows a reversed pair in order and leaves the caller’s own list alone', () => {
  const given: RangePair = [80, 20];
  render(<PriceFilter initial={given} />);
  expect([from(), to()].map(field => field.props.value)).toEqual(['20', '80']);
  // The order is made in a copy, so the caller's array must come out unchanged.
  expect(given).toEqual([80, 20]);
});
