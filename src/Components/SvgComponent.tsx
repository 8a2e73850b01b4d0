import type { ComponentProps } from 'react';
import { Circle, Drawing, Path } from '../platform/drawing';

const COLOR = '#0C5098';

/** The question mark of "S.S.S.". */
export function SvgComponent(props: Partial<ComponentProps<typeof Drawing>>) {
  return (
    <Drawing width={26} height={26} viewBox="0 0 26 26" fill="none" {...props}>
      <Circle cx={13} cy={13} r={9} stroke={COLOR} strokeWidth={1.5} />
      <Path
        fill={COLOR}
        d="M10 11a3 3 0 1 1 4.1 2.8c-.25.1-.35.25-.35.5v.7h-1.5v-.7c0-.9.5-1.6 1.3-1.9a1.5 1.5 0 1 0-2.05-1.4zM12.05 17a.95.95 0 1 0 1.9 0a.95.95 0 1 0-1.9 0z"
      />
    </Drawing>
  );
}
