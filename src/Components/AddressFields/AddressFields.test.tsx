/*
 * Mounts the address form as a screen over a faked register and chooses places as a customer
 * would, by pressing a field and then an entry of its list. What counts is read from outside the
 * form: the paths that were requested, the alerts, and the dwelling code in the two insurance
 * stores. The first tests choose by hand; the last group puts a known address into the store
 * before the screen opens, so that the cascade fills the form in by itself.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { subscribe } from '../../controllers/eventBus';
import { systemAlert } from '../../platform/systemAlert';
import { useDaskStore, useHousingAndDaskStore, useHousingStore } from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { useForm } from '../useForm';
import { AddressFieldSchema, AddressFields, noAddress } from '.';

jest.mock('../../platform/systemAlert');

/**
 * The codes agree with those in `register`, because the prefill walks down by code and finds the
 * door by `addressNum`: 0607007262 is the second door there. An empty name or code on the way
 * would end the walk early.
 */
const found = {
  cityNameText: 'Ankara',
  cityCode: '06',
  districtNameText: 'Çankaya',
  districtCode: '0607',
  villageNameText: 'Merkez',
  villageCode: '0607000',
  quarterNameText: 'Bahçelievler Mah.',
  quarterCode: '0607007',
  streetNameText: 'Akasya Cad.',
  streetCode: '06070072',
  outerDoorNum: '14',
  buildingCode: '060700726',
  innerDoorNum: '2',
  siteAndApartmentName: '',
  townshipNameText: 'Merkez',
  addressNum: '0607007262',
};

/** Two blocks of the street share a number. */
const register = {
  '/address/getCities': { data: { '06': 'Ankara', '34': 'İstanbul' } },
  '/address/getDistricts': { data: { '0607': 'Çankaya' } },
  '/address/getVillages': { data: { '0607000': 'Merkez' } },
  '/address/getQuarters': { data: { '0607007': 'Bahçelievler Mah.' } },
  '/address/getQuarterStreets': { data: [{ nameText: 'Akasya Cad.', code: '06070072' }] },
  '/address/getBuildingByStreet': {
    data: [
      { outerDoorNum: '14', code: '060700726' },
      { outerDoorNum: '14', code: '060700727' },
    ],
  },
  '/address/getUavtCodes': {
    data: [
      { innerDoorNum: '1', addressNum: '0607007261', code: '1' },
      { innerDoorNum: '2', addressNum: '0607007262', code: '2' },
    ],
  },
};

/**
 * Path and query of each request in order, without the host, so that `at(-1)` is the latest one.
 */
const asked = () =>
  jest.mocked(global.fetch).mock.calls.map(([url]) => {
    const { pathname, search } = new URL(String(url));
    return pathname + search;
  });

function Host() {
  const form = useForm(AddressFieldSchema, noAddress);
  return <AddressFields form={form} />;
}

/**
 * The cascade asks the navigation whether its screen is still focused, so the form has to be
 * opened as a screen.
 */
const open = () => openScreens({ AddressInfo: Host });

const field = (name: string) => screen.getByTestId(`:${name}/0`);
const shown = (name: string) => expect(field(name));

/** Takes the nth place of the list. */
async function choose(name: string, position = 0) {
  // A field is disabled until the level above has a value, and its list comes later still.
  // `choose('doorNo', 1)` therefore waits, presses `:doorNo/0` and then `:doorNo/0:scroll/1`.
  await waitFor(() => shown(name).toBeEnabled());
  await userEvent.press(field(name));
  await userEvent.press(await screen.findByTestId(`:${name}/0:scroll/${position}`));
}

/**
 * One after the other, since each list is requested with the code chosen just before. It stops
 * above the building, where the tests differ.
 */
async function chooseStreet() {
  for (const name of ['city', 'district', 'village', 'neighbourhood', 'street']) await choose(name);
}

/**
 * Both stores, because choosing a dwelling writes its code to each of them.
 */
const insured = () => [
  useDaskStore.in(noArea).uavtCode,
  useHousingStore.in(noArea).residanceCalculatePremium.uavtCode,
];

let isVeiled = false;
subscribe('is:loading', (isShown) => {
  isVeiled = isShown;
});

