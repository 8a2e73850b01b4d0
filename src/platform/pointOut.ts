import { AccessibilityInfo, type ViewInstance } from 'react-native';

/** Tells who does not see the screen what he still has to do, and at which control. */
export const pointOut = (text: string, _control?: ViewInstance) =>
  AccessibilityInfo.announceForAccessibility(text);
