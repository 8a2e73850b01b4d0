/*
 * Takes the first step of a purchase through its whole course: look-up by TCKN, registration or
 * sign-in, the code, and the saving of what has changed. `Step` stands for a purchase and notes in
 * `purchases` what the form held whenever the step let the customer go on. `backEnd` sets the
 * answers and records the requests; most tests open the step, fill it, change an answer in
 * `network` and press on. That change has to come before the press that sends the request. Sign-in
 * state and `purchases` outlive a test, so both are reset before each one.
 */
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useForm } from '../Components/useForm';
import { goBack } from '../navigation';
import { openArea } from '../navigation/areas';
import { pause } from '../platform/pause';
import { buyer, useAuth, useContact, useDataApproval } from '../stores';
import { areaInFront } from '../stores/areas';
import { fakeNetwork } from '../testing/fakeNetwork';
import { TestHome } from '../testing/TestHome';
import { TestStack } from '../testing/TestStack';
import { FirstStep } from './FirstStep';
import { UserFieldSchema, type UserFields, userFields } from './userFields';

jest.mock('../services/pushRegistration');

/** What the form held each time the purchase went on. */
const purchases: UserFields[] = [];
/** What the form of the last step holds, even when the step is gone. */
let inForm: () => UserFields;

/** A purchase that consists of its first step. */
function Step() {
  const form = useForm(UserFieldSchema, userFields);
  // Set anew at every render and not cleared on unmount, which lets a test read the form after the
  // visitor has left.
  inForm = form.now;
  return <FirstStep form={form} action={() => purchases.push(form.now())} />;
}

/**
 * Called a second time while a purchase is open, it puts another one on top; called after
 * `goBack`, it starts afresh.
 */
const begin = () => act(async () => openArea('HomeInsuranceDetailsNavigator', undefined));

async function open() {
  const app = await render(
    <TestHome>
      <TestStack.Screen name="HomeInsuranceDetailsNavigator" component={Step} />
    </TestHome>,
  );
  await begin();
  return app;
}

const user = userEvent.setup();
const field = (name: string) => screen.getByTestId(`:${name}/0`);
/**
 * Hands over the whole text in one change, not key by key, so a test decides exactly what the
 * field sees as its first change.
 */
const fill = (name: string, text: string) => fireEvent.changeText(field(name), text);
/**
 * `findByText` waits, since the entries may still be on their way when the field is pressed.
 */
const choose = async (name: string, choice: string) => {
  await user.press(screen.getByTestId(`:${name}`));
  await user.press(await screen.findByText(choice));
};
const goOn = () => user.press(field('continueButton'));
/**
 * Waits until the code screen is gone, so that whatever follows the sign-in is checked on the step
 * itself. The digits do not matter: `completeLogin` accepts whatever is sent.
 */
const enterCode = async () => {
  await user.type(await screen.findByTestId(':otpPassword'), '123456');
  await user.press(screen.getByTestId(':continueButton'));
  await waitFor(() => expect(screen.queryByTestId(':otpPassword')).toBeNull());
};

/**
 * All three satisfy the check digits of a TCKN. For ten fours: (5 × 4 × 7 − 4 × 4) mod 10 = 124
 * mod 10 = 4, the tenth digit, and the sum of the first ten, 40, ends in 0, the eleventh.
 */
const AYSE = '11111111110';
const CAN = '33333333330';
const NEW = '44444444440';

/**
 * Address and number come masked, as the insurer has them on record. A masked value that stays as
 * it is counts as unchanged.
 */
const ayse = {
  tckn: AYSE,
  externalContactNumber: '1001',
  name: 'Ayşe',
  lastName: 'Yılmaz',
  dateOfBirth: '14-05-1986',
  vlmProfession: { extCode: '1203', value: 'Mühendislik - İnşaat Mühendisi' },
  email: { email: 'ay***@ornek.com', emailType: '', updateDate: '', verified: true },
  phoneNumber: { phoneNumber: '530*****11', type: '', updateDate: '', verified: true },
};
/** The insurer has next to nothing on record. */
const can = {
  tckn: CAN,
  externalContactNumber: '1003',
  name: 'Can',
  lastName: 'Kaya',
  dateOfBirth: null,
  vlmProfession: null,
  email: null,
  phoneNumber: null,
  emailList: [],
  addresses: [],
  affinities: [],
  contactBankAccountList: [],
  campaignList: [],
};

