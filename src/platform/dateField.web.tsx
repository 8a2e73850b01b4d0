/*
 * Lays a browser's own date or time input over the children, invisible until it gets the focus.
 * What is being typed is held here, and only values within the limits reach the parent.
 */
import { type CSSProperties, useState } from 'react';
import type { DateFieldProps } from './dateField';

/** While a year is being typed, the browser reports years such as 0199. */
const EARLIEST = { date: '1000-01-01', time: '00:00' };
const LATEST = { date: '9999-12-31', time: '23:59' };

/** Shows its children and, while it has the focus, the browser's own field over them. */
export function DateField({
  mode,
  value,
  min = EARLIEST[mode],
  max = LATEST[mode],
  onChange,
  onFocusChange,
  testID,
  accessibilityLabel,
  'aria-labelledby': labelledBy,
  children,
}: DateFieldProps) {
  // Undefined means that the field lacks the focus and shows the parent's value; an empty string
  // still counts as editing.
  const [typed, setTyped] = useState<string>();
  const isEdited = typed !== undefined;
  return (
    <>
      {!isEdited && children}
      <input
        type={mode}
        value={typed ?? value}
        min={min}
        max={max}
        onFocus={() => {
          setTyped(value);
          onFocusChange(true);
        }}
        onBlur={() => {
          setTyped(undefined);
          onFocusChange(false);
        }}
        onChange={({ target }) => {
          setTyped(target.value);
          // Both formats have a fixed width, so comparing text compares dates: "0199-05-01" sorts
          // before "1000-01-01" and stays unreported, as does a cleared field.
          if (target.value >= min && target.value <= max) onChange(target.value);
        }}
        data-testid={testID}
        aria-label={accessibilityLabel}
        aria-labelledby={labelledBy}
        style={{ ...styles, opacity: isEdited ? 1 : 0 }}
      />
    </>
  );
}

const styles: CSSProperties = {
  position: 'absolute',
  inset: 0,
  boxSizing: 'border-box',
  width: '100%',
  height: '100%',
  padding: '0 12px',
  border: 0,
  outline: 'none',
  background: 'none',
  color: '#001248',
  font: "700 14px 'NunitoSans-Bold'",
};
