import type * as phone from './pointOut';

const isElement = (control: unknown): control is HTMLElement =>
  control instanceof Object && 'querySelector' in control;

/** Browsers read out what appears on the page, and the control that gets the focus. */
export const pointOut: typeof phone.pointOut = (_text, control) => {
  if (!isElement(control)) return;
  control.querySelector<HTMLElement>('input, textarea, button, [tabindex="0"]')?.focus();
};
