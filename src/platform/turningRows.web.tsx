import { Children, type CSSProperties, type KeyboardEvent, useLayoutEffect, useRef } from 'react';
import type { TurningRowsProps } from './turningRows';

/** Within this time, a key adds to what has been typed before. */
const TYPING_PAUSE = 1000;

const STEPS: Record<string, number> = { ArrowUp: -1, ArrowDown: 1 };

/** Without a finger, a click on a row, the arrow keys or the row's first letters turn the wheel. */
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

  const typed = useRef({ text: '', at: 0 });
  const turn = (event: KeyboardEvent<HTMLDivElement>) => {
    const { key, currentTarget, timeStamp } = event;
    const step = STEPS[key];
    if (step) {
      // The browser glides there, and would swallow quick presses.
      event.preventDefault();
      currentTarget.scrollBy({ top: step * rowHeight });
    }
    if (key.length > 1) return;
    const { text, at } = typed.current;
    const wanted = (timeStamp - at < TYPING_PAUSE ? text : '') + key.toLocaleLowerCase('tr');
    const found = [...currentTarget.children].findIndex(({ textContent }) =>
      textContent?.toLocaleLowerCase('tr').startsWith(wanted),
    );
    typed.current = { text: found < 0 ? '' : wanted, at: timeStamp };
    if (found >= 0) currentTarget.scrollTo({ top: found * rowHeight });
  };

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
      onKeyDown={turn}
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
