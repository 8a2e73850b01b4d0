/*
 * Tests the pages of a damage report on their way through navigation and store. Most tests fill
 * the damage store for `noArea`, open one page and check what the customer sees, what is stored or
 * which route is in front. Location and system alerts are mocked, so no test needs a device. The
 * last group opens the whole stack, to see that signing out takes its pages away.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { handleLocationFlow } from '../../controllers/location';
import { navigationRef } from '../../navigation';
import { askForExactLocation } from '../../platform/location';
import { systemAlert } from '../../platform/systemAlert';
import { useAuth, useDamagePhoneStore } from '../../stores';
import { noArea } from '../../stores/areas';
import { openScreens } from '../../testing/openScreens';
import { Destination, type TestStack } from '../../testing/TestStack';
import DamageOperationsStack from '../DamageOperations';
import { AddressInfo } from './AddressInfo';
import { DeliveryAddress } from './DeliveryAddress';
import { InfoSummary } from './InfoSummary';
import { MapAddress } from './MapAddress';
import { SuccessOrFail } from './SuccessOrFail';

// Jest lifts this call above the imports, so the factory cannot use an imported `TestStack` and
// has to require it itself.
jest.mock('@react-navigation/stack', () => ({
  createStackNavigator: () => jest.requireActual('../../testing/TestStack').TestStack,
  TransitionPresets: {},
}));

jest.mock('../../controllers/location');
jest.mock('../../platform/location');
jest.mock('../../platform/systemAlert');

const user = userEvent.setup();
/**
 * Read anew at each call, because the route changes between the presses.
 */
const pageInFront = () => navigationRef.getCurrentRoute();

/**
 * Opens one page alone; `leadsTo` names the routes that it may navigate to.
 */
const open = (name: string, component: ComponentProps<typeof TestStack.Screen>['component']) =>
  openScreens(
    { [name]: component },
    { leadsTo: ['PhoneDamageStack', 'DeliveryDate', 'ExtraInfo'] },
  );

/**
 * A complete courier report, from which each test changes only what it is about. The day is
 * written day first: '05/03/2024' is the fifth of March.
 */
const handOver = {
  email: 'ayse@poliksa.example',
  secondPhoneNumber: '5301111112',
  city: 'Istanbul',
  county: 'Kadıköy',
  address: 'Moda Cad. 5',
  date: '05/03/2024',
  time: '14:30',
  outOfIstanbul: false,
};
/**
 * Two labels of the same button in `InfoSummary`, while editing and otherwise.
 */
const SAVE = { name: 'Kaydet' };
const CONFIRM = { name: 'Onayla' };

// Each row follows one way through two pages. The second page is opened on its own and gets no
// word of the choice except through the store, so it ends at the right route only if the first one
// stored `outOfIstanbul`.
test.each([
  ['İstanbul İçi - Kurye', false, 'AddressInfo', 'DeliveryDate'],
  ['İstanbul Dışı - Kargo', true, 'CityAndCounty', 'ExtraInfo'],
])('%s has a road of its own', async (way, outOfIstanbul, first, afterHomeAddress) => {
  const { unmount } = await open('DeliveryAddress', DeliveryAddress);
  await user.press(screen.getByText(way));
  await user.press(screen.getByText('Devam'));
  expect(useDamagePhoneStore.in(noArea)).toMatchObject({ outOfIstanbul });
  expect(pageInFront()?.params).toMatchObject({ screen: first });
  // The first page has to go before the next is opened, while the store keeps its answers.
  await unmount();

  await open('AddressInfo', AddressInfo);
  await user.press(screen.getByText('Ev Adresi'));
  expect(pageInFront()?.name).toBe(afterHomeAddress);
});

test('who keeps his exact place to himself hears that he can write his address', async () => {
  // The location is allowed but the exact one refused, which is the case that `MapAddress` has to
  // explain by itself. The count of one shows that `onMissed` does not repeat the alert.
  jest.mocked(handleLocationFlow).mockResolvedValueOnce(true);
  jest.mocked(askForExactLocation).mockResolvedValueOnce(false);
  await open('MapAddress', MapAddress);
  expect(systemAlert).toHaveBeenCalledTimes(1);
  expect(systemAlert).toHaveBeenCalledWith(
    'Hata',
    expect.stringMatching('kendiniz girebilirsiniz'),
  );
});

test('the summary can be confirmed once an address is saved', async () => {
  // City and county stay filled, so the address alone keeps the form from being valid.
  useDamagePhoneStore.setIn(noArea, { ...handOver, address: '' });
  await open('InfoSummary', InfoSummary);
  expect(screen.getByRole('button', CONFIRM)).toBeDisabled();

  // The hint is a link here: pressing it opens the fields.
  await user.press(screen.getByText('Lütfen eksik bilgileri giriniz.'));
  await user.type(screen.getByLabelText('Adres'), 'Moda Cad. 7');
  // What is typed stays in the form until it is saved.
  expect(useDamagePhoneStore.in(noArea).address).toBe('');
  await user.press(screen.getByRole('button', SAVE));

  expect(screen.getByText('Moda Cad. 7 Istanbul / Kadıköy')).toBeVisible();
  expect(screen.getByRole('button', CONFIRM)).toBeEnabled();
});

// The same report gives two texts: the courier's names day and hour, the parcel's the e-mail
// address. '05/03/2024' has to come out with the month and the weekday in Turkish.
test.each([
  [false, /05 Mart 2024 Salı günü, saat 14:30’a randevunuz oluşturuldu/],
  [true, /ayse@poliksa.example adresinize gönderilecektir/],
])('parcel: %s, the customer reads what happens next', async (outOfIstanbul, text) => {
  useDamagePhoneStore.setIn(noArea, { ...handOver, outOfIstanbul });
  await open('SuccessOrFail', SuccessOrFail);
  expect(screen.getByText(text)).toBeVisible();
});

test.each(['DeliveryAddress', 'MapAddress', 'TodoList', 'SuccessOrFail'])(
  '%s is gone once the customer has signed out',
  async (page) => {
    useDamagePhoneStore.setIn(noArea, handOver);
    // The real stack is needed here, since the test is about its pages being removed and not about
    // one page's content.
    await openScreens(
      { DamageOperationsStack, SideMenu: Destination },
      { params: { screen: page } },
    );
    // Each page has one of these labels, and finding it proves that the page was open before
    // signing out.
    expect(
      screen.getByRole('button', { name: /Devam|Adresi Kaydet|Ana Sayfaya Dön/ }),
    ).toBeVisible();
    // Signing out changes state outside of a user event, so `act` has to let the screens settle
    // before they are checked.
    await act(async () => useAuth.getState().logout());
    expect(screen.getByText(/"screen":"Home"/)).toBeVisible();
    expect(screen.queryByRole('button')).toBeNull();
  },
);
