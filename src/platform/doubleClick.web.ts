/**
 * In a browser the next screen is there at once, often with its button where the last one had its
 * own. The second click of a double click was not meant for it.
 */
let clicked: EventTarget | null = null;

window.addEventListener(
  'click',
  (click) => {
    if (click.detail > 1 && click.target !== clicked) click.stopPropagation();
    else clicked = click.target;
  },
  { capture: true },
);
