import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import dayjs from '../../dayjs';
import { navigationRef } from '../../navigation';
import { useContact, useTempPetStore } from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { PetDetails } from './PetDetails';

const CATS = '/paw/petTypes/20000000';
const DOGS = '/paw/petTypes/20000001';
const PREMIUMS = '/paw/calculateLumvoPremiums';

const user = userEvent.setup();
const field = (name: string) => screen.getByTestId(`:${name}/0`);
const choose = async (name: string, choice: string) => {
  await user.press(field(name));
  await user.press(await screen.findByText(choice));
};

async function open(answers: Record<string, unknown>) {
  const network = {
    [CATS]: [{ title: 'Van Kedisi' }],
    [DOGS]: [{ title: 'Kangal' }],
    [PREMIUMS]: [],
    ...answers,
  };
  const sent = fakeNetwork(network);
  await openScreens({ PetDetails }, { leadsTo: ['PetPacketOffers'] });
  return { network, sent };
}

async function describePet() {
  await choose('petType', 'Kedi');
  await fireEvent.changeText(field('petName'), 'Boncuk');
  // The wheels begin with the latest day that can be chosen.
  await user.press(screen.getByLabelText(':petDateOfBirth/0'));
  await user.press(screen.getByText('Seç'));
  await choose('petGender', 'Dişi');
  await choose('petBreed', 'Van Kedisi');
  await fireEvent.changeText(field('petColor'), 'Beyaz');
  await fireEvent.changeText(field('petChipNumber'), '981-0000.0000 12345');
}

beforeEach(() => {
  useContact.setState({ externalContactNumber: '1001' });
  useTempPetStore.in(noArea).clearPetObject();
});

test('a press without a word about the pet leads to its type, the first field', async () => {
  await open({});
  await user.press(screen.getByText('Devam'));
  expect(screen.getByRole('alert')).toHaveTextContent('Lütfen seçiniz.');
});

test('the youngest pet that is insured is priced as it was described, and kept for the plans', async () => {
  const plans = [{ covers: [], grossPremiumTl: 1490 }];
  const { sent } = await open({ [PREMIUMS]: plans });
  await describePet();
  await user.press(screen.getByText('Devam'));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('PetPacketOffers'));

  const pet = {
    breed: 'Van Kedisi',
    chipNo: '981000000001234',
    colour: 'Beyaz',
    dateOfBirth: dayjs().subtract(6, 'month').format('DD-MM-YYYY'),
    externalContactNumber: '1001',
    petGenderVORef: '2000001',
    petName: 'Boncuk',
    petTypeVORef: '20000000',
  };
  expect(sent.at(-1)).toEqual({
    path: PREMIUMS,
    body: { ...pet, petCardExists: false, renewal: false, plan: 0 },
  });
  expect(useTempPetStore.in(noArea)).toMatchObject({ petDetails: pet, premiums: plans });
});

test.each([
  ['a refusal', Response.json({}, { status: 400 })],
  ['a plan without a price', [{ covers: [] }]],
])('after %s the pet can be priced again', async (_, answer) => {
  const { network } = await open({ [PREMIUMS]: answer });
  await describePet();
  await user.press(screen.getByText('Devam'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('PetDetails');
  expect(useTempPetStore.in(noArea).petDetails.petName).toBe('');

  network[PREMIUMS] = [];
  await user.press(screen.getByText('Devam'));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('PetPacketOffers'));
});

test('breeds that have not come can be asked for again', async () => {
  const { network } = await open({ [CATS]: [] });
  await choose('petType', 'Kedi');
  expect(await screen.findByText('Tekrar Dene')).toBeOnTheScreen();

  network[CATS] = [{ title: 'Van Kedisi' }];
  await user.press(field('petBreed'));
  await choose('petBreed', 'Van Kedisi');
});

test('a dog is never of a breed of cats, however late those are told', async () => {
  let tellCats = (_breeds: object) => {};
  let tellDogs = (_breeds: object) => {};
  await open({
    [CATS]: new Promise((resolve) => {
      tellCats = resolve;
    }),
    [DOGS]: new Promise((resolve) => {
      tellDogs = resolve;
    }),
  });
  await choose('petType', 'Kedi');
  await choose('petType', 'Köpek');
  await act(async () => tellCats([{ title: 'Van Kedisi' }]));
  expect(field('petBreed')).toBeDisabled();
  await act(async () => tellDogs([{ title: 'Kangal' }]));
  await user.press(field('petBreed'));
  expect(screen.queryByText('Van Kedisi')).toBeNull();
  await user.press(await screen.findByText('Kangal'));

  // Another kind has other breeds.
  await choose('petType', 'Kedi');
  expect(field('petBreed')).not.toHaveTextContent('Kangal');
});
