/**
 * A choice offered in a list: `value` identifies it, `label` is shown.
 */
export interface SelectOption {
  label: string;
  value: string;
  key?: string;
  accessibilityLabel?: string;
}
