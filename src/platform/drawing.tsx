/*
 * Draws vector shapes with react-native-svg, letting through only the props declared here. The
 * browser's components take their types from these, so a new prop has to suit plain svg elements
 * too.
 */
import type { PropsWithChildren } from 'react';
import * as library from 'react-native-svg';

/** Of a whole drawing, or of one of its shapes. */
interface Paint {
  fill?: string;
  stroke?: string;
  strokeWidth?: number;
}

interface DrawingProps extends PropsWithChildren<Paint> {
  width: number;
  height: number;
  viewBox: string;
}

interface PathProps extends Paint {
  d: string;
}

interface CircleProps extends Paint {
  cx: number;
  cy: number;
  r: number;
}

export const Drawing = (props: DrawingProps) => <library.Svg {...props} />;

export const Path = (props: PathProps) => <library.Path {...props} />;

export const Circle = (props: CircleProps) => <library.Circle {...props} />;
