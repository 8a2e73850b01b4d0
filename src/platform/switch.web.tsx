/*
 * Builds a switch from a button and a round thumb. It keeps no state: a click reports the opposite
 * of `value`, and the thumb moves when the parent passes the new one.
 */
import type { CSSProperties } from 'react';
import type * as phone from './switch';

export const Switch: typeof phone.Switch = ({
  value,
  onValueChange,
  trackColor,
  disabled = false,
  testID,
  accessibilityLabel,
  'aria-labelledby': labelledBy,
}) => (
  <button
    type="button"
    role="switch"
    aria-checked={value}
    aria-label={accessibilityLabel}
    aria-labelledby={labelledBy}
    data-testid={testID}
    disabled={disabled}
    onClick={() => onValueChange(!value)}
    style={{
      ...track,
      backgroundColor: trackColor[`${value}`],
      cursor: disabled ? 'default' : 'pointer',
    }}
  >
    <span style={{ ...thumb, transform: value ? 'translateX(20px)' : undefined }} />
  </button>
);

/**
 * The padding leaves 50 - 2 * 2 = 46 for a thumb of 26, hence the shift of 20 when it is on.
 */
const track: CSSProperties = {
  flexShrink: 0,
  width: 50,
  height: 30,
  padding: 2,
  border: 0,
  borderRadius: 15,
  transition: 'background-color 150ms',
};

const thumb: CSSProperties = {
  display: 'block',
  width: 26,
  height: 26,
  borderRadius: 13,
  backgroundColor: 'white',
  boxShadow: '0 1px 3px rgb(0 18 72 / 0.3)',
  transition: 'transform 150ms',
};
