import { type ComponentType, type Ref, useRef } from 'react';
import type { StyleProp, TextInput, TextStyle } from 'react-native';
import { SearchFieldLayout, styles } from './search-field-layout';
import { SearchInput } from './search-input';

export interface SearchFormProps {
  /** Without it the field keeps the text itself. */
  query?: string;
  autoFocus?: boolean;
  onChange?: (text: string) => void;
  onSubmit?: () => void;
  RightIcon?: ComponentType;
  /** Takes the place of the text input, for a row that only looks like a search. */
  TextInputComponent?: ComponentType<{ style: StyleProp<TextStyle>; ref: Ref<TextInput> }>;
}

/** @deprecated New views use `SearchField`. */
export function SearchForm({
  query,
  autoFocus = false,
  onChange,
  onSubmit,
  RightIcon,
  TextInputComponent,
}: SearchFormProps) {
  const input = useRef<TextInput>(null);
  return (
    <SearchFieldLayout SecondaryAction={RightIcon}>
      {TextInputComponent ? (
        <TextInputComponent ref={input} style={styles.input} />
      ) : (
        <SearchInput
          ref={input}
          value={query}
          autoFocus={autoFocus}
          onChangeText={onChange}
          onSubmitEditing={onSubmit}
        />
      )}
    </SearchFieldLayout>
  );
}
