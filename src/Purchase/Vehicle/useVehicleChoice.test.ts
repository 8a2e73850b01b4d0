/*
 * Drives the hook through a catalogue whose requests stay pending until the test settles them, so
 * late, failed and reordered answers can be played out. Requests are numbered from 0 in the order
 * the hook sends them, and the tests pick them by that index. An added or missing request
 * therefore shifts the later indexes.
 */
import { act, renderHook } from '@testing-library/react-native';
import { getVehicleMakeDetails } from '../../services/vehicle';
import type { IExtCodeRef } from '../../stores';
import { emptyPolicyAssetDetails } from '../../stores/vehicle';
import { choiceOf, type Level, type VehicleOffer } from './catalogue';
import { useVehicleChoice } from './useVehicleChoice';

// Only the request is replaced; the rest of the service module stays real.
jest.mock('../../services/vehicle', () => ({
  ...jest.requireActual('../../services/vehicle'),
  getVehicleMakeDetails: jest.fn(),
}));

/**
 * The code is derived from the name, so a test can tell from a request which item was chosen.
 */
const item = (name: string): IExtCodeRef => ({ extCode: `code of ${name}`, value: name });

const offer: VehicleOffer = {
  productTypeId: 1000032,
  oldestVehicle: 15,
  // With TAKSİ left out, a list of TAKSİ and HUSUSİ has one usage to offer, which is what lets it
  // be chosen by itself.
  isOffered: (_, { value }) => value !== 'TAKSİ',
  choosesByItself: 'usageType',
};

/** The catalogue leaves each question open until the test answers it. */
let questions: { answer: (...names: string[]) => Promise<void>; fail: () => Promise<void> }[];

// A fresh array for each test makes index 0 its own first request.
beforeEach(() => {
  questions = [];
  jest.mocked(getVehicleMakeDetails).mockImplementation(
    () =>
      new Promise((resolve, reject) => {
        questions.push({
          // Settling inside act lets React apply the new state, and send the request that follows
          // from it, before the test goes on.
          answer: (...names) => act(async () => resolve(names.map(item))),
          fail: () => act(async () => reject()),
        });
      }),
  );
});

async function openChoice(known = emptyPolicyAssetDetails()) {
  const { result } = await renderHook(() => useVehicleChoice(offer, () => choiceOf(known)));
  return {
    choose: (level: Level, name: string) =>
      act(async () => result.current.choose(level, item(name))),
    touch: () => act(async () => result.current.askForLists()),
    offered: (level: Level) => result.current.lists[level]?.map(({ value }) => value),
    // Read anew on each call, because a render replaces result.current and an older copy would
    // show old state.
    now: () => result.current,
  };
}

// Request 0 asks for the brands, 1 for the use types of FIAT and 2 for those of TOYOTA. The order
// [2, 1] lets the answer for FIAT come last.
test.each([
  ['after', [2, 1]],
  ['before', [1, 2]],
])(
  'a use type of the first brand is not offered for the second, when it comes %s',
  async (_, order) => {
    const { choose, offered } = await openChoice();
    await choose('modelYear', '2024');
    await questions[0]?.answer('FIAT', 'TOYOTA');
    await choose('brand', 'FIAT');
    await choose('brand', 'TOYOTA');

    for (const question of order) {
      await questions[question]?.answer(question === 1 ? 'FIAT TYPE' : 'TOYOTA TYPE');
      // When FIAT's answer comes first, TOYOTA's list is still open and undefined, hence the empty
      // array.
      expect(offered('useType') ?? []).not.toContain('FIAT TYPE');
    }
    expect(offered('useType')).toEqual(['TOYOTA TYPE']);
  },
);

test('another brand takes back what was chosen below it', async () => {
  const { choose, now } = await openChoice();
  // No request is answered here: an item can be chosen without its list having come.
  for (const [level, name] of [
    ['modelYear', '2024'],
    ['brand', 'FIAT'],
    ['useType', 'OTOMOBİL'],
    ['usageType', 'HUSUSİ'],
    ['model', 'EGEA'],
    ['modelDetail', '1.4 FIRE'],
  ] as const) {
    await choose(level, name);
  }
  expect(now().isComplete).toBe(true);

  await choose('brand', 'TOYOTA');
  expect(now().isComplete).toBe(false);
  // The values are compared by position, so the choice must keep its levels in order from year to
  // detail. The two upper ones stay and the four below are emptied.
  expect(Object.values(now().choice).map(({ value }) => value)).toEqual([
    '2024',
    'TOYOTA',
    '',
    '',
    '',
    '',
  ]);
});

