/*
 * Fills in the shipping address as a customer would and checks the request that saves it, and that
 * an empty form points to its first field. The answers of the network can be changed while a test
 * runs, which is how a failed list of cities recovers here.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { navigationRef } from '../../navigation';
import { useContact } from '../../stores';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { PolicyShippingAddress } from './PolicyShippingAddress';

const CITIES = '/agency/getTurkishCities';
/**
 * Ends in the code of the chosen city, so these towns are only asked for once Ankara, '06', is
 * chosen.
 */
const TOWNS = '/agency/getTownListByCode/06';
const ADDRESS = '/vehicle/greenCard/saveGreenCardAddress';

const user = userEvent.setup();
/**
 * Finds a field whatever index its identifier ends in.
 */
const field = (control: string) => screen.getByTestId(new RegExp(`:${control}/\\d+$`));
/**
 * The options may come up late, so the name is awaited before it is pressed.
 */
const choose = async (control: string, name: string) => {
  await user.press(field(control));
  await user.press(await screen.findByText(name));
};

test('a customer whose city could not be looked up asks again, and has the policy sent there', async () => {
  useContact.setState({ externalContactNumber: '1001' });
  const answers: Record<string, unknown> = {
    [CITIES]: {},
    [TOWNS]: { towns: [{ code: '1', name: 'Çankaya' }] },
    [ADDRESS]: {},
  };
  const sent = fakeNetwork(answers);
  await openScreens({ PolicyShippingAddress }, { leadsTo: ['Payment'] });
  await waitFor(() => expect(field('shippingCity')).toBeEnabled());

  // Changes the object that the fake already holds; the next request for the cities gets this
  // answer.
  answers[CITIES] = { cities: [{ code: '06', name: 'Ankara' }] };
  // This press only asks for the cities again, as there is nothing to choose from yet. The press
  // inside choose then opens the list.
  await user.press(field('shippingCity'));
  await choose('shippingCity', 'Ankara');
  await waitFor(() => expect(field('shippingCounty')).toBeEnabled());
  await choose('shippingCounty', 'Çankaya');
  await user.type(field('shippingAddress'), 'Deniz Sokak 4/2');
  await user.press(field('continue'));

  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Payment'));
  expect(sent.at(-1)).toEqual({
    path: ADDRESS,
    body: {
      address: 'Deniz Sokak 4/2',
      city: 'Ankara',
      county: 'Çankaya',
      externalContactNumber: '1001',
    },
  });
});

test('whoever has entered nothing yet is led to the city, the first field', async () => {
  fakeNetwork({ [CITIES]: { cities: [{ code: '06', name: 'Ankara' }] } });
  await openScreens({ PolicyShippingAddress });
  await waitFor(() => expect(field('shippingCity')).toBeEnabled());
  await user.press(screen.getByText('Devam'));
  // getByRole fails on more than one match, so this also shows that a single field complains,
  // though all three are empty.
  expect(screen.getByRole('alert')).toHaveTextContent('Lütfen seçiniz.');
});
