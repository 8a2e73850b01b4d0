import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { navigationRef } from '../../navigation';
import { type IPetPlan, useContact, useTempPetStore } from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { PetPacketOffers } from './PetPacketOffers';

jest.mock('../../platform/phoneTurns', () => ({ PhoneTurns: () => null }));

const PROPOSAL = '/paw/createLumvoProposal';

const plan = (change: Partial<IPetPlan>): IPetPlan => ({
  covers: [],
  grossPremiumTl: 1490,
  gift: false,
  sorvaCardDiscount: false,
  paymentTermVoRefCode: 'first',
  ...change,
});

const user = userEvent.setup();

async function open(premiums: IPetPlan[]) {
  const { petDetails } = useTempPetStore.in(noArea);
  const pet = { ...petDetails, petName: 'Boncuk', externalContactNumber: '1001' };
  useTempPetStore.setIn(noArea, { petDetails: pet, premiums });
  useContact.setState({ tckn: '11111111110', externalContactNumber: '1001' });
  const availableInstallments = [{ detailValue: '1', value: 'Peşin', extCode: '2000389' }];
  const sent = fakeNetwork({
    [PROPOSAL]: {
      proposalNumber: '870',
      revisionNumber: '1',
      paymentCacheId: 'C1',
      grossPremiumTl: 3240.5,
      availableInstallments,
    },
  });
  await openScreens({ PetPacketOffers }, { leadsTo: ['PetInsurancePayment'] });
  return sent;
}

test('the plan on show is proposed and paid for, whatever was chosen before', async () => {
  const sent = await open([plan({ gift: true }), plan({ paymentTermVoRefCode: 'second' })]);
  await user.press(screen.getByLabelText('2 / 2'));
  await user.press(screen.getByText('Seç'));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('PetInsurancePayment'));

  expect(sent).toEqual([
    {
      path: PROPOSAL,
      body: expect.objectContaining({
        petName: 'Boncuk',
        petCardExists: false,
        plan: 1,
        paymentTermVoRefCode: 'second',
      }),
    },
  ]);
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
    summary: { title: 'Lumvo Sigortası', price: '3240.5', number: '870', type: 'buy' },
    packageLine: 'Plan 2',
    petCard: undefined,
    requestData: {
      tckn: '11111111110',
      externalContactNumber: '1001',
      proposalNumber: '870',
      revisionNumber: '1',
      paymentCacheId: 'C1',
    },
    availableInstallments: [{ value: 'Peşin' }],
  });
});

test.each([
  ['a gift', true],
  ['a discount', false],
])('who says that he pays with the pet card gets %s', async (_, isGift) => {
  useTempPetStore.in(noArea).setPetCard(true);
  useContact.getState().setKormoBranch({ branchCode: '555', branchName: '' });
  await open([plan({ gift: isGift })]);
  await user.press(screen.getByText('Seç'));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('PetInsurancePayment'));
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
    petCard: { isGift },
    // The branch of the partner bank sells it.
    pricing: {
      details: {
        policyHeader: { agencyCode: '555', salesChannelVORef: { extCode: '2000021' } },
      },
    },
  });
});

test('without a plan there is nothing to choose', async () => {
  const sent = await open([]);
  expect(screen.getByText('Evcil hayvanınıza uygun bir plan bulunamadı.')).toBeOnTheScreen();
  await user.press(screen.getByText('Seç'));
  expect(sent).toEqual([]);
});
