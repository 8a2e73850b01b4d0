/*
 * Draws a track, its coloured part and a thumb, and lays an invisible range input over them. The
 * input takes touch, mouse and keys and keeps to `min`, `max` and `step`; its value goes into
 * state, which moves the drawing, and on to `onChange`. `start` only fills that state at first.
 */
import { type CSSProperties, useState } from 'react';
import type * as phone from './slider';

const THUMB = 20;

/** The browser's own slider is there, but not seen: browsers choose the colours of theirs. */
export const Slider: typeof phone.Slider = ({
  start,
  min,
  max,
  step,
  onChange,
  color,
  width,
  label,
  testID,
}) => {
  const [value, setValue] = useState(start);
  const [isFocused, setIsFocused] = useState(false);
  // Stays within 0 and 1, and is 0 for an empty range, which would otherwise divide by zero. With
  // a range of 0 to 10, value 5 and width 220, `left` is 100 and the coloured track ends at 110,
  // the middle of the thumb.
  const part = max > min ? Math.min(1, Math.max(0, (value - min) / (max - min))) : 0;
  const left = part * (width - THUMB);
  return (
    <div style={{ position: 'relative', width, height: 40 }}>
      <div style={{ ...track, width, backgroundColor: '#e4e6ee' }} />
      <div style={{ ...track, width: left + THUMB / 2, backgroundColor: color }} />
      <div
        style={{
          ...thumb,
          left,
          backgroundColor: color,
          boxShadow: isFocused ? `0 0 0 6px ${color}33` : '0 1px 3px rgb(0 18 72 / 0.3)',
        }}
      />
      <input
        type="range"
        value={value}
        min={min}
        max={max}
        step={step}
        onChange={({ target }) => {
          setValue(target.valueAsNumber);
          onChange(target.valueAsNumber);
        }}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        aria-label={label}
        data-testid={testID}
        style={control}
      />
    </div>
  );
};

const track: CSSProperties = { position: 'absolute', top: 18, height: 4, borderRadius: 2 };

const thumb: CSSProperties = {
  position: 'absolute',
  top: 10,
  width: THUMB,
  height: THUMB,
  borderRadius: THUMB / 2,
};

const control: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  margin: 0,
  opacity: 0,
  cursor: 'pointer',
};