test('the only usage is chosen by itself, and the models are asked for', async () => {
  const { choose, offered, now } = await openChoice();
  await choose('modelYear', '2024');
  await questions[0]?.answer('FIAT');
  await choose('brand', 'FIAT');
  await questions[1]?.answer('OTOMOBİL');
  // One use type is offered too, but it waits for the customer: only usageType is named in
  // choosesByItself.
  expect(now().choice.useType.value).toBe('');
  await choose('useType', 'OTOMOBİL');
  await questions[2]?.answer('TAKSİ', 'HUSUSİ');

  expect(now().choice.usageType.value).toBe('HUSUSİ');
  // This request goes out without another press. The usage is already in it, while the model is
  // still empty.
  expect(getVehicleMakeDetails).toHaveBeenLastCalledWith({
    modelYear: 2024,
    makeExtCode: 'code of FIAT',
    mainVehicleTypeExtCode: 'code of OTOMOBİL',
    vehicleTypeExtCode: 'code of HUSUSİ',
    mainModelExtCode: '',
    productTypeId: 1000032,
  });
  await questions[3]?.answer('EGEA', 'DOBLO');
  expect(offered('model')).toEqual(['EGEA', 'DOBLO']);
});

test('a list that did not come can be asked for again', async () => {
  const { choose, touch, offered, now } = await openChoice();
  await choose('modelYear', '2024');
  await questions[0]?.fail();
  // The failed question is held back, so loading ends instead of the same request being repeated
  // at once.
  expect(now().isLoading).toBe(false);

  await touch();
  await questions[1]?.fail();
  // Choosing the same year leaves the question unchanged, yet it clears the failure, so the
  // request goes out a third time.
  await choose('modelYear', '2024');
  expect(now().isLoading).toBe(true);
  await questions[2]?.answer('FIAT');
  expect(offered('brand')).toEqual(['FIAT']);
});

test('the lists for a vehicle that is known are asked for when a field is touched', async () => {
  const { touch, offered, now } = await openChoice({
    ...emptyPolicyAssetDetails(),
    modelYear: 2020,
    make: item('FIAT'),
    mainVehicleType: item('OTOMOBİL'),
    vehicleType: item('HUSUSİ'),
    mainModel: item('EGEA'),
    model: item('1.4 FIRE'),
  });
  expect(now()).toMatchObject({ isComplete: true, isLoading: false });
  // A complete vehicle needs no lists until a field is touched.
  expect(questions).toHaveLength(0);

  await touch();
  await questions[0]?.answer('FIAT', 'TOYOTA');
  // The levels below are already chosen, so the answer with the brands is followed at once by the
  // request for the use types.
  await questions[1]?.answer('OTOMOBİL');
  expect(offered('brand')).toEqual(['FIAT', 'TOYOTA']);
  expect(offered('useType')).toEqual(['OTOMOBİL']);
});

test('what is certain about a vehicle outlives another choice above it', async () => {
  const known = { ...emptyPolicyAssetDetails(), modelYear: 2020, vehicleType: item('HUSUSİ') };
  // The last argument locks the levels known at the start: here the year and the usage. As the
  // vehicle is incomplete, the brands are asked for without a touch.
  const { result } = await renderHook(() => useVehicleChoice(offer, () => choiceOf(known), true));
  await questions[0]?.answer('FIAT');
  await act(async () => result.current.choose('brand', item('FIAT')));

  // The new brand would otherwise empty the usage as well; the lock keeps it, while the use type
  // stays open.
  expect(result.current.locked).toEqual(['modelYear', 'usageType']);
  expect(result.current.choice).toMatchObject({
    modelYear: { value: '2020' },
    brand: { value: 'FIAT' },
    useType: { value: '' },
    usageType: { value: 'HUSUSİ' },
  });
});