/**
 * Without a code the property drops out of the JSON. The step then cannot tell whether the person
 * is new, whereas a code such as 'GD2000633' leads to registration.
 */
const refused = (exceptionCode?: string) =>
  Response.json({ exceptionCode, exceptionMsg: 'Bulunamadı.' }, { status: 400 });

const lookUp = '/profile/getContactByTckn';
/**
 * Serves twice: each path gets an empty answer by default, and `updated` picks the requests to
 * these paths out of all that were sent.
 */
const updates = [
  '/profile/updateContactInfo',
  '/profile/saveContactProfession',
  '/profile/updateContactCampaignStatus',
];

/** Codes are sent and right. What the insurer knows of a person is up to the test. */
function backEnd(answers: Record<string, unknown>) {
  // The answers of the test are spread last and so win over the defaults, even when one of them is
  // undefined.
  const network: Record<string, unknown> = {
    '/login/doLogin': { externalContactNumber: '1001', verified: true },
    '/login/registerUser': { externalContactNumber: '1004', verified: true },
    '/login/registerYdsUser': { externalContactNumber: '1004', verified: true },
    '/login/completeLogin': { wrongVerificationCode: false, token: 't', refreshToken: 'r' },
    '/profile/getProfessionGroups': [
      { extCode: '11', value: 'Eğitim' },
      { extCode: '14', value: 'Sağlık' },
    ],
    '/profile/getProfessionsByGroup/11': [{ extCode: '1101', value: 'Öğretmen' }],
    '/profile/getProfessionsByGroup/14': [{ extCode: '1401', value: 'Doktor' }],
    ...Object.fromEntries(updates.map((path) => [path, {}])),
    ...answers,
  };
  const sent = fakeNetwork(network);
  // `network` is handed out so that answers can change in the middle of a test. `updated` filters
  // anew at each call, so it also sees requests sent after `backEnd` returned.
  return { network, sent, updated: () => sent.filter(({ path }) => updates.includes(path)) };
}

/** A visitor whom the insurer knows. */
async function comeAs({ tckn, name }: { tckn: string; name: string }) {
  // The name shows that the record has arrived; anything filled in earlier could still meet the
  // answer.
  await fill('tckn', tckn);
  await waitFor(() => expect(field('name')).toHaveDisplayValue(name));
}

/** A visitor whom the insurer does not know tells all about himself. */
async function introduceOneself(phoneNumber = '5304444444') {
  await fill('tckn', NEW);
  // The name can be typed only once the refusal has come, so this wait has to precede the other
  // fields.
  await waitFor(() => expect(field('name')).toBeEnabled());
  await fill('name', 'Deniz');
  await fill('phoneNumber', phoneNumber);
  await fill('email', 'deniz@ornek.com');
  await fireEvent(screen.getByLabelText(':birthDate/0'), 'change', '2000-02-01');
  await user.press(field('checkBoxComponent'));
}

beforeEach(() => {
  useAuth.getState().logout();
  purchases.length = 0;
});

// The masked number and address from the record are left alone, so there is nothing to update, and
// the button waits for the consent box alone.
test('a known visitor goes on after a code, and nothing is sent that he has not given', async () => {
  const { updated } = backEnd({ [lookUp]: ayse });
  await open();
  await comeAs(ayse);
  expect(field('continueButton')).toBeDisabled();
  await user.press(field('checkBoxComponent'));
  await goOn();
  await enterCode();

  expect(purchases).toEqual([expect.objectContaining({ tckn: AYSE, contactNumber: '1001' })]);
  expect(updated()).toEqual([]);
});

test('the first change of a masked number empties the field, and the new one is saved', async () => {
  const { updated } = backEnd({ [lookUp]: ayse });
  await open();
  await comeAs(ayse);
  expect(field('phoneNumber')).toHaveDisplayValue('530*****11');
  // One digit more behind the mask. A number that is half mask could not be used, so the field
  // drops all of it and the customer starts over.
  await fill('phoneNumber', '530*****115');
  expect(field('phoneNumber')).toHaveDisplayValue('');
  await fill('phoneNumber', '5309999999');
  await user.press(field('checkBoxComponent'));
  await goOn();
  await enterCode();

  // Both contacts go out together: the new number beside the address, which is still masked
  // because he did not touch it.
  expect(updated()).toEqual([
    {
      path: '/profile/updateContactInfo',
      body: { tckn: AYSE, phoneNumber: '5309999999', email: 'ay***@ornek.com' },
    },
  ]);
});

