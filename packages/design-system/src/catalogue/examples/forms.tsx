/*
 * Supplies the examples of form components, from checkboxes to switches. Most of them spread
 * shared props into several variants, such as normal, disabled and invalid, and send changes to a
 * no-op. Only the radio button groups and the switch keep a selection in state. The multi slider
 * needs the most care, because it translates between positions on its track and a list of unevenly
 * spaced prices.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckboxField, type CheckboxFieldProps } from '../../form/checkbox-field';
import { DropdownField } from '../../form/dropdown-field';
import { InputField } from '../../form/input-field';
import { InputWithIcon } from '../../form/input-with-icon';
import { NumberStepper, toNumberStepperOptions } from '../../form/number-stepper';
import { RadioButtonField } from '../../form/radio-button-field';
import { RadioButtonFieldGroup } from '../../form/radio-button-field-group';
import { GiftCardIcon } from '../../icons/glyphs';
import { MultiSlider } from '../../slider/multi-slider';
import { Switch } from '../../switch/switch';
import { InputLabel, type InputLabelProps } from '../../text/input-label';
import { theme } from '../../theme/theme';
import { Caption, noop, Separated } from './pieces';

const { xs, s } = theme.dimension.spacing.spacingNext;

/**
 * Labels are also the React keys, so each must be different. A row is spread after the common
 * accessibility label and could replace it.
 */
const CHECKBOXES: CheckboxFieldProps[] = [
  { label: 'CheckboxField unchecked' },
  { label: 'CheckboxField checked', checked: true },
  { label: 'CheckboxField invalid', invalid: true },
  { label: 'CheckboxField disabled', disabled: true },
  { label: 'CheckboxField error', invalid: true, error: 'Error text' },
];

export const CheckboxExample = () => (
  <View style={styles.checkboxes}>
    {CHECKBOXES.map(checkbox => (
      <CheckboxField key={checkbox.label} accessibilityLabel="label" {...checkbox} />
    ))}
  </View>
);

/**
 * The label doubles as value, so an initialValue has to repeat it letter for letter. The key is
 * the place as a string: "Preis absteigend" gets "0" and "Bewertung" gets "2".
 */
const SORTINGS = ['Preis absteigend', 'Preis aufsteigend', 'Bewertung'].map((label, key) => ({
  key: String(key),
  label,
  value: label,
}));
const sorting = { label: 'Sortieren nach', options: SORTINGS, onChange: noop };

export const DropdownExample = () => (
  <Separated>
    <DropdownField {...sorting} initialValue="Preis absteigend" />
    <DropdownField {...sorting} initialValue="Preis absteigend" disabled />
    <DropdownField {...sorting} initialValue="Bewertung" />
  </Separated>
);

/**
 * Props that all three inputs share. Each variant adds its own after the spread, so these act as
 * defaults.
 */
const name = {
  accessibilityLabel: 'Name Input',
  label: 'Name',
  placeholder: 'Vor- und Nachname',
  hint: 'Bitte geben Sie in diesem Feld Ihren vollständigen Namen ein',
};

export const InputExample = () => (
  <Separated>
    <InputField {...name} />
    <InputField {...name} disabled />
    <InputField {...name} invalid error="Dieses Feld bitte ausfüllen!" />
  </Separated>
);

/**
 * The text is passed as children through the spread, which is why the labels are drawn without
 * content between tags.
 */
const LABELS: (InputLabelProps & { children: string })[] = [
  { children: 'Optional' },
  { children: 'Erforderlich', required: true },
  { children: 'Deaktiviert', disabled: true },
];

export const InputLabelExample = () => (
  <Separated>
    {LABELS.map(label => (
      <InputLabel key={label.children} {...label} />
    ))}
  </Separated>
);

/**
 * Icon is a finished element here, with its size already set, unlike the icon of InfoCard, which
 * is a component.
 */
const giftCard = {
  accessibilityLabel: 'InputWithIcon',
  placeholder: 'Geschenkkartennummer',
  Icon: <GiftCardIcon width={18} height={18} />,
  iconButtonTitle: 'Geschenkkartennummer',
};

export const InputWithIconExample = () => (
  <Separated>
    <InputWithIcon {...giftCard} />
    <InputWithIcon {...giftCard} disabled />
    <InputWithIcon {...giftCard} invalid />
  </Separated>
);

/**
 * The first gap is 14 and the others are 15, so positions on the track are worked out from the
 * place in this list and not from the price. Prices must not repeat, as indexOf would find just
 * the first.
 */
const PRICES = [1, 15, 30, 45, 60, 75, 90, 105, 120];
const TRACK = 120;
/**
 * Nine prices have eight gaps between them, hence the minus 1: 120 / 8 = 15 units of track per
 * step.
 */
