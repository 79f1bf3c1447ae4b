/*
 * Shows a search field whose text belongs to the parent: it comes in as `value`, and changes go
 * out through `onChange`. The layout gets the function that clears the text and is told whether
 * there is any.
 */
import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { SearchFieldLayout, type SearchFieldLayoutProps } from './search-field-layout';
import { SearchInput } from './search-input';

export interface SearchFieldProps extends Pick<SearchFieldLayoutProps, 'SecondaryAction'> {
  value?: string;
  onChange?: (text: string) => void;
  onSubmit?: () => void;
  placeholder?: string;
  accessibilityLabel?: string;
  autoFocus?: boolean;
}

export function SearchField({
  value = '',
  onChange,
  onSubmit,
  placeholder,
  accessibilityLabel,
  autoFocus = false,
  SecondaryAction,
}: SearchFieldProps) {
  const input = useRef<TextInput>(null);
  const clear = () => {
    // At once, not only when the parent hands the empty text back.
    input.current?.clear();
    // The native input is empty by now, but the parent still holds the old words. Without this
    // call `hasValue` would stay true.
    onChange?.('');
  };
  return (
    <SearchFieldLayout hasValue={value !== ''} onClear={clear} SecondaryAction={SecondaryAction}>
      <SearchInput
        ref={input}
        onChangeText={onChange}
        onSubmitEditing={onSubmit}
        {...{ value, placeholder, accessibilityLabel, autoFocus }}
      />
    </SearchFieldLayout>
  );
}
