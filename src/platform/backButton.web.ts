import type * as phone from './backButton';
import { leaveAtOnce } from './pageSlide.web';
import { withoutFailing } from './withoutFailing';

/** Some ways through the app close one screen and open the next. */
const UNTIL_SETTLED = 100;
/** How long a screen that is left may take to go, and the browser on its way back. */
const UNTIL_GONE = 400;

let screensBehind = 0;
let goBack = () => {};
/** What lies over the screens, the front one last. */
const windows: { leave?: () => void }[] = [];
/** How many entries the browser's history has for all screens and windows. They outlive a reload. */
let entries = Number(window.history.state) || 0;
/** The app itself has sent the browser back. An entry that is added before it arrives gets lost. */
let isReturning = false;
let settling: ReturnType<typeof setTimeout>;

/** Told how often the customer can go back, so that the browser's button does that and stays in the app. */
export const followScreens: typeof phone.followScreens = (count, back) => {
  screensBehind = count;
  goBack = back;
  settle();
};

/** The button leaves the front window before it leaves a screen. One that cannot be left stays. */
export const holdWindow: typeof phone.holdWindow = (leave) => {
  const held = { leave };
  windows.push(held);
  settle();
  return () => {
    windows.splice(windows.indexOf(held), 1);
    settle();
  };
};

/** A window that cannot be left needs an entry only where there is no other that keeps the page. */
function countWanted() {
  const ways = screensBehind + windows.filter(({ leave }) => leave).length;
  return windows.length > 0 ? Math.max(ways, 1) : ways;
}

function settle() {
  if (isReturning) return;
  while (entries < countWanted()) {
    entries += 1;
    window.history.pushState(entries, '');
  }
  clearTimeout(settling);
  settling = setTimeout(dropSurplus, UNTIL_SETTLED);
}

function dropSurplus() {
  const surplus = entries - countWanted();
  if (surplus <= 0) return;
  isReturning = true;
  const goOn = () => {
    arrive();
    settle();
  };
  // What the customer has opened in a frame, such as the pages of his bank, has entries among ours, and
  // they outlive the frame. Newer browsers lead past them, and tell when they are there.
  const navigation: Navigation | undefined = window.navigation;
  const entry = navigation?.entries()[(navigation.currentEntry?.index ?? 0) - surplus];
  if (entry) {
    withoutFailing(() => navigation.traverseTo(entry.key).finished).then(goOn);
  } else {
    window.history.go(-surplus);
    // The browser says nothing where only a frame of the page has gone back.
    settling = setTimeout(goOn, UNTIL_GONE);
  }
}

function arrive() {
  isReturning = false;
  entries = Number(window.history.state) || 0;
}

window.addEventListener('popstate', ({ hasUAVisualTransition }) => {
  if (hasUAVisualTransition) leaveAtOnce();
  const wasSent = isReturning;
  const before = entries;
  arrive();
  const steps = before - entries;
  const front = windows.at(-1);
  if (wasSent || (steps > 0 && front && !front.leave)) {
    settle();
    return;
  }
  if (steps > 0 && front?.leave) front.leave();
  else for (let step = 0; step < steps; step += 1) goBack();
  // A screen may have refused to be left.
  setTimeout(settle, UNTIL_GONE);
});
