/*
 * Drives the screen on which fellow travellers are added, against a faked network whose answers
 * change while a test runs. A TCKN is typed and looked up; an unknown person is registered and
 * looked up again. The tests follow what ends up in the traveller list, which calls were sent and
 * in what order, and what is left in the fields. Each one starts with a single traveller in the
 * list.
 */
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { subscribe } from '../../controllers/eventBus';
import { useTempTravelStore } from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { AddTraveler } from './AddTraveler';

const LOOK_UP = '/yds/getContactByTckn';
const REGISTER = '/login/registerUser';

const AYSE = '11111111110';
const CAN = '33333333330';
const NEW = '44444444440';

const ayse = {
  name: 'Ayşe',
  surname: 'Yılmaz',
  email: 'ayse@ornek.com',
  phone: '5301111111',
  tckn: AYSE,
  contactNumber: '1001',
};
/**
 * The look-up gives other field names than the store, `lastName` for `surname` for instance, and
 * here no email at all.
 */
const can = {
  name: 'Can',
  lastName: 'Kaya',
  email: null,
  phoneNumber: '530*****33',
  tckn: CAN,
  externalContactNumber: '1003',
};
/**
 * Email and phone come wrapped in objects here, and as plain values or null for `can`; both forms
 * have to end up as plain text in the store.
 */
const deniz = {
  name: 'Deniz',
  lastName: 'Aksoy',
  email: { email: 'de***@ornek.com' },
  phoneNumber: { phoneNumber: '530*****44' },
  tckn: NEW,
  externalContactNumber: '1004',
};

/**
 * A function, because the body of a `Response` can be read only once.
 */
const refused = (exceptionCode: string) =>
  Response.json({ exceptionCode, exceptionMsg: 'Bulunamadı.' }, { status: 400 });

const user = userEvent.setup();
const field = (name: string) => screen.getByTestId(`:${name}/0`);
const type = (name: string, text: string) => fireEvent.changeText(field(name), text);
const travellers = () => useTempTravelStore.in(noArea).travellerList.map(({ name }) => name);

/**
 * Works only while the button says 'Ekle'. Typing a number brings that label back, even when the
 * fields of a new person were open.
 */
async function add(tckn: string) {
  await type('newTravelerTckn', tckn);
  await user.press(screen.getByText('Ekle'));
}

async function open(network: Record<string, unknown>) {
  // Replaces the whole list, so that nobody added by an earlier test is still in it.
  useTempTravelStore.in(noArea).setTravellerList([ayse]);
  const sent = fakeNetwork(network);
  await openScreens({ AddTraveller: AddTraveler });
  return sent;
}

test('whom the insurer does not know is registered on the spot, and travels', async () => {
  const network: Record<string, unknown> = {
    [LOOK_UP]: refused('GD2000633'),
    [REGISTER]: {},
  };
  const sent = await open(network);
  await add(NEW);
  await waitFor(() => expect(field('newTravelerSave')).toBeDisabled());
  await type('newTravelerPhoneNumber', '5304444444');
  await fireEvent(screen.getByLabelText(':newTravelerBirthDate/0'), 'change', '2000-02-01');
  // The faked network looks at this same object, so the look-up after the registration finds the
  // person whom the first one did not.
  network[LOOK_UP] = deniz;
  await user.press(screen.getByText('Kaydet'));

  await waitFor(() => expect(screen.getByText('Deniz Aksoy')).toBeOnTheScreen());
  // The day typed as 2000-02-01 goes out with the day first and midnight added.
  expect(sent.find(({ path }) => path === REGISTER)?.body).toEqual({
    birthDate: '01-02-2000T00:00:00',
    phoneNumber: '5304444444',
    tckn: NEW,
  });
  expect(useTempTravelStore.in(noArea).travellerList[1]).toEqual({
    name: 'Deniz',
    surname: 'Aksoy',
    email: 'de***@ornek.com',
    phone: '530*****44',
    tckn: NEW,
    contactNumber: '1004',
  });
  expect(field('newTravelerTckn')).toHaveDisplayValue('');
});

