import { useTextId } from '../platform/textId';

interface Control {
  testID?: string;
  accessibilityLabel?: string;
  /** Texts that stand beside the control and say what it is for. */
  'aria-labelledby'?: string;
}

/**
 * Controls are labelled with their identifiers, which nobody wants to hear. A browser announces them
 * by their visible text instead: by what gets the `textId`.
 */
export function useSpokenText(control: Control) {
  const id = useTextId();
  const { testID, accessibilityLabel, 'aria-labelledby': besides } = control;
  const hasIdentifier = testID !== undefined && testID === accessibilityLabel;
  if (!id || !(hasIdentifier || besides)) return {};
  return { textId: id, labelledBy: besides ? `${besides} ${id}` : id };
}
