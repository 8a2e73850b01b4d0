/*
 * Works the agency chooser as a customer would and checks what it reports through `onComplete`:
 * whether the choice is complete, which agency it is, and a name for the option. The tests share
 * one mock and one `backEnd` object. `beforeEach` clears the mock and refills the object, and a
 * test may then change single answers in place before the press that asks for them. `open` hands
 * back the list of calls itself, so reports from later presses show up in it too.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { subscribe } from '../../controllers/eventBus';
import type { IAgentRules } from '../../services/policy';
import { noPolicy, useAgency, useContact, usePolicies } from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { ChooseAgency, ChooseAgencyNew } from '.';

const digital = { agencyName: 'Poliksa', agencyNumber: '10040' };
const moda = { agencyName: 'Moda Sigorta', agencyNumber: '110113' };
const nothing = { agencyName: '', city: '', district: '' };

const rules = (change: Partial<IAgentRules> = {}): IAgentRules => ({
  showAgentScreen: true,
  agentSelectionOptions: ['select-agent', 'current-agent', 'internet'],
  agentCode: 'internet',
  existingAgents: { 110113: 'Moda Sigorta' },
  ...change,
});

const backEnd: Record<string, unknown> = {};
const places = '/address/getDistricts';
const agencies = '/agency/getAgencyByCityCodeAndCountyCode';
const onComplete = jest.fn();
const user = userEvent.setup();

const open = async (agentRules: IAgentRules) => {
  await render(<ChooseAgencyNew agentRules={agentRules} onComplete={onComplete} />);
  return onComplete.mock.calls;
};
/**
 * The slot is the option's fixed place, not its position on the screen: 0 is the internet branch,
 * 1 the current agency, 2 the search, even when one of them is not offered.
 */
const option = (slot: number) => screen.getByTestId(`:channel/0:${slot}`);
const choose = async (field: string, choice: string) => {
  await user.press(screen.getByTestId(`:${field}/0`));
  await user.press(screen.getByText(choice));
};

beforeEach(() => {
  onComplete.mockClear();
  useContact.setState(useContact.getInitialState());
  // Refills the same object, because tests replace or delete answers in it and the next test needs
  // them back.
  Object.assign(backEnd, {
    '/address/getCities': { data: { 34: 'İstanbul', 35: 'İzmir' } },
    [places]: { data: { 3423: 'Kadıköy', 3438: 'Üsküdar' } },
    [agencies]: [
      { agencyCode: '10041', agencyName: 'Poliksa Çağrı Merkezi' },
      { agencyCode: '110201', agencyName: 'Çınar Sigorta' },
      { agencyCode: '110202', agencyName: 'Can Sigorta' },
      { agencyCode: '110203', agencyName: 'Çınar Sigorta' },
    ],
  });
  fakeNetwork(backEnd);
});

const two = { 110201: 'Çınar Sigorta', 110113: 'Moda Sigorta' };

// Any `agentCode` but 'internet' makes slot 1 the first choice. It reports at once only if
// `existingAgents` has exactly one entry: with two or none, `offerByRules` gives the option no
// agency. In the last case slot 1 is not among the options, so nothing is reported either.
test.each([
  ['the insurer itself', rules(), [[true, digital, 'İnternet Şubesi']]],
  ['the only agency', rules({ agentCode: '110113' }), [[true, moda, 'Mevcut Acente']]],
  ['neither of two agencies', rules({ agentCode: '110113', existingAgents: two }), []],
  ['no agency that is not there', rules({ agentCode: '110113', existingAgents: {} }), []],
  [
    'no option that is not offered',
    rules({ agentCode: '110113', agentSelectionOptions: ['internet'] }),
    [],
  ],
])('%s is chosen at first', async (_, agentRules, reports) => {
  // An agency already in the store must not show up in the reports: here the rules alone say which
  // agencies he has.
  useAgency.in(noArea).setUserAgencies([{ agencyName: 'Eski Acente', agencyNumber: '110999' }]);
  expect(await open(agentRules)).toEqual(reports);
});

// The rules alone would begin at slot 1 with Moda Sigorta. Pressing the branch, though it is
// chosen already, first withdraws the choice and then reports it again.
test('the branch of the partner bank serves its customers, whatever the rules say', async () => {
  const branch = { agencyName: 'Kızılay Şubesi', agencyNumber: '611042' };
  useContact.getState().setKormoBranch({ branchCode: '611042', branchName: 'Kızılay Şubesi' });
  const reports = await open(rules({ agentCode: '110113' }));
  await user.press(option(0));
  expect(reports).toEqual([
    [true, branch, 'Kormo - App to App'],
    [false, nothing, 'Kızılay Şubesi'],
    [true, branch, 'Kormo - App to App'],
  ]);
  expect(screen.getAllByRole('radio')).toHaveLength(1);
});

