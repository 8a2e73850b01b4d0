import type * as phone from './backButton';

/** Some ways through the app close one screen and open the next. */
const UNTIL_SETTLED = 100;

let screensBehind = 0;
let goBack = () => {};
/** How many entries of the browser's history stand for those screens. They outlive a reload. */
let entries = Number(window.history.state) || 0;
let settling: ReturnType<typeof setTimeout>;

/** Told how often the customer can go back, so that the browser's button does that and stays in the app. */
export const followScreens: typeof phone.followScreens = (count, back) => {
  screensBehind = count;
  goBack = back;
  settle();
};

function settle() {
  while (entries < screensBehind) {
    entries += 1;
    window.history.pushState(entries, '');
  }
  clearTimeout(settling);
  settling = setTimeout(() => {
    if (entries === screensBehind) return;
    window.history.go(screensBehind - entries);
    entries = screensBehind;
  }, UNTIL_SETTLED);
}

window.addEventListener('popstate', ({ state }) => {
  const left = Number(state) || 0;
  const steps = entries - left;
  entries = left;
  if (steps > 0 && document.querySelector('[aria-modal]:not([aria-hidden=true])')) {
    // What lies over the screens answers first, and closes if it may.
    document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  } else {
    for (let step = 0; step < steps; step += 1) goBack();
  }
  // A screen may have refused to be left.
  setTimeout(settle, UNTIL_SETTLED);
});
