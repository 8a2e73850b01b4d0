/** What the app's animations have in common: their colours and their signs. */

export const colors = {
  primary: '#1099ff',
  navy: '#001248',
  slate: '#2e3a59',
  green: '#79cc81',
  amber: '#ffb94a',
  coral: '#fb5252',
  mist: '#e5f4ff',
  sky: '#bfe3ff',
  white: '#ffffff',
  shadow: '#0012481a',
  bankNavy: '#013681',
  bankPink: '#ff3786',
};

const leftEdge = 'C-28 48 -50 28 -50 -4V-34C-50 -39 -47 -41 -43 -42C-28 -44 -14 -49 0 -58';
const rightEdge = 'C14 -49 28 -44 43 -42C47 -41 50 -39 50 -34V-4C50 28 28 48 0 58';

/** 100 wide and 116 high, around its centre. */
export const shield = {
  whole: `M0 -58${rightEdge}${leftEdge}Z`,
  left: `M0 58${leftEdge}Z`,
  right: `M0 -58${rightEdge}Z`,
};

/** 44 wide, around its centre. */
export const tick = 'M-22 1L-7 16L22 -15';

/** 24 wide, around its centre. */
export const heart =
  'M0 11C-8 5 -12 0 -12 -5C-12 -9 -9 -11 -6 -11C-3 -11 -1 -9 0 -7C1 -9 3 -11 6 -11C9 -11 12 -9 12 -5C12 0 8 5 0 11Z';
