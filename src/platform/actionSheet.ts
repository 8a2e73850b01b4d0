export interface SystemActionSheet {
  title: string;
  /** From the top. The last one cancels. */
  options: string[];
  /** Told the position of the option, also when the customer taps beside the sheet. */
  onChoose: (position: number) => void;
}

/** The phone's own sheet that asks what to do. Only an iPhone has one. */
export const openActionSheet: ((sheet: SystemActionSheet) => void) | undefined = undefined;
