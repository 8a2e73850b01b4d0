import type { PropsWithChildren } from 'react';

export interface WindowFocusProps extends PropsWithChildren {
  isOpen: boolean;
  /** For the browser's back button. Without it the window stays. */
  onBack?: () => void;
}

/** The content of a window over the app. The phone itself says who has the keyboard. */
export const WindowFocus = ({ children }: WindowFocusProps) => children;
