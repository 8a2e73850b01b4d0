import { Children, type CSSProperties, useLayoutEffect, useRef } from 'react';
import type { TurningRowsProps } from './turningRows';

/** Without a finger, a click on a row or the arrow keys turn the wheel. */
export function TurningRows({
  label,
  rowLabel,
  row,
  onTurn,
  rowHeight,
  margin,
  children,
}: TurningRowsProps) {
  const wheel = useRef<HTMLDivElement>(null);
  const start = useRef(row * rowHeight);

  useLayoutEffect(() => {
    if (wheel.current) wheel.current.scrollTop = start.current;
  }, []);

  return (
    <div
      ref={wheel}
      role="spinbutton"
      tabIndex={0}
      aria-label={label}
      aria-valuenow={row}
      aria-valuetext={rowLabel}
      onScroll={({ currentTarget }) => onTurn(Math.round(currentTarget.scrollTop / rowHeight))}
      style={{ ...wheelStyle, padding: `${margin}px 0` }}
    >
      {Children.map(children, (child, position) => (
        // biome-ignore lint/a11y: the wheel around it takes the keys
        <div
          onClick={() => wheel.current?.scrollTo({ top: position * rowHeight, behavior: 'smooth' })}
          style={rowStyle}
        >
          {child}
        </div>
      ))}
    </div>
  );
}

const wheelStyle: CSSProperties = {
  boxSizing: 'border-box',
  height: '100%',
  overflowY: 'scroll',
  scrollSnapType: 'y mandatory',
  scrollbarWidth: 'none',
};

const rowStyle: CSSProperties = { display: 'grid', scrollSnapAlign: 'center', cursor: 'pointer' };
