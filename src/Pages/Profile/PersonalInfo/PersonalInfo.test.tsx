/*
 * Checks how the profession text on record is taken apart and how a new profession is chosen and
 * saved. The second test draws the real page over a fake network and looks at the request sent as
 * well as at the screen.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { useContact } from '../../../stores';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { PersonalInfoPage } from './PersonalInfoPage';
import { storedProfession } from './storedProfession';

jest.mock('../../../services/pushRegistration');

const user = userEvent.setup();
/**
 * The colon belongs to the identifier: 'occupation' is looked up as ':occupation'.
 */
const control = (name: string) => screen.getByTestId(`:${name}`);
const ref = (extCode: string, value: string) => ({ extCode, value });

/**
 * Birth date and place must both be filled, or the page would not let the profession be saved.
 */
const record = {
  tckn: '11111111110',
  externalContactNumber: '1001',
  dateOfBirth: '14-05-1986',
  cityOfBirth: 'İzmir',
  vlmProfession: ref('101', 'Eğitim - Öğretmen'),
};

/**
 * Waits for the value to appear, since the choices come by a request.
 */
async function choose(field: string, value: string) {
  await user.press(control(field));
  await user.press(await screen.findByText(value));
}

// Only the first two parts count, so 'Gişe' is dropped. A text without a dash names no group, and
// then both names stay empty, as they do for null.
test.each([
  { value: 'Eğitim - Öğretmen', group: 'Eğitim', occupation: 'Öğretmen' },
  { value: 'Finans - Bankacı - Gişe', group: 'Finans', occupation: 'Bankacı' },
  { value: 'Öğretmen', group: '', occupation: '' },
  { value: null, group: '', occupation: '' },
])('the profession on record: $value', ({ value, ...names }) => {
  const profession = value === null ? value : ref('101', value);
  expect(storedProfession(profession)).toEqual(names);
});

test('a profession is saved under its own group only', async () => {
  useContact.setState(record);
  const sent = fakeNetwork({
    '/profile/getProfessionGroups': [ref('1', 'Eğitim'), ref('2', 'Sağlık')],
    '/profile/getProfessionsByGroup/1': [ref('101', 'Öğretmen')],
    '/profile/getProfessionsByGroup/2': [ref('201', 'Doktor')],
    '/profile/saveContactProfession': {},
    '/profile/getContactByTckn': { ...record, vlmProfession: ref('201', 'Sağlık - Doktor') },
  });
  await render(<PersonalInfoPage />);
  await choose('occupationGroup', 'Sağlık');
  // The old profession belongs to 'Eğitim' and must vanish with its group.
  expect(control('occupation')).not.toHaveTextContent(/Öğretmen/);
  // A group alone is not yet a change that can be saved.
  expect(control('updateButton')).toBeDisabled();

  await choose('occupation', 'Doktor');
  await user.press(control('updateButton'));
  expect(await screen.findByText('Bilgileriniz Başarıyla Güncellenmiştir!')).toBeOnTheScreen();
  // The code is that of the profession, not of the group, while the text joins both names.
  expect(sent.find(({ path }) => path.endsWith('saveContactProfession'))?.body).toEqual({
    tckn: record.tckn,
    extCode: '201',
    value: 'Sağlık - Doktor',
  });
  // The reloaded record now holds 'Sağlık - Doktor', the same as the choice, so nothing is left to
  // save.
  expect(control('updateButton')).toBeDisabled();
});
