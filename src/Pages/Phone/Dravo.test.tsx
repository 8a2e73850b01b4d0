/*
 * Covers the start of the phone purchase: which agency ends up in the store as the seller, and
 * what the owner of a real phone sees. The first test walks Dravo to PhoneModel against a fake
 * network; the second opens the whole stack. The module mocks hold for both.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { subscribe } from '../../controllers/eventBus';
import { navigationRef } from '../../navigation';
import { useContact, useTempPhoneStore } from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { signInBuyer } from '../../testing/signInBuyer';
import PhoneInsuranceStack from '.';
import { Dravo } from './Dravo';

jest.mock('@react-navigation/stack', () => ({
  TransitionPresets: {},
  // Required inside the factory because Jest lifts mock calls above the imports, so an imported
  // TestStack would not be ready yet.
  createStackNavigator: () => jest.requireActual('../../testing/TestStack').TestStack,
}));
// Overrides isSample alone and keeps the other facts real; false stands for a real phone.
jest.mock('../../platform/phoneFacts', () => ({
  ...jest.requireActual('../../platform/phoneFacts'),
  isSample: false,
}));
jest.mock('../../services/pushRegistration');

const alerts = jest.fn();
subscribe('is:alert', alerts);

const ofLink = { extCode: '110577', value: 'Işık Sigorta' };
const own = { extCode: '110113', value: 'Moda Sigorta' };
const earlier = { extCode: '110201', value: 'Çınar Sigorta' };
const none = { extCode: '', value: '' };

// An empty object is an answer and stores empty strings, whereas undefined leaves the path without
// a reply, so the lookup yields no agency and the earlier one stays.
test.each([
  ['the agency of his link', { ac: ofLink.extCode, an: ofLink.value }, own, ofLink],
  ['his own agency', { ac: '', an: '' }, own, own],
  ['the app itself when he has none', undefined, {}, none],
  ['whoever sold to him last when nobody can tell', undefined, undefined, earlier],
])('a customer buys from %s', async (_, params, answer, seller) => {
  signInBuyer();
  // Both fields start with the earlier agency, so the first three rows prove an overwrite and the
  // last proves that nothing was touched.
  useTempPhoneStore.setIn(noArea, { currentAgency: earlier, dorvanAgency: earlier });
  const path = `/phone/getAgencyForContact/${useContact.getState().externalContactNumber}`;
  fakeNetwork(answer ? { [path]: answer } : {});
  await openScreens({ DravoFlow: Dravo }, { params, leadsTo: ['PhoneModel'] });
  await userEvent.press(screen.getByText('Devam'));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('PhoneModel'));
  expect(useTempPhoneStore.in(noArea)).toMatchObject({
    currentAgency: seller,
    dorvanAgency: seller,
  });
  expect(alerts).not.toHaveBeenCalled();
});

test('the owner of a real phone hears that it cannot be insured, and is asked for nothing', async () => {
  await openScreens({ PhoneInsuranceStack });
  expect(screen.getByText(/satın alınamamaktadır/)).toBeVisible();
  expect(screen.queryByRole('button')).toBeNull();
});