// The stores outlive a screen. An address left in them would start the prefill in the tests that
// choose by hand.
beforeEach(() => {
  useHousingAndDaskStore.in(noArea).setUavtAddressDetail(null);
  useDaskStore.in(noArea).setUavtCode('');
  useHousingStore.in(noArea).clearHousing();
  jest.mocked(systemAlert).mockClear();
});

// Both buildings read "14", so only the code can tell them apart: position 1 must ask for the
// doors of 060700727, not of 060700726.
test('of two buildings with one number, the chosen one counts', async () => {
  fakeNetwork(register);
  await open();
  await chooseStreet();
  await choose('buildingNo', 1);
  await choose('doorNo', 1);
  expect(asked().at(-1)).toBe('/address/getUavtCodes?buildingCode=060700727');
  expect(insured()).toEqual(['0607007262', '0607007262']);
});

test('another choice empties what lies below it, and ends the wait for the earlier one', async () => {
  let answerLate = () => {};
  const late = new Promise((resolve) => {
    answerLate = () => resolve({ data: { '0607': 'Çankaya' } });
  });
  // The same object is changed further down, after `fakeNetwork` has received it, so that the
  // second choice of a city gets another answer than the first.
  const network: Record<string, unknown> = { ...register, '/address/getDistricts': late };
  fakeNetwork(network);
  await open();
  await choose('city');
  network['/address/getDistricts'] = { data: { '3423': 'Kadıköy' } };
  await choose('city', 1);
  // The districts of the first city arrive only now, after the second choice. Had they been
  // accepted, the list would offer Çankaya in place of Kadıköy.
  await act(async () => answerLate());
  await choose('district');
  shown('district').toHaveTextContent('Kadıköy');
  await choose('village');
  await choose('city');
  shown('village').toBeDisabled();
  shown('village').not.toHaveTextContent('Merkez');
});

test.each([
  ['/address/getBuildingByStreet', 'buildingNo', 'Sokak / Cadde bilgisine ait bina'],
  ['/address/getUavtCodes', 'doorNo', 'Bina numarasına ait iç kapı'],
])('who finds nothing at %s is told so', async (path, name, message) => {
  // The computed key comes last and so replaces the full list of `register` with an empty one.
  fakeNetwork({ ...register, [path]: { data: [] } });
  await open();
  await chooseStreet();
  if (name === 'doorNo') await choose('buildingNo');
  await waitFor(() =>
    expect(systemAlert).toHaveBeenCalledWith('Bilgilendirme', expect.stringContaining(message)),
  );
  shown(name).toBeDisabled();
});

describe('an address that was found by its code', () => {
  beforeEach(() => useHousingAndDaskStore.in(noArea).setUavtAddressDetail(found));

  test('fills in the form, and is insured', async () => {
    fakeNetwork(register);
    await open();
    await waitFor(() => shown('doorNo').toHaveTextContent('İç Kapı: 2, Adres No: 0607007262'));
    expect(insured()).toEqual(['0607007262', '0607007262']);
    expect(isVeiled).toBe(false);
  });

  test.each([
    ['cannot be read', new Response('{}', { status: 500 })],
    ['is empty', { data: {} }],
  ])('is filled in to its end once a list has come that %s at first', async (_, answer) => {
    const network: Record<string, unknown> = { ...register, '/address/getQuarters': answer };
    fakeNetwork(network);
    await open();
    await waitFor(() => expect(isVeiled).toBe(false));
    shown('village').toHaveTextContent('Merkez');
    // The prefill must not ask again by itself. The paths of `getQuarterStreets` are not counted,
    // as their capital S does not match.
    expect(asked().filter((path) => path.startsWith('/address/getQuarters'))).toHaveLength(1);
    expect(insured()).toEqual(['', '']);

    shown('neighbourhood').toHaveTextContent('Tekrar Dene');
    network['/address/getQuarters'] = register['/address/getQuarters'];
    // One press is enough: once the list is read, the walk goes on from this level down to the
    // door.
    await userEvent.press(field('neighbourhood'));
    await waitFor(() => expect(insured()).toEqual(['0607007262', '0607007262']));
  });
});