// The code of the refusal decides the path of registration. In the second row the record comes
// back without number and address, yet they are not sent again, as the registration has just
// carried them. The occupation is not part of that request, so it follows by itself, its value
// joined from group and occupation.
test.each([
  ['GD2000633', '/login/registerYdsUser', { email: ayse.email, phoneNumber: ayse.phoneNumber }, []],
  [
    'GD1000001',
    '/login/registerUser',
    {},
    [
      {
        path: '/profile/saveContactProfession',
        body: { tckn: NEW, extCode: '1401', value: 'Sağlık - Doktor' },
      },
    ],
  ],
])(
  'who is refused with %s registers, and nothing is sent twice',
  async (code, path, record, occupation) => {
    const { network, sent, updated } = backEnd({ [lookUp]: refused(code) });
    await open();
    await introduceOneself();
    if (occupation.length > 0) {
      await choose('occupationGroup', 'Sağlık');
      await choose('occupation', 'Doktor');
    }

    // From here on the insurer knows him. This has to stand before `goOn`, as the record is asked
    // for anew in the course of the sign-in. `record` comes last to replace the nulls of `can`.
    network[lookUp] = { ...can, tckn: NEW, externalContactNumber: '1004', ...record };
    await goOn();
    // The date picked as 2000-02-01 is sent with the day first: 01-02-2000, the first of February.
    expect(sent.find((request) => request.path === path)?.body).toEqual({
      tckn: NEW,
      phoneNumber: '5304444444',
      email: 'deniz@ornek.com',
      birthDate: '01-02-2000T00:00:00',
    });
    await enterCode();
    expect(updated()).toEqual(occupation);
    expect(purchases).toEqual([expect.objectContaining({ contactNumber: '1004' })]);
  },
);

test('who is registered without a number is looked up anew, and goes on after a code', async () => {
  const register = '/login/registerYdsUser';
  // An empty answer to the registration carries no `externalContactNumber`, so the step has to get
  // the person from a new look-up.
  const { network } = backEnd({ [lookUp]: refused('GD2000633'), [register]: {} });
  await open();
  await introduceOneself();
  network[lookUp] = { ...can, tckn: NEW, phoneNumber: ayse.phoneNumber, email: ayse.email };
  await goOn();
  await waitFor(() => expect(field('phoneNumber')).toHaveDisplayValue('530*****11'));
  // The first press ended with the look-up, which put the masked number into the form. Only this
  // one asks for the code.
  await goOn();
  await enterCode();
  expect(purchases).toHaveLength(1);
});

test('who has mistyped his number goes back from the code, and finds all his entries', async () => {
  const { network, sent, updated } = backEnd({ [lookUp]: refused('GD2000633') });
  await open();
  await introduceOneself('5304444445');
  await goOn();
  await screen.findByTestId(':otpPassword');
  await user.press(screen.getByLabelText('Geri'));

  expect(field('name')).toHaveDisplayValue('Deniz');
  expect(field('phoneNumber')).toHaveDisplayValue('5304444445');
  await fill('phoneNumber', '5304444444');
  network[lookUp] = { ...can, tckn: NEW, externalContactNumber: '1004' };
  await goOn();
  // He was registered before he went back, so the last request is a sign-in with the corrected
  // number, not a second registration.
  expect(sent.filter(({ path }) => path.startsWith('/login')).at(-1)).toEqual({
    path: '/login/doLogin',
    body: { tckn: NEW, phoneNumber: '5304444444' },
  });
  await enterCode();
  // The registration carried the mistyped number, so the right one has to be saved after the
  // sign-in.
  expect(updated()[0]?.body).toEqual({
    tckn: NEW,
    phoneNumber: '5304444444',
    email: 'deniz@ornek.com',
  });
});

