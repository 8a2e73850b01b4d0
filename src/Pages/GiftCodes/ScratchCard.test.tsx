/*
 * Checks how touches turn into a percentage and when the surface opens. The drawing surface is
 * replaced by a mock that keeps its latest props, so a test can call onRub as the phone would and
 * read isOpen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ScratchSurfaceProps } from '../../platform/scratchSurface';
import { ScratchCard } from './ScratchCard';

/**
 * The name has to begin with "mock": Jest lifts jest.mock above the imports and lets its factory
 * use only such outer variables.
 */
let mockSurface: ScratchSurfaceProps | undefined;
jest.mock('../../platform/scratchSurface', () => ({
  ScratchSurface: (props: ScratchSurfaceProps) => {
    mockSurface = props;
    return null;
  },
}));

/**
 * No layout happens in a test, and the card has no grid until it has been measured.
 */
async function measure(width: number, height: number) {
  if (!screen.root) throw new Error('Nothing is shown.');
  await fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width, height } } });
}

const touch = (x: number, y: number) => act(async () => mockSurface?.onRub({ x, y }));

/**
 * 234 by 60 with squares of 12 gives 20 columns (19.5 rounded up) and 5 rows: 100 squares, so each
 * is worth one per cent.
 */
async function showCard() {
  const onScratch = jest.fn();
  await render(<ScratchCard source={undefined} brushWidth={12} onScratch={onScratch} />);
  await measure(234, 60);
  return () => onScratch.mock.lastCall?.[0];
}

test('each square counts once, and outside counts for the border', async () => {
  const share = await showCard();
  await touch(5, 5);
  await touch(11.9, 11.9);
  // Is moved to 0, 0, which lies in the square already counted.
  await touch(-30, -2);
  expect(share()).toBe(1);

  // Is moved to 233, 59, the last square, so the next touch there adds nothing.
  await touch(500, 80);
  expect(share()).toBe(2);
  await touch(233, 59);
  expect(share()).toBe(2);
});

test('a fast finger, of which the phone tells only here and there, rubs like a slow one', async () => {
  const share = await showCard();
  await touch(5, 5);
  // 225 points in steps of at most 6 make 38 steps, enough to meet all 20 columns of the first
  // row.
  await act(async () => mockSurface?.onRub({ x: 230, y: 5 }, { x: 5, y: 5 }));
  expect(share()).toBe(20);
});

test('the surface opens above 70 per cent', async () => {
  const share = await showCard();
  // Three full rows of 20 and ten squares of the fourth.
  for (let square = 0; square < 70; square++) {
    await touch((square % 20) * 12, Math.floor(square / 20) * 12);
  }
  expect([share(), mockSurface?.isOpen]).toEqual([70, false]);

  await touch(230, 50);
  expect([share(), mockSurface?.isOpen]).toEqual([71, true]);
});

test('only another size begins anew', async () => {
  const share = await showCard();
  await touch(5, 5);
  // The same size again keeps the grid, so the second square makes two.
  await measure(234, 60);
  await touch(20, 5);
  expect(share()).toBe(2);

  // 18 columns and 5 rows are 90 squares, all unmarked again.
  await measure(216, 60);
  await touch(5, 5);
  expect(share()).toBeCloseTo(100 / 90);
});
