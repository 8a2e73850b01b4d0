/*
 * Opens the BuildingInfo page and checks what it leaves in the stores and which page it leads to.
 * The setup puts ready lists of choices and a size of 120 into the earthquake application, so that
 * the tests need no request for them. The last table calls faultOfArea by itself, without opening
 * a page.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { navigationRef } from '../../navigation';
import {
  type IBuildingInformation,
  useAgency,
  useContact,
  useDaskStore,
  useInsurance,
} from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { BuildingInfo, faultOfArea } from './BuildingInfo';

const agentRules = '/policy/getAgentRules';
/**
 * Gives a list one choice that carries its question in both parts, so that a mixed-up list shows:
 * 'role' yields 'code of role' and 'Answer role'.
 */
const answers = (question: string) => [{ key: `code of ${question}`, value: `Answer ${question}` }];
const buildingInfo: IBuildingInformation = {
  InsurerRoles: answers('role'),
  BuildingConstructionUsageType: answers('usage'),
  BuildingType: answers('type'),
  BuildingYears: answers('years'),
  BuildingFloorSize: answers('floors'),
  BuildingStatus: answers('damage'),
};

const user = userEvent.setup();
/**
 * The colon and the slash enclose the whole name, so 'continue' would not match
 * ':continueButton/0'.
 */
const control = (name: string) => screen.getByTestId(new RegExp(`:${name}/`));

async function open() {
  await openScreens(
    { BuildingInfo },
    { leadsTo: ['BankOrFinance', 'ProcessChannelDaskNew', 'RenewalPolicyInfo'] },
  );
}

beforeEach(() => {
  useAgency.in(noArea).clearAgencyStore();
  useContact.setState({ tckn: '11111111110' });
  useInsurance.in(noArea).setIsFromLink(false);
  // The initial state goes in first, which wipes the answers of the previous test; the two values
  // after it win.
  useDaskStore.setIn(noArea, {
    ...useDaskStore.getInitialState(),
    buildingInfo,
    storeyArea: '120',
  });
});

test('the building and the title deed of an earlier address are forgotten', async () => {
  // Filled in before the page opens, because it is the opening that clears them. The size is
  // expected to survive.
  useDaskStore.setIn(noArea, {
    constructionType: '4',
    constructionTypeText: 'ÇELİK',
    deedFloor: '3',
  });
  fakeNetwork({});
  await open();
  expect(useDaskStore.in(noArea)).toMatchObject({
    constructionType: '',
    constructionTypeText: '',
    deedFloor: '',
    storeyArea: '120',
  });
});

test('the answers about a pledged home lead to its creditor', async () => {
  const sent = fakeNetwork({});
  await open();
  for (const [name, question] of [
    ['insuredBy', 'role'],
    ['buildingUsageType', 'usage'],
    ['buildingType', 'type'],
    ['buildingAge', 'years'],
    ['buildingNumberOfFloors', 'floors'],
    ['buildingDamageStatus', 'damage'],
  ] as const) {
    await user.press(control(name));
    await user.press(screen.getByText(`Answer ${question}`));
  }
  await user.press(control('checkBoxComponent'));
  await user.press(control('continue'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('BankOrFinance');
  // The lists were in the store already, and a pledged home goes to its creditor before anything
  // is asked about agencies.
  expect(sent).toEqual([]);
  expect(useDaskStore.in(noArea)).toMatchObject({
    insurantRole: 'code of role',
    constractionUsageType: 'code of usage',
    constructionType: 'code of type',
    constructionDates: 'code of years',
    constructionDateText: 'Answer years',
    constractionFloor: 'code of floors',
    constractionDamage: 'code of damage',
    constructionDamageText: 'Answer damage',
    policyStartDate: expect.stringMatching(/^\d\d-\d\d-\d{4}$/),
  });
});

// Where the agency step is skipped, agency 10040 is expected in both stores; where the customer
// may choose, the number is still empty. Undefined rules mean that no answer is prepared for that
// request.
test.each([
  ['may choose an agency', { showAgentScreen: true }, false, 'ProcessChannelDaskNew', ''],
  ['may not choose one', { showAgentScreen: false }, false, 'RenewalPolicyInfo', '10040'],
  ['cannot be told whether he may', undefined, false, 'RenewalPolicyInfo', '10040'],
  ['came by a link', { showAgentScreen: true }, true, 'RenewalPolicyInfo', '10040'],
])('a customer who %s goes on accordingly', async (_, rules, isFromLink, page, agencyNumber) => {
  useInsurance.in(noArea).setIsFromLink(isFromLink);
  fakeNetwork(rules ? { [agentRules]: rules } : {});
  await open();
  // The answers are set after the opening, which would have cleared them. The size is there from
  // the setup.
  await act(async () =>
    useDaskStore.setIn(noArea, {
      insurantRole: '1',
      constractionUsageType: '1',
      constructionType: '1',
      constructionDates: '1',
      constractionFloor: '1',
      constractionDamage: '1',
    }),
  );
  await user.press(control('continue'));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(page));
  expect(useAgency.in(noArea).selectedAgency.agencyNumber).toBe(agencyNumber);
  expect(useDaskStore.in(noArea).agencyCode).toBe(agencyNumber);
});

// 10 and 9999 are the ends of the accepted range. '1e3' is refused although JavaScript would read
// it as 1000.
test.each([
  ['10', undefined],
  ['9999', undefined],
  ['9', "Brüt yüz ölçümü 10'dan az olamaz."],
  ['10000', "Brüt yüz ölçümü 10000'den az olmalıdır."],
  ['12,5', 'Brüt yüz ölçümü tam sayı olmalıdır.'],
  ['1e3', 'Brüt yüz ölçümü tam sayı olmalıdır.'],
])('a home of %s m²: %s', (area, fault) => expect(faultOfArea(area)).toBe(fault));
