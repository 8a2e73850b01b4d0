/*
 * Draws a thin blue circle with a filled question mark in it, 26 by 26 unless the caller's props,
 * which are spread last, say otherwise.
 */
import type { ComponentProps } from 'react';
import { Circle, Drawing, Path } from '../platform/drawing';

const COLOR = '#0C5098';

/** The question mark of "S.S.S.". */
export function SvgComponent(props: Partial<ComponentProps<typeof Drawing>>) {
  return (
    <Drawing width={26} height={26} viewBox="0 0 26 26" fill="none" {...props}>
      <Circle cx={13} cy={13} r={9} stroke={COLOR} strokeWidth={0.8} />
      <Path
        fill={COLOR}
        d="M10 11a3 3 0 1 1 4.1 2.8c-.45.2-.7.5-.7 1v.5h-.8v-.5c0-.9.45-1.45 1.2-1.75a2.2 2.2 0 1 0-3-2.05zM12.4 17a.6.6 0 1 0 1.2 0a.6.6 0 1 0-1.2 0z"
      />
    </Drawing>
  );
}
