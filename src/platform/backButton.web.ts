import type * as phone from './backButton';

/** Some ways through the app close one screen and open the next. */
const UNTIL_SETTLED = 100;

let screensBehind = 0;
let goBack = () => {};
let openWindows = 0;
/** How many entries of the browser's history stand for all of these. They outlive a reload. */
let entries = Number(window.history.state) || 0;
let settling: ReturnType<typeof setTimeout>;

/** Told how often the customer can go back, so that the browser's button does that and stays in the app. */
export const followScreens: typeof phone.followScreens = (count, back) => {
  screensBehind = count;
  goBack = back;
  settle();
};

/** The button closes a window that lies over the screens before it leaves one. */
export const holdWindow: typeof phone.holdWindow = () => {
  openWindows += 1;
  settle();
  return () => {
    openWindows -= 1;
    settle();
  };
};

function settle() {
  while (entries < screensBehind + openWindows) {
    entries += 1;
    window.history.pushState(entries, '');
  }
  clearTimeout(settling);
  settling = setTimeout(() => {
    const surplus = entries - screensBehind - openWindows;
    if (surplus <= 0) return;
    window.history.go(-surplus);
    entries -= surplus;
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