test('an address that nobody has typed yet is missing, not wrong', async () => {
  backEnd({ [lookUp]: can });
  await open();
  await fill('tckn', CAN);
  // The message about the occupation shows that the record is in and the fields have been checked.
  // Before that, the absence of the other message would prove nothing.
  expect(await screen.findByText('Lütfen Meslek Grubu Seçiniz')).toBeOnTheScreen();
  expect(screen.queryByText('Hatalı mail adresi')).toBeNull();
  expect(field('continueButton')).toBeDisabled();
});

test('occupations that did not come are asked for by a press on their field', async () => {
  const groups = '/profile/getProfessionGroups';
  const occupations = '/profile/getProfessionsByGroup/14';
  const { network } = backEnd({ [lookUp]: can });
  // Keeps the good answers before the next line puts refusals in their place.
  const { [groups]: allGroups, [occupations]: allOccupations } = network;
  Object.assign(network, { [groups]: refused(), [occupations]: refused() });
  await open();
  await fill('tckn', CAN);
  await waitFor(() =>
    expect(screen.getByTestId(':occupationGroup')).toHaveTextContent(/Tekrar Dene/),
  );
  network[groups] = allGroups;
  // With the list missing, a press asks for it again instead of opening it; `choose` then presses
  // once more to open it.
  await user.press(screen.getByTestId(':occupationGroup'));
  await choose('occupationGroup', 'Sağlık');
  await waitFor(() => expect(screen.getByTestId(':occupation')).toHaveTextContent(/Tekrar Dene/));
  network[occupations] = allOccupations;
  await user.press(screen.getByTestId(':occupation'));
  await choose('occupation', 'Doktor');
  expect(screen.queryByText('Lütfen Meslek Seçiniz')).toBeNull();
});

test('another occupation group needs another occupation', async () => {
  backEnd({ [lookUp]: can });
  await open();
  await fill('tckn', CAN);
  await choose('occupationGroup', 'Eğitim');
  await choose('occupation', 'Öğretmen');
  // Öğretmen belongs to the group Eğitim, so it must not stay chosen under Sağlık.
  await choose('occupationGroup', 'Sağlık');
  expect(screen.getByText('Lütfen Meslek Seçiniz')).toBeOnTheScreen();
  expect(screen.queryByText('Öğretmen')).toBeNull();
});

test('another TCKN takes nothing over from the person before but what was typed', async () => {
  const { network } = backEnd({ [lookUp]: ayse });
  await open();
  await comeAs(ayse);
  // The address is masked, and its first change empties the field. Clearing it first uses up that
  // change, so the new text stays.
  await fill('email', '');
  await fill('email', 'yeni@ornek.com');

  network[lookUp] = refused('GD2000633');
  await fill('tckn', NEW);
  await waitFor(() => expect(field('name')).toBeEnabled());
  // These came from the record of the person before and go with him. The address was typed by hand
  // and stays.
  for (const name of ['name', 'lastName', 'phoneNumber']) {
    expect(field(name)).toHaveDisplayValue('');
  }
  expect(field('email')).toHaveDisplayValue('yeni@ornek.com');
  expect(screen.getByLabelText(':birthDate/0')).toBeOnTheScreen();
  expect(buyer(areaInFront()).externalContactNumber).toBe('');
});

test('a late answer about another TCKN is nobody’s', async () => {
  let answer = (_record: object) => {};
  const { network } = backEnd({
    [lookUp]: new Promise((resolve) => {
      answer = resolve;
    }),
  });
  await open();
  await fill('tckn', AYSE);
  // The first request stays open while the second TCKN is answered at once, so the answers come in
  // reverse order.
  network[lookUp] = can;
  await comeAs(can);

  answer(ayse);
  // Gives the late answer time to be worked through; without the pause the checks would pass
  // before it could do harm.
  await act(() => pause(20));
  expect(buyer(areaInFront()).name).toBe('Can');
  expect(field('name')).toHaveDisplayValue('Can');
});

test('an answer that comes when the visitor has left is nobody’s', async () => {
  let answer = (_record: object) => {};
  backEnd({
    [lookUp]: new Promise((resolve) => {
      answer = resolve;
    }),
  });
  const { unmount } = await open();
  await fill('tckn', AYSE);
  // The step is gone before the answer comes, so its record must not reach the store, where the
  // next purchase would find it.
  await unmount();
  answer(ayse);
  await pause(20);
  expect(buyer(areaInFront()).tckn).toBe('');
});

