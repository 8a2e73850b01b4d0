import type { PropsWithChildren } from 'react';

export interface WindowFocusProps extends PropsWithChildren {
  isOpen: boolean;
}

/** The content of a window over the app. The phone itself says who has the keyboard. */
export const WindowFocus = ({ children }: WindowFocusProps) => children;
