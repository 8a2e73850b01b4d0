/*
 * Drives the carousel by presses and by calling a mocked phone turn by hand. What it reports is
 * read from two places: the positions gathered in `shown` and the title in the payment store.
 * `keep` is one function for all renders, so giving new packages does not by itself report a
 * position again.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { usePayment } from '../../stores';
import { noArea } from '../../stores/areas';
import { type ICarouselPackage, ProposalCarousel } from '.';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('../../platform/phoneTurns', () => ({
  PhoneTurns: ({ onTurn }: { onTurn: typeof mockTurn }) => {
    mockTurn = onTurn;
    return null;
  },
}));
/**
 * Set when the mocked `PhoneTurns` renders, so it also tells whether that component was there.
 * Jest lifts the mock above this line and lets its factory use the variable because the name
 * begins with `mock`.
 */
let mockTurn: ((isOnItsSide: boolean) => void) | undefined;

const offer = (title: string): ICarouselPackage => ({
  title,
  covers: [
    { label: `Yalnız ${title}`, value: '500 ₺', description: '500 ₺ tutarında tedavi' },
    { label: '', value: '-' },
  ],
  policyDetail: { label: `${title} içeriği` },
  discounts: [],
  totalPrice: '100 ₺',
});

const shown: number[] = [];
const keep = (index: number) => shown.push(index);
const user = userEvent.setup();

const show = (...titles: string[]) => (
  <ProposalCarousel
    proposalArray={titles.map(offer)}
    tableTitle="Paketler"
    selectedPackageIndex={keep}
    testID="offers"
  />
);

test('packages are looked through, compared and opened', async () => {
  const { rerender } = await render(show());
  await rerender(show('Dar', 'Geniş'));
  expect(usePayment.in(noArea).paymentCardPackageTitle).toBe('Dar');

  await user.press(screen.getByLabelText('2 / 2'));
  // The first render, still without packages, told 0. The rerender changed neither index nor
  // function, so the next report is the press.
  expect(shown).toEqual([0, 1]);
  expect(usePayment.in(noArea).paymentCardPackageTitle).toBe('Geniş');

  await user.press(screen.getByTestId('offersCompare/0/1'));
  // Two rows, `Yalnız Dar` and `Yalnız Geniş`, each missing from the other package. The nameless
  // cover is dropped before, or its dashes would add two more.
  expect(screen.getAllByText('Yok')).toHaveLength(2);
  await user.press(screen.getByTestId('offersCompareTableCloseButton/0'));
  expect(screen.queryByText('Yok')).toBeNull();

  // Turning the phone does the same.
  await act(async () => mockTurn?.(true));
  expect(screen.getAllByText('Yok')).toHaveLength(2);
  await act(async () => mockTurn?.(false));
  expect(screen.queryByText('Yok')).toBeNull();

  await user.press(screen.getByText('Geniş içeriği'));
  expect(screen.getByText('Geniş Neleri Kapsıyor?')).toBeOnTheScreen();
  expect(screen.getByText('500 ₺ tutarında tedavi')).toBeOnTheScreen();
  await user.press(screen.getByLabelText('Kapat'));
  expect(screen.getByRole('tab', { selected: true })).toHaveProp('accessibilityLabel', '2 / 2');
});

test('a single package has nothing to be compared with', async () => {
  // The test before left its callback here, which would hide that `PhoneTurns` is not rendered
  // this time.
  mockTurn = undefined;
  await render(show('Dar'));
  expect(screen.queryByText('Karşılaştır')).toBeNull();
  expect(mockTurn).toBeUndefined();
});
