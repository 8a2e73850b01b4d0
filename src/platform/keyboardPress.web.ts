/** A browser presses only its own links and buttons when a key is pressed on them. These are not its own. */
const pressedBy: Record<string, string> = {
  Enter: '[role=link]:not(a)',
  ' ': '[role=checkbox], [role=radio], [role=tab]',
};

window.addEventListener(
  'keydown',
  (event) => {
    const { key, target, repeat } = event;
    const wanted = pressedBy[key];
    if (!wanted || !(target instanceof HTMLElement) || !target.matches(wanted)) return;
    // The space bar would scroll the page as well.
    event.preventDefault();
    if (!repeat) target.click();
  },
  // What lies around the control may keep the key to itself.
  { capture: true },
);
