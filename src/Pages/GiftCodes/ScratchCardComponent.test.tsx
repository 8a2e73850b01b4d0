/*
 * Checks what the ticket does with the percentages it hears: one report to the server, one copy of
 * the code, and a toast only if the copy worked. ScratchCard is replaced by a mock that hands out
 * its onScratch, so the tests choose the shares themselves.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { subscribe } from '../../controllers/eventBus';
import { copy } from '../../platform/clipboard';
import { useContact } from '../../stores';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { ScratchCardComponent } from './ScratchCardComponent';

let mockScratch: ((percentCompleted: number) => void) | undefined;
jest.mock('./ScratchCard', () => ({
  ScratchCard: ({ onScratch }: { onScratch: typeof mockScratch }) => {
    mockScratch = onScratch;
    return null;
  },
}));
// Copying works unless a test says otherwise.
jest.mock('../../platform/clipboard', () => ({ copy: jest.fn(async () => true) }));

const campaign = {
  campaignType: 'MAVURO',
  campaignCode: 'MVR-1',
  startDate: '05-04-2026T10:00:00',
  endDate: '09-06-2026',
};

/**
 * Subscribed once for the whole file; clearing the mocks empties its calls but leaves it
 * subscribed.
 */
const toast = jest.fn();
subscribe('is:toast', toast);

beforeEach(() => {
  jest.clearAllMocks();
  // The last test relies on this: a callback left from an earlier ticket would look like a card
  // that had been rendered.
  mockScratch = undefined;
  useContact.setState({ externalContactNumber: '5001' });
});

/**
 * All shares go to the same callback without a render between them, as with quick moves of a
 * finger.
 */
const scratch = (...shares: number[]) =>
  act(async () => {
    for (const share of shares) mockScratch?.(share);
  });

test('the first touch is reported, and the free code is copied, each of them once', async () => {
  const sent = fakeNetwork({ '/campaign/scratchCampaign': {} });
  await render(<ScratchCardComponent campaign={campaign} detailed used={false} />);
  expect(screen.getByText(/05 NİS - 09 HAZ/)).toBeOnTheScreen();

  // Three moves make one report. 70 is exactly the limit and not above it, so nothing is copied
  // yet.
  await scratch(1, 2, 70);
  expect(sent).toEqual([
    {
      path: '/campaign/scratchCampaign',
      body: { campaignCodeList: ['MVR-1'], externalContactNumber: '5001' },
    },
  ]);
  expect(copy).not.toHaveBeenCalled();

  // 71 copies; 72 must not do so again.
  await scratch(71, 72);
  expect(jest.mocked(copy).mock.calls).toEqual([['MVR-1']]);
  expect(toast).toHaveBeenCalledWith(expect.objectContaining({ title: 'Kod kopyalandı!' }));

  // The details take the place of the code, which is covered again afterwards.
  const user = userEvent.setup();
  await user.press(screen.getByText('Detayları Gör'));
  expect(screen.queryByText('MVR-1')).toBeNull();
  await user.press(screen.getByText('Detayları Gizle'));
  // The card is a new one now, but the ticket around it is the same and remembers that it has
  // reported and copied.
  await scratch(1, 100);
  expect(sent).toHaveLength(1);
  expect(copy).toHaveBeenCalledTimes(1);
});

test('a code that the browser would not copy is not called copied', async () => {
  fakeNetwork({});
  // Holds for one call only, so that other tests keep the working copy.
  jest.mocked(copy).mockResolvedValueOnce(false);
  await render(<ScratchCardComponent campaign={campaign} detailed used={false} />);
  await scratch(71);
  expect(toast).not.toHaveBeenCalled();
});

test('a used code shows without being scratched', async () => {
  await render(<ScratchCardComponent campaign={campaign} detailed used />);
  expect(screen.getByText('MVR-1')).toBeOnTheScreen();
  expect(screen.queryByText('Bu alanı kazıyınız')).toBeNull();
  // The covering card has not been rendered at all, rather than rendered open.
  expect(mockScratch).toBeUndefined();
});
