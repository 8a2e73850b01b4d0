/*
 * Opens the menu for one claim record on a fake network, presses its payment entry and checks the
 * page that follows. The record holds no expert details, so the menu must leave their entry out.
 */
import { screen, userEvent } from '@testing-library/react-native';
import type { IClaimAllDetails } from '../../../navigation/routes/claimPages';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { openScreens } from '../../../testing/openScreens';
import AutoDamagedFileDetailsMenu from './AutoDamagedFileDetailsMenu';
import DamageFileDetails from './DamageFileDetails';

const user = userEvent.setup();

/**
 * The two items take both branches of the payment rows: the typed one is labelled as paid, the
 * untyped one as deducted. 1.600 less 100 gives the total of 1.500.
 */
const claimDetails: IClaimAllDetails = {
  claimNumber: '700100',
  status: 'Açık',
  claimDetails: { lineDetails: [{ reasonOfLoss: 'Çarpma' }, { reasonOfLoss: 'Cam' }] },
  claimExtendedPaymentDetails: {
    paymentGrandTotalAmount: '1.500',
    claimAllPaymentDetails: [
      {
        claimPaymentDetails: [
          { paymentDetailType: 'Ödeme', paymentDetailAmount: '1.600' },
          { paymentDetailAmount: '100' },
        ],
      },
    ],
  },
};

test('the menu offers what the record holds, and shows it', async () => {
  fakeNetwork({
    '/claim/getClaimProgressStepByClaimNumber': {
      progressStep: 'B',
      progressStepList: [
        { progressStepCode: 'B', longDescription: 'Onarım', sortOrder: '2' },
        { progressStepCode: 'A', longDescription: 'İhbar', sortOrder: '1' },
      ],
    },
  });
  await openScreens(
    { AutoDamagedFileDetailsMenu, DamageFileDetails },
    { params: { claimDetails } },
  );
  expect(screen.queryByText('Eksper/Servis Bilgileri')).toBeNull();
  await user.press(screen.getByText('Ödeme Bilgileri'));

  // The step is read over the network after the page opens, so this waits for it. What follows
  // comes from the route's record and needs no waiting.
  expect(await screen.findByText('Onarım')).toBeVisible();
  expect(screen.getByText('TOPLAM NET ÖDENEN : 1.500')).toBeVisible();
  expect(screen.getByText('Ödeme Tutarı:')).toBeVisible();
  expect(screen.getByText('Kesinti Tutarı:')).toBeVisible();
});