// The expected agency shows two things: the insurer's own policy, though first in the list, does
// not count, and '1101130001' comes down to agency '110113'.
test('without rules, the customer may stay with the agency of his first policy', async () => {
  useAgency.in(noArea).clearAgencyStore();
  const soldBy = (agentName: string, agentNumber: string) => ({
    ...noPolicy(),
    agentName,
    agentNumber,
  });
  const policies = [
    soldBy('Poliksa', '100400001'),
    soldBy('Moda Sigorta', '1101130001'),
    soldBy('Can Sigorta', '1102020001'),
  ];
  usePolicies.getState().setActivePolicies({ VEHICLE: policies });
  await render(<ChooseAgency hasUserAgencies onComplete={onComplete} />);
  await user.press(option(1));
  expect(onComplete).toHaveBeenLastCalledWith(true, moda, 'Mevcut Acente');
});

test('an agency found by its place counts until another place is chosen', async () => {
  const reports = await open(rules());
  await user.press(option(2));
  await choose('city', 'İstanbul');
  await choose('district', 'Kadıköy');
  reports.length = 0;

  await user.press(screen.getByTestId(':agency/0'));
  // The pattern would also match the call centre 10041, so the expected names prove that it is
  // left out, and that the rest is sorted by name.
  const names = screen.getAllByText(/ Sigorta| Merkezi/).map(({ children }) => children[0]);
  expect(names).toEqual(['Can Sigorta', 'Çınar Sigorta', 'Çınar Sigorta']);
  // Two agencies bear this name, and `getByText` would throw on two matches, so the entry is
  // pressed by its position.
  await user.press(screen.getByTestId(':agency/0:scroll/2'));
  // Leaving İstanbul withdraws the agency. Going back reports nothing more, as there is no agency
  // left to withdraw.
  await choose('city', 'İzmir');
  await choose('city', 'İstanbul');
  expect(reports).toEqual([
    [true, { agencyName: 'Çınar Sigorta', agencyNumber: '110201' }, 'Acente Seç'],
    [false, nothing, 'Acente Seç'],
  ]);
});

test('a late answer for an earlier city is dropped', async () => {
  let answerLate = (_: unknown) => {};
  await open(rules());
  await user.press(option(2));
  // A promise as the answer keeps the request for İstanbul open until `answerLate` is called,
  // after İzmir has been answered.
  backEnd[places] = new Promise((resolve) => {
    answerLate = resolve;
  });
  await choose('city', 'İstanbul');
  backEnd[places] = { data: { 3503: 'Balçova' } };
  await choose('city', 'İzmir');
  await act(async () => answerLate({ data: { 3423: 'Kadıköy' } }));

  await user.press(screen.getByTestId(':district/0'));
  expect(screen.queryByText('Kadıköy')).toBeNull();
  expect(screen.getByText('Balçova')).toBeTruthy();
});

test('a list that has not come is asked for again by a press on its field', async () => {
  const lists = [
    ['/address/getCities', 'city', 'İstanbul'],
    [places, 'district', 'Kadıköy'],
    [agencies, 'agency', 'Can Sigorta'],
  ] as const;
  const answers = { ...backEnd };
  for (const [path] of lists) delete backEnd[path];
  await open(rules());
  await user.press(option(2));
  // The order matters: districts are asked for once a city is chosen, and agencies once a district
  // is. So one field at a time offers 'Tekrar Dene', and `getByText` finds a single match.
  for (const [path, field, choice] of lists) {
    backEnd[path] = answers[path];
    await user.press(screen.getByText('Tekrar Dene'));
    await choose(field, choice);
  }
  const can = { agencyName: 'Can Sigorta', agencyNumber: '110202' };
  expect(onComplete).toHaveBeenLastCalledWith(true, can, 'Acente Seç');
});

test.each([
  ['no agency', []],
  ["only the insurer's own", [{ agencyCode: '10040', agencyName: 'Poliksa' }]],
])('a district that has %s leaves nothing to choose, and says so', async (_, answer) => {
  const warn = jest.fn();
  const end = subscribe('is:alert', warn);
  backEnd[agencies] = answer;
  await open(rules());
  await user.press(option(2));
  await choose('city', 'İstanbul');
  await choose('district', 'Kadıköy');
  end();
  expect(warn.mock.calls.filter(([{ type }]) => type === 'warning')).toHaveLength(1);
  expect(screen.getByTestId(':agency/0')).toBeDisabled();
});
