/*
 * Walks through the travel purchase from the first step to the request for proposals, and checks
 * the body of that last request. Both cases add one guest and step back. In the first he stays, in
 * the second he is removed, and the contact numbers sent have to show the difference.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import dayjs from '../../dayjs';
import { goBack } from '../../navigation';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { signInBuyer } from '../../testing/signInBuyer';
import TravelStack from '.';

jest.mock('@react-navigation/stack', () => ({
  TransitionPresets: {},
  // Jest lifts mocks above the imports, so the replacement is loaded inside the factory, when it
  // is called, and not through an import.
  createStackNavigator: () => jest.requireActual('../../testing/TestStack').TestStack,
}));
jest.mock('../../services/pushRegistration');

const user = userEvent.setup();
/**
 * findByText waits for the text, so a press can directly follow one that opens another screen.
 */
const press = async (text: string) => user.press(await screen.findByText(text));
/**
 * Written day first, as the request sends it: on 30-12-2030, two days on is '01-01-2031'. The test
 * picks no dates, so the expected tomorrow and the day after are what the journey starts with.
 */
const inDays = (days: number) => dayjs().add(days, 'day').format('DD-MM-YYYY');

// Each row holds a name, what the customer does after the step back, and the contact numbers
// expected. '1003' is the guest's number from the fake network, so it has to be gone once he is
// removed.
test.each([
  ['the customer and his guest', async () => {}, ['1001', '1003']],
  [
    'the customer alone after all',
    () => user.press(screen.getByLabelText(/:removeTraveller/)),
    ['1001'],
  ],
])('%s are insured, also after a step back', async (_, changeMind, travellerContactNumbers) => {
  signInBuyer();
  const sent = fakeNetwork({
    '/yds/checkAge/': {},
    '/yds/getContactByTckn': { name: 'Can', tckn: '33333333330', externalContactNumber: '1003' },
    '/yds/getCountryList': [{ extCode: 'DE', value: 'Almanya', mainDescriptionExtCode: '1' }],
    '/yds/checkExistingTravelPolicy': 'no_policy',
  });
  await openScreens({ TravelStack });
  await press('Devam');
  await press('+ Yeni Yolcu Ekle');
  await fireEvent.changeText(screen.getByTestId(/:newTravelerTckn/), '33333333330');
  await press('Ekle');
  await screen.findByText('2. Kişi Bilgileri');
  // The step back must not lose the guest: the first row still expects his number in the request.
  await act(async () => goBack());
  await changeMind();

  await press('Devam');
  await user.press(await screen.findByTestId(/:countryToTravel/));
  await press('Almanya');
  await press('Devam');
  await screen.findByText('Kişi Bilgileri');
  await press('Devam');
  expect(sent.at(-1)).toEqual({
    path: '/yds/createTravelProposals',
    body: {
      firstCountryToBeVisitedVORef: {
        extCode: 'DE',
        value: 'Almanya',
        mainDescriptionExtCode: '1',
      },
      individualCoverageAdded: false,
      packageType: '',
      productTypeVORef: '2000027',
      skiingCoverageAdded: false,
      tckn: '11111111110',
      travelStartDate: inDays(1),
      travelEndDate: inDays(2),
      travellerContactNumbers,
    },
  });
});
