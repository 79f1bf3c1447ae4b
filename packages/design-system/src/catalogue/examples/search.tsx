/*
 * Demos of highlighted text and of the search form, field and button, each plain and, for the last
 * three, with a second action at the side. The side actions are passed as component types, not as
 * elements, and the search components draw them. Typed text lives in SearchFieldVariant, one state
 * for each field shown, while the forms get no value from here. Presses end in a log line or an
 * alert.
 */
import { useState } from 'react';
import { HighlightedText } from '../../link/highlighted-text';
import { SearchField, type SearchFieldProps } from '../../search/search-field';
import { SearchFieldButton } from '../../search/search-field-button';
import { SearchForm } from '../../search/search-form';
import { theme } from '../../theme/theme';
import { Separator } from '../../view/separator';
import { alertOnPress, Caption, GearButton } from './pieces';

export const HighlightedTextExample = () => <HighlightedText text="lorem ipsum dolor sit amet." highlight="lorem" />;

/**
 * Defined at module level so that its identity stays the same. A component created inside an
 * example would be a new type at every render, and React would mount it afresh each time.
 */
const LoggingGear = () => <GearButton onPress={() => console.log('Action pressed')} />;

export const SearchFormExample = () => (
  <>
    <Caption
      kind="secondary"
      text="SearchForm is deprecated"
      style={{ marginBottom: theme.dimension.spacing.bottomH2.value }}
    />
    <Caption text="Basic SearchForm" />
    <SearchForm autoFocus={false} />
    <Separator />
    <Caption text="SearchForm with secondary action" />
    <SearchForm autoFocus={false} RightIcon={LoggingGear} />
  </>
);

/**
 * Value and onChange come after the spread, so the local state wins over anything the caller
 * passes under those names. Two variants on one screen don't share their text.
 */
function SearchFieldVariant({ caption, ...field }: { caption: string } & SearchFieldProps) {
  const [text, setText] = useState('');
  return (
    <>
      <Caption text={caption} />
      <SearchField {...field} value={text} onChange={setText} />
    </>
  );
}

const FieldGear = () => <GearButton onPress={alertOnPress('secondary action clicked')} />;

export const SearchFieldExample = () => (
  <>
    <SearchFieldVariant caption="Basic SearchField" />
    <Separator />
    <SearchFieldVariant caption="SearchField with secondary action" SecondaryAction={FieldGear} />
  </>
);

const ButtonGear = () => <GearButton onPress={alertOnPress('Secondary action clicked')} />;
/**
 * One handler serves both buttons below, so the alert can't tell which of them was pressed; the
 * gear has an alert of its own.
 */
const press = alertOnPress('Button clicked');

export const SearchFieldButtonExample = () => (
  <>
    <Caption text="Button that has the look and feel of a search field" />
    <SearchFieldButton onPress={press} />
    <Separator />
    <Caption text="Button that has the look and feel of a search field with a secondary action" />
    <SearchFieldButton onPress={press} SecondaryAction={ButtonGear} />
  </>
);