test('a visitor who leaves takes with him what he typed and what was found by it', async () => {
  const { sent } = backEnd({ [lookUp]: ayse });
  await open();
  await comeAs(ayse);
  await fill('email', '');
  await fill('email', 'yeni@ornek.com');
  await act(async () => goBack());
  // Read through `inForm`, since the fields themselves are no longer on the screen.
  expect(inForm()).toEqual(userFields());

  // The next one at this device begins with an empty form, and nobody is looked up for him.
  sent.length = 0;
  await begin();
  expect(buyer(areaInFront())).toMatchObject({ tckn: '', name: '', externalContactNumber: '' });
  for (const name of ['tckn', 'name', 'phoneNumber', 'email']) {
    expect(field(name)).toHaveDisplayValue('');
  }
  // A look-up here would mean that the TCKN of the visitor before was still at work.
  expect(sent.map(({ path }) => path)).not.toContain(lookUp);
});

test('whom another purchase asks about does not come into the one below it', async () => {
  const { network } = backEnd({ [lookUp]: ayse });
  await open();
  await comeAs(ayse);
  // The first purchase stays open underneath. Each has a buyer of its own, so Can must not replace
  // Ayşe there.
  await begin();
  network[lookUp] = can;
  await comeAs(can);
  await act(async () => goBack());
  expect(field('name')).toHaveDisplayValue('Ayşe');
  expect(buyer(areaInFront())).toMatchObject(ayse);
});

test('when his record does not come with the sign-in, the customer tries again', async () => {
  const { network } = backEnd({ [lookUp]: ayse });
  await open();
  await comeAs(ayse);
  await user.press(field('checkBoxComponent'));
  // Changed after the first look-up has succeeded, so the refusal meets the one that belongs to
  // the sign-in.
  network[lookUp] = refused();
  await goOn();
  await enterCode();
  expect(purchases).toHaveLength(0);

  network[lookUp] = ayse;
  // He is signed in by now, so this press fetches the record and goes on without another code.
  await goOn();
  expect(purchases).toHaveLength(1);
  expect(buyer(areaInFront()).externalContactNumber).toBe('1001');
});

test('a customer whose record has not come has it asked for until he can go on', async () => {
  const { network } = backEnd({ [lookUp]: refused() });
  useAuth.getState().login('token', 'refresh');
  // Signed in, but with nothing known of him except his TCKN: the step has to ask for the record
  // itself.
  useContact.setState({ tckn: ayse.tckn, isMissing: true });
  await open();
  await user.press(field('checkBoxComponent'));
  await goOn();
  expect(field('name')).toHaveDisplayValue('');

  network[lookUp] = { ...ayse, phoneNumber: { phoneNumber: '5301111111' } };
  // This press only brings the record into the form, so that he sees his data first. The next one
  // goes on with the purchase.
  await goOn();
  expect(field('name')).toHaveDisplayValue('Ayşe');
  await goOn();
  expect(purchases).toHaveLength(1);
});

test('who gets no answer about himself is neither new nor registered', async () => {
  const { network, sent } = backEnd({ [lookUp]: refused() });
  await open();
  await fill('tckn', ayse.tckn);
  expect(field('name')).toBeDisabled();

  network[lookUp] = ayse;
  // The button works although the form is not valid, because `lookUpAgain` is set; the press
  // repeats the look-up.
  await goOn();
  expect(field('name')).toHaveDisplayValue('Ayşe');
  expect(sent.filter(({ path }) => path.startsWith('/login/register'))).toEqual([]);
});

test('who has been registered without hearing of it is looked up, not registered again', async () => {
  // The undefined answer overrides the default, so the registration is sent but its outcome stays
  // unknown.
  const { network, sent } = backEnd({
    [lookUp]: refused('GD2000633'),
    '/login/registerYdsUser': undefined,
  });
  await open();
  await introduceOneself();
  await goOn();
  network[lookUp] = { ...can, tckn: NEW, phoneNumber: ayse.phoneNumber, email: ayse.email };
  // The first press looks him up and finds him registered by now; the second signs him in.
  // Registering again would show in the count below.
  await goOn();
  await goOn();
  await enterCode();
  expect(purchases).toHaveLength(1);
  expect(sent.filter(({ path }) => path.startsWith('/login/register'))).toHaveLength(1);
});

