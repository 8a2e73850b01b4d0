/*
 * Runs the registration document form against a fake network and checks where each answer leads,
 * what the store then knows and which warnings are raised. Every case starts with another car in
 * the store, so details left over from it would show. The alerts are gathered in one module-wide
 * list that is emptied at the start of each case.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { subscribe } from '../../controllers/eventBus';
import { navigationRef } from '../../navigation';
import {
  emptyPolicyAssetDetails,
  emptyReferencePolicy,
  useContact,
  useTempTrafficStore,
} from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { ProcessType } from './ProcessType';

const LOOK_UP = '/vehicle/getPolicyAssetDetails';

/**
 * Subscribed once for the whole module. The array is shared by the cases and keeps its identity,
 * which is why it is emptied through its length and not replaced.
 */
const warnings: unknown[] = [];
subscribe('is:alert', ({ message }) => warnings.push(message));

/**
 * Both refusals have the same status and message, so the exception code alone decides whether the
 * customer may go on to CarInfo.
 */
const refusal = (exceptionCode: string) =>
  Response.json({ exceptionCode, exceptionMsg: 'Ruhsat bulunamadı.' }, { status: 400 });
/**
 * Has a chassis number and a reference policy, two things a look-up for a different car must not
 * leave behind.
 */
const earlierCar = {
  ...emptyPolicyAssetDetails(),
  vinNumber: 'of another car',
  referencePolicy: emptyReferencePolicy(),
};

// A refusal can still open CarInfo: with GD3000572 the customer sees the message and fills in an
// empty car, while with GD1 he stays on the form.
test.each([
  {
    of: 'only the engine',
    answers: {
      [LOOK_UP]: { vehicleDetails: { modelYear: 2019, motorNumber: 'M1', vinNumber: '' } },
    },
    opens: 'CarInfo',
    knows: { modelYear: 2019, motorNumber: 'M1', vinNumber: '' },
    says: [],
  },
  {
    of: 'no such car',
    answers: { [LOOK_UP]: refusal('GD3000572') },
    opens: 'CarInfo',
    knows: emptyPolicyAssetDetails(),
    says: ['Ruhsat bulunamadı.'],
  },
  {
    of: 'a wrong serial',
    answers: { [LOOK_UP]: refusal('GD1') },
    opens: 'ProcessType',
    knows: emptyPolicyAssetDetails(),
    says: ['Ruhsat bulunamadı.'],
  },
  {
    of: 'silence',
    answers: {},
    opens: 'ProcessType',
    knows: emptyPolicyAssetDetails(),
    says: ['Lütfen internet bağlantınızı kontrol edip tekrar deneyiniz.'],
  },
])('a look-up by document that ends in $of', async ({ answers, opens, knows, says }) => {
  warnings.length = 0;
  useContact.setState({ externalContactNumber: '1001' });
  // The plate comes from the store and not from the form, yet it has to turn up in the request
  // checked below.
  useTempTrafficStore.setIn(noArea, {
    plateInfo: { plateCityCode: '34', plateNumber: 'ABC123' },
    policyAssetDetails: earlierCar,
  });
  const sent = fakeNetwork(answers);
  await openScreens({ ProcessType }, { leadsTo: ['CarInfo'] });
  const user = userEvent.setup();
  await user.type(screen.getByTestId(/:registrationSerialCode/), 'AB');
  await user.press(screen.getByText('Devam'));
  // With the serial number still empty the form is not valid, so pressing the button must send
  // nothing.
  expect(sent).toEqual([]);
  await user.type(screen.getByTestId(/:registrationSerialNumber/), '123456');
  await user.press(screen.getByText('Devam'));

  // The look-up is asynchronous, so warnings and route are both waited for before the request and
  // the store are examined.
  await waitFor(() => expect(warnings).toEqual(says));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(opens));
  expect(sent[0]?.body).toMatchObject({
    plateNumber: 'ABC123',
    registrySerialCode: 'AB',
    registrySerialNumber: '123456',
  });
  const { policyAssetDetails } = useTempTrafficStore.in(noArea);
  expect(policyAssetDetails).toMatchObject(knows);
  // Checked on its own because toMatchObject ignores extra properties and would let the earlier
  // car's policy pass.
  expect(policyAssetDetails.referencePolicy).toBeUndefined();
});
