import { Dropdown } from '@qv/design-system';

interface SelectBoxProps {
  value?: string;
  items: readonly { label: string; value: string }[];
  enabled?: boolean;
  /** Called with the value of the chosen item. */
  onSubmit: (value: string) => void;
  accessibilityLabel?: string;
}

/** A picker of labelled values. */
export const SelectBox = ({ items, enabled = true, onSubmit, ...dropdown }: SelectBoxProps) => (
  <Dropdown {...dropdown} options={items} disabled={!enabled} onChange={onSubmit} />
);
