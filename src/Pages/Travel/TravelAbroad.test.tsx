/*
 * Presses the button of the first step twice, against a network that first refuses the customer's
 * age and then accepts it. The refusal has to raise an alert and leave him where he is, and the
 * acceptance has to lead on.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { subscribe } from '../../controllers/eventBus';
import { navigationRef } from '../../navigation';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { signInBuyer } from '../../testing/signInBuyer';
import { TravelAbroad } from './TravelAbroad';

jest.mock('../../services/pushRegistration');

const AGE = '/yds/checkAge/';

const alerts = jest.fn();
subscribe('is:alert', alerts);

test('only who is of an age to buy goes on to the travellers', async () => {
  signInBuyer();
  // Kept in a variable because the answer is exchanged between the two presses, after fakeNetwork
  // has been given the object.
  const network: Record<string, unknown> = {
    [AGE]: Response.json({ exceptionMsg: 'Yaşınız uygun değil.' }, { status: 400 }),
  };
  const sent = fakeNetwork(network);
  await openScreens({ TravelAbroad }, { leadsTo: ['TravelerInformation'] });
  await userEvent.press(screen.getByText('Devam'));
  // The alert is awaited before the route is read. Otherwise the route would look right simply
  // because the refusal had not arrived yet.
  await waitFor(() => expect(alerts).toHaveBeenCalled());
  expect(navigationRef.getCurrentRoute()?.name).toBe('TravelAbroad');

  network[AGE] = {};
  await userEvent.press(screen.getByText('Devam'));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('TravelerInformation'));
  expect(sent.find(({ path }) => path === AGE)?.body).toEqual({ tckn: '11111111110' });
});
