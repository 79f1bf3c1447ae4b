/**
 * Draws the two labelled inputs that the desk is made of, a select and a checkbox. Neither keeps a
 * state: they report a change through `onChange` and show the new value once the caller passes it
 * in.
 */
interface ChoiceProps {
  name: string;
  note?: string;
  value: string;
  options: readonly (readonly [value: string, label: string])[];
  onChange: (value: string) => void;
}

/**
 * The option values double as React keys, so they must differ within one list.
 */
export function Choice({ name, note, value, options, onChange }: ChoiceProps) {
  return (
    <label>
      <span>
        {name} {note && <small>{note}</small>}
      </span>
      <select value={value} onChange={event => onChange(event.target.value)}>
        {options.map(([key, label]) => (
          <option key={key} value={key}>
            {label}
          </option>
        ))}
      </select>
    </label>
  );
}

export function Flag({ name, value, onChange }: { name: string; value: boolean; onChange: (value: boolean) => void }) {
  return (
    <label>
      {name}
      <input type="checkbox" checked={value} onChange={event => onChange(event.target.checked)} />
    </label>
  );
}
