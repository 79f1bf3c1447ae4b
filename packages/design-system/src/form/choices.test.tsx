/*
 * Drives the dropdown, stepper and radio group by role and accessible name, and checks what they
 * show and which calls reach `onChange`. Rerendering with other props plays the part of a caller
 * that holds the choice or changes the offer. The names of the buttons are the German texts that
 * the translations have to yield.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Dropdown } from './dropdown';
import { NumberStepper, toNumberStepperOptions } from './number-stepper';
import { RadioButtonFieldGroup } from './radio-button-field-group';

/**
 * `getByRole` throws unless exactly one element matches, so a press also checks that the name is
 * unique.
 */
const press = (role: 'button' | 'radio', name: string) => userEvent.press(screen.getByRole(role, { name }));

test('a dropdown reports the picked value as a text, and keeps the choice when it is only closed', async () => {
  const onChange = jest.fn();
  render(
    <Dropdown
      accessibilityLabel="Menge"
      options={toNumberStepperOptions([0, 1, 2])}
      initialValue="2"
      onChange={onChange}
    />,
  );

  await press('button', 'Menge');
  expect(screen.getByRole('radio', { name: '2' })).toBeChecked();
  // 34 is the bottom inset that `useSafeAreaInsets` has to yield inside the modal.
  expect(screen.getByTestId('home-bar-space')).toHaveStyle({ height: 34 });
  await press('button', 'Fertig');
  expect(screen.queryByRole('radio')).toBeNull();
  expect(onChange).not.toHaveBeenCalled();

  await press('button', 'Menge');
  await press('radio', '0');
  expect(onChange.mock.calls).toEqual([['0']]);
  expect(screen.getByRole('button', { name: 'Menge' })).toHaveAccessibilityValue({ text: '0' });
});

test('a dropdown whose caller holds the choice follows the caller', async () => {
  const dropdown = (value: string) => (
    <Dropdown accessibilityLabel="Menge" options={toNumberStepperOptions([1, 2, 3])} value={value} />
  );
  render(dropdown('1'));
  await press('button', 'Menge');
  await press('radio', '2');
  // The pick of 2 closed the list, but `value` is still 1 and the field goes by that.
  expect(screen.getByText('1')).toBeOnTheScreen();
  screen.rerender(dropdown('3'));
  expect(screen.getByText('3')).toBeOnTheScreen();
});

test('a stepper moves through exactly the offered numbers', async () => {
  const onChange = jest.fn();
  render(<NumberStepper options={toNumberStepperOptions([0, 1, 5, 10])} initialValue={1} onChange={onChange} />);

  await press('button', 'Menge erhöhen');
  await press('button', 'Menge auswählen');
  await press('radio', '10');
  // 10 is the last of the four numbers, so there is nothing to step up to.
  expect(screen.getByRole('button', { name: 'Menge erhöhen' })).toBeDisabled();
  // Three steps down from 10; the numbers name the stops, and just their count matters to the
  // loop.
  for (const _ of [5, 1, 0]) await press('button', 'Menge verringern');
  expect(screen.getByRole('button', { name: 'Menge verringern' })).toBeDisabled();
  expect(onChange.mock.calls.flat()).toEqual([5, 10, 5, 1, 0]);
});

test('a stepper whose number is no longer offered reports the one that it shows instead', () => {
  const onChange = jest.fn();
  const stepper = (...numbers: number[]) => (
    <NumberStepper options={toNumberStepperOptions(numbers)} initialValue={4} onChange={onChange} />
  );
  render(stepper(1, 2, 4));
  screen.rerender(stepper(1, 2));
  // Offering 4 again must not bring it back: the stepper has already taken 1 and reported it.
  screen.rerender(stepper(1, 2, 4));
  expect(screen.getByRole('button', { name: 'Menge auswählen' })).toHaveAccessibilityValue({ text: '1' });
  expect(onChange.mock.calls).toEqual([[1]]);
});

test('a group of radio buttons reports the chosen value, unless it is disabled', async () => {
  const onChange = jest.fn();
  const group = (disabled: boolean) => (
    <RadioButtonFieldGroup
      label="Anrede"
      disabled={disabled}
      options={[
        { label: 'Frau', value: 'FRAU' },
        { label: 'Herr', value: 'HERR' },
      ]}
      selectedValue="FRAU"
      onChange={onChange}
    />
  );
  render(group(false));
  // Fails too when more than one radio button is checked.
  expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName('Frau');
  await press('radio', 'Herr');
  screen.rerender(group(true));
  // FRAU is still selected, so an enabled group would report HERR a second time here.
  await press('radio', 'Herr');
  expect(onChange.mock.calls).toEqual([['HERR']]);
});