// No answer is set for the registration, so it fails without a clear no. The button returns to
// 'Ekle', and the next press looks the person up, which keeps the registrations at one.
test('a guest whose registration was not heard of is looked up before anything else', async () => {
  const network: Record<string, unknown> = { [LOOK_UP]: refused('GD2000633') };
  const sent = await open(network);
  await add(NEW);
  await waitFor(() => expect(screen.getByText('Kaydet')).toBeOnTheScreen());
  await type('newTravelerPhoneNumber', '5304444444');
  await fireEvent(screen.getByLabelText(':newTravelerBirthDate/0'), 'change', '2000-02-01');
  await user.press(screen.getByText('Kaydet'));

  network[LOOK_UP] = deniz;
  await user.press(await screen.findByText('Ekle'));
  await waitFor(() => expect(travellers()).toEqual(['Ayşe', 'Deniz']));
  expect(sent.filter(({ path }) => path === REGISTER)).toHaveLength(1);
});

test('a guest whom the insurer does not find at once is not registered a second time', async () => {
  const network: Record<string, unknown> = { [LOOK_UP]: refused('GD2000633'), [REGISTER]: {} };
  const sent = await open(network);
  await add(NEW);
  await waitFor(() => expect(screen.getByText('Kaydet')).toBeOnTheScreen());
  await type('newTravelerPhoneNumber', '5304444444');
  await fireEvent(screen.getByLabelText(':newTravelerBirthDate/0'), 'change', '2000-02-01');
  network[LOOK_UP] = refused('GD2000633');
  await user.press(screen.getByText('Kaydet'));
  // All three calls have to be out before the button is checked: the second refusal, too, has a
  // code that would open the fields for a new person.
  await waitFor(() => expect(sent.map(({ path }) => path)).toEqual([LOOK_UP, REGISTER, LOOK_UP]));
  await waitFor(() => expect(screen.queryByText('Kaydet')).toBeNull());

  network[LOOK_UP] = deniz;
  // Pressed without typing again, as the number is still in the field.
  await user.press(screen.getByText('Ekle'));
  await waitFor(() => expect(travellers()).toEqual(['Ayşe', 'Deniz']));
});

test('a corrected number is looked up, and nothing is left of the one before', async () => {
  const network: Record<string, unknown> = { [LOOK_UP]: refused('GD2000633') };
  const sent = await open(network);
  await add(NEW);
  await waitFor(() => expect(screen.getByText('Kaydet')).toBeOnTheScreen());
  await type('newTravelerPhoneNumber', '5304444444');

  network[LOOK_UP] = can;
  await add(CAN);
  await waitFor(() => expect(travellers()).toEqual(['Ayşe', 'Can']));
  // The missing email is stored as an empty text.
  expect(useTempTravelStore.in(noArea).travellerList[1]).toMatchObject({
    email: '',
    phone: '530*****33',
  });

  network[LOOK_UP] = refused('GD2000633');
  await add(NEW);
  // The fields open again for the first number, but the phone typed for it earlier is gone.
  await waitFor(() => expect(field('newTravelerPhoneNumber')).toHaveDisplayValue(''));
  expect(sent.map(({ path }) => path)).not.toContain(REGISTER);
});

// The code 'VM500' does not contain 'GD', so it does not count as an unknown person and no
// registration is offered. In both rows the typed number stays in its field.
test.each([
  ['travels already', { ...can, tckn: AYSE }, 'Bu kişi yolcularınız arasında bulunmaktadır.'],
  ['cannot be looked up now', refused('VM500'), 'Bulunamadı.'],
])(
  'nobody is added or registered who %s, and the customer hears why',
  async (_, answer, reason) => {
    const warnings: unknown[] = [];
    const stop = subscribe('is:alert', ({ message }) => warnings.push(message));
    const sent = await open({ [LOOK_UP]: answer });
    await add(AYSE);
    await waitFor(() => expect(sent).toHaveLength(1));
    expect(travellers()).toEqual(['Ayşe']);
    expect(field('newTravelerTckn')).toHaveDisplayValue(AYSE);
    expect(screen.queryByText('Kaydet')).toBeNull();
    await waitFor(() => expect(warnings).toContain(reason));
    stop();
  },
);