test('when his new number cannot be saved, the customer tries again', async () => {
  const { network } = backEnd({ [lookUp]: ayse, '/profile/updateContactInfo': refused() });
  await open();
  await comeAs(ayse);
  await fill('phoneNumber', '');
  await fill('phoneNumber', '5309999999');
  await user.press(field('checkBoxComponent'));
  await goOn();
  await enterCode();
  expect(purchases).toHaveLength(0);

  // The sign-in holds, so the press repeats only the saving, and no code is asked for.
  network['/profile/updateContactInfo'] = {};
  await goOn();
  expect(purchases).toHaveLength(1);
});

describe('a signed-in customer', () => {
  const status = '/profile/getContactDataApprovalStatus/1001';
  const consent = {
    path: '/profile/updateContactCampaignStatus',
    body: { externalContactNumber: '1001', campaignFlag: 1 },
  };

  // The stores are filled before the step opens, so that it finds him signed in from its first
  // render.
  const openSignedIn = async (campaignApproval: boolean, record = ayse) => {
    useAuth.getState().login('token', 'refresh');
    useContact.setState(record);
    useDataApproval
      .getState()
      .setApprovals({ externalContactNumber: '1001', campaignApproval, personalApproval: true });
    await open();
  };

  test.each([
    ['box2 and box1', [consent]],
    ['box1', []],
  ])('who ticks %s goes on without a code', async (boxes, expected) => {
    const { sent, updated } = backEnd({
      [status]: { campaignApproval: false, personalApproval: false },
    });
    await openSignedIn(false);
    // With a valid number on record there is nothing to ask, so the field is not shown.
    expect(screen.queryByTestId(':phoneNumber/0')).toBeNull();
    if (boxes.includes('box2')) await user.press(field('checkBoxComponent2'));
    await user.press(field('checkBoxComponent'));
    await goOn();
    expect(purchases).toHaveLength(1);
    // Waits because the consent may go out after the purchase has gone on, which does not depend
    // on it.
    await waitFor(() => expect(updated()).toEqual(expected));
    expect(sent.some(({ path }) => path.startsWith('/login'))).toBe(false);
  });

  test('replaces an address that is none, and goes on with the new one', async () => {
    const { updated } = backEnd({});
    // 'yok' is no address, so the field is shown although he is signed in. The masked number goes
    // out unchanged beside the new address.
    await openSignedIn(true, { ...ayse, email: { ...ayse.email, email: 'yok' } });
    expect(field('email')).toHaveDisplayValue('yok');
    await fill('email', '');
    await fill('email', 'ayse@ornek.com');
    await goOn();
    expect(purchases).toHaveLength(1);
    expect(updated()).toEqual([
      {
        path: '/profile/updateContactInfo',
        body: { tckn: AYSE, phoneNumber: '530*****11', email: 'ayse@ornek.com' },
      },
    ]);
  });

  test('leaves nothing in the form when he signs out', async () => {
    backEnd({});
    await openSignedIn(true);
    expect(field('name')).toHaveDisplayValue('Ayşe');
    // Signs out while the step is open: its form has to empty itself without being opened anew,
    // and the TCKN can be typed again.
    await act(() => useAuth.getState().logout());
    for (const name of ['tckn', 'name', 'phoneNumber', 'email']) {
      expect(field(name)).toHaveDisplayValue('');
    }
    expect(field('tckn')).toBeEnabled();
  });

  test('whose consent was on record is not asked, and has given none when it is gone', async () => {
    // The store still says that he agreed, the insurer says that he did not. As no box was shown,
    // he has not answered, and no consent may be sent in his name.
    const { updated } = backEnd({ [status]: { campaignApproval: false } });
    await openSignedIn(true);
    expect(screen.queryByTestId(':checkBoxComponent/0')).toBeNull();
    await goOn();
    expect(purchases).toHaveLength(1);
    expect(updated()).toEqual([]);
  });
});