const stepLength = TRACK / (PRICES.length - 1);

/**
 * The two conversions have to mirror each other. Position 52 gives 52 / 15 = 3.47, rounded to
 * place 3, so 45; position 53 rounds to place 4, so 60. A position beyond the list yields null. In
 * the other direction, 1 is at place 0 and so at position 0, and 120 is at place 8 and so at 120.
 * Number is needed since indexOf compares strictly and would not find "45". Values have to come
 * from PRICES: for others indexOf returns -1, which would mean position -15.
 */
export const MultiSliderExample = () => (
  <MultiSlider
    optionsArray={PRICE_STOPS}
    selectedValues={PRICE_RANGE}
    sliderLength={TRACK}
    positionToValue={({ position }) => PRICES[Math.round(position / stepLength)] ?? null}
    valueToPosition={({ value }) => PRICES.indexOf(Number(value)) * stepLength}
    onValuesChangeStart={noop}
    onValuesChangeFinish={noop}
  />
);
/**
 * Built once at module level, so the slider receives the same array on each render. It is read
 * only when the example renders, so it may stand below it.
 */
const PRICE_STOPS = PRICES.map(value => ({ value }));
/**
 * Both ends have to occur in PRICES; they lie at positions 0 and 90. as const makes this a pair
 * and not an array of any length.
 */
const PRICE_RANGE = [1, 90] as const;

/**
 * Converted once and shared by all steppers. The initialValue of 10 further down is one of these
 * quantities and should remain so if the list changes.
 */
const QUANTITIES = toNumberStepperOptions([1, 2, 5, 10, 20, 50, 100, 200, 500]);
/**
 * title becomes caption and key, and the rest of the row goes to NumberStepper.
 */
const STEPPERS = [
  { title: 'NumberStepper default' },
  { title: 'NumberStepper disabled', disabled: true },
  { title: 'NumberStepper initialValue', initialValue: 10 },
];

export const NumberStepperExample = () =>
  STEPPERS.map(({ title, ...stepper }) => (
    <View key={title}>
      <Caption text={title} style={styles.stepperTitle} />
      <NumberStepper options={QUANTITIES} onChange={noop} {...stepper} />
    </View>
  ));

const SALUTATIONS = [
  { label: 'Frau', value: 'FRAU' },
  { label: 'Herr', value: 'HERR' },
  { label: 'Divers', value: 'DIVERS' },
];
/**
 * Added to the options of the second group alone, to show a label that is far longer than the
 * others.
 */
const LONG_SALUTATION = {
  label:
    'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolore magna aliqua, ut enim ad minim veniam, quis nostrud.',
  value: 'LONG',
};

/**
 * The first two groups each have their own state, so a choice in one does not affect the other.
 * The remaining fields and groups get a fixed selectedValue and a no-op, so what is passed to them
 * never changes. A field counts as selected when value and selectedValue agree, as in the first
 * one; "Invalid" against "selected" does not. In the last group "test" equals none of the values,
 * which goes with its message asking for a choice.
 */
export function RadioButtonExample() {
  const [first, setFirst] = useState('FRAU');
  const [second, setSecond] = useState('HERR');
  return (
    <Separated>
      <RadioButtonField label="Selected" value="selected" selectedValue="selected" onChange={noop} />
      <RadioButtonField label="Not selected" value="Invalid" selectedValue="selected" invalid onChange={noop} />
      <Caption text="RadioButtonFieldGroup" />
      <RadioButtonFieldGroup
        label="Anrede"
        options={SALUTATIONS}
        direction="row"
        selectedValue={first}
        onChange={setFirst}
      />
      <RadioButtonFieldGroup
        label="Anrede"
        options={[...SALUTATIONS, LONG_SALUTATION]}
        direction="column"
        selectedValue={second}
        onChange={setSecond}
        disabled
        required
      />
      <RadioButtonFieldGroup
        label="Anrede"
        options={SALUTATIONS}
        direction="column"
        selectedValue="FRAU"
        onChange={noop}
        disabled
      />
      <RadioButtonFieldGroup
        label="Anrede"
        options={SALUTATIONS}
        direction="column"
        selectedValue="test"
        onChange={noop}
        required
        error="Bitte wählen Sie einen Eintrag aus."
      />
    </Separated>
  );
}

/**
 * The state lives here because Switch is told through isSelected what to show. The setter is
 * passed directly and stores whatever onChange reports as the new state.
 */
export function SwitchExample() {
  const [isSelected, setIsSelected] = useState(false);
  return <Switch accessibilityLabel="test" isSelected={isSelected} onChange={setIsSelected} />;
}

const styles = StyleSheet.create({
  checkboxes: { gap: s.value },
  stepperTitle: { marginVertical: xs.value },
});
