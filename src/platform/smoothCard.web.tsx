/*
 * Draws a white column whose side margins and corners change over 250 milliseconds by CSS
 * transition when its props do.
 */
import type { SmoothCardProps } from './smoothCard';

export const SmoothCard = ({ margin, radius, children }: SmoothCardProps) => (
  <div
    style={{
      display: 'flex',
      flexDirection: 'column',
      marginInline: margin,
      borderRadius: radius,
      background: '#fff',
      transition: 'margin 250ms, border-radius 250ms',
    }}
  >
    {children}
  </div>
);
