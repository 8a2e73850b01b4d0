import type { SmoothCardProps } from './smoothCard';

export const SmoothCard = ({ margin, padding, radius, children }: SmoothCardProps) => (
  <div
    style={{
      display: 'flex',
      flexDirection: 'column',
      marginInline: margin,
      paddingInline: padding,
      borderRadius: radius,
      background: '#fff',
      transition: 'margin 250ms, padding 250ms, border-radius 250ms',
    }}
  >
    {children}
  </div>
);
