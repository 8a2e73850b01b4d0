/*
 * Runs the creditor page through the real stores and navigation against a faked back end, mostly
 * by pressing what a customer would press. `open` prepares the answers and the screens, `choose`
 * picks from a list, and `home` and `pageInFront` read the outcome. The cases cover what is
 * stored, what is forgotten on a change of mind or on going back, the refused bank, a failed
 * reading, and two areas open at once.
 */
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { goBack, navigationRef } from '../../navigation';
import { openArea } from '../../navigation/areas';
import { useDaskStore, useHousingAndDaskStore, useHousingStore } from '../../stores';
import { areaInFront } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { TestHome } from '../../testing/TestHome';
import { TestStack } from '../../testing/TestStack';
import { BankOrFinance } from './BankOrFinance';
import { HousingDetails } from './HousingDetails';

const BRANCHES = '/address/getBanksBranch';

const user = userEvent.setup();
const press = (text: string | RegExp) => user.press(screen.getByText(text));
const pageInFront = () => navigationRef.getCurrentRoute()?.name;
/**
 * A function and not a constant, so that each check reads the store as it is at that moment.
 */
const home = () => useHousingStore.in(areaInFront()).residanceCalculatePremium;

/**
 * The first press opens the list, the second takes the option at that position in it.
 */
const choose = async (list: string, position: number) => {
  await user.press(screen.getByTestId(`:${list}/0`));
  await user.press(screen.getByTestId(`:${list}/0:scroll/${position}`));
};
/**
 * Positions as the list shows them, which is not the order of the keys: 0 is bank 613, 1 is bank
 * 616 and 2 is bank 611.
 */
const FIRST_BANK = 0;
const SECOND_BANK = 1;
const PARTNER_BANK = 2;

async function open(first: 'HousingDetails' | 'BankOrFinance', answers?: Record<string, unknown>) {
  // Answers given by a test replace the defaults of the same path. The object itself is returned,
  // so that a test can change or delete an answer after the page has opened.
  const backEnd: Record<string, unknown> = {
    '/address/getBanks': {
      data: { 611: 'TÜRKİYE TULVAR BANKASI A.Ş.', 613: 'Çınar Bank', 616: 'Çınar Bank' },
    },
    '/address/getFinance': { data: { 9: 'Ev Finans' } },
    [BRANCHES]: { data: { 42: 'Moda Şubesi' } },
    ...answers,
  };
  fakeNetwork(backEnd);
  // `BuildingInfo` lies beneath the first screen, so that going back has somewhere to lead.
  await openScreens(
    { HousingDetails, BankOrFinance },
    {
      routes: [{ name: 'BuildingInfo' }, { name: first }],
      leadsTo: ['BuildingInfo', 'CalculateBonus', 'RenewalPolicyInfo'],
    },
  );
  return backEnd;
}

// The stores outlive a single test, so the home is cleared and the insurance type set again. A
// test about DASK overrides the type before it opens the page.
beforeEach(() => {
  useHousingStore.in(areaInFront()).clearHousing();
  useHousingAndDaskStore.in(areaInFront()).setInsuranceType('Housing');
});

test('a creditor is forgotten when the home turns out not to be pledged', async () => {
  await open('HousingDetails');
  // The answers for an owner with a mortgage; "Devam" leads to the creditor page, where the last
  // press chooses the bank card.
  for (const answer of [/Kendi Evimde/, 'Hayır', 'Var', 'Devam', /Banka/]) await press(answer);
  await choose('banks', SECOND_BANK);
  // Of the bank that was chosen, not of the first one with its name.
  expect(fetch).toHaveBeenLastCalledWith(
    expect.stringContaining('bankCode=616'),
    expect.anything(),
  );
  await choose('branches', 0);
  await press('Devam');
  expect(pageInFront()).toBe('BankOrFinance');
  await user.type(screen.getByTestId(/loanAgreeNum/), '12');
  await press('Devam');
  expect(pageInFront()).toBe('CalculateBonus');
  const creditor = { bankInfo: '616', bankBranchInfo: '42', financeInfo: '' };
  expect(home()).toMatchObject({ ...creditor, mortgageFlag: true, loanAgreementNumber: '12' });

  // Two steps back, over the creditor page to the housing details, where the mortgage is now
  // denied.
  await act(async () => navigationRef.goBack());
  await act(async () => navigationRef.goBack());
  await press('Yok');
  await press('Devam');
  expect(pageInFront()).toBe('CalculateBonus');
  // The bank, branch and loan number stored before must be gone, although the creditor page is
  // skipped this time.
  const nobody = { bankInfo: '', bankBranchInfo: '', loanAgreementNumber: '' };
  expect(home()).toMatchObject({ ...nobody, mortgageFlag: false });
});

test('a tenant is not asked about a mortgage', async () => {
  await open('HousingDetails');
  // The mortgage is affirmed before the tenancy is chosen, so the flag must end as false despite
  // this answer.
  await press('Var');
  await press(/Kiracıyım/);
  expect(screen.queryByText(/ipotek/)).toBeNull();
  await press('Evet (90 günden fazla kullanılmayan)');
  await press('Devam');
  expect(pageInFront()).toBe('CalculateBonus');
  const answers = { policyInsured: 'RENTER', houseUsaged: true, mortgageFlag: false };
  expect(home()).toMatchObject(answers);
});

test('a home that is pledged to the partner bank is refused', async () => {
  await open('BankOrFinance');
  await press(/Banka/);
  await choose('banks', PARTNER_BANK);
  await choose('branches', 0);
  await user.type(screen.getByTestId(/loanAgreeNum/), '12');
  await press('Devam');
  expect(screen.getByText(/Tulvar Bankası Rehin Alacaklı/)).toBeOnTheScreen();
  await press('Tamam');
  // The refusal comes before anything is stored: the page stays in front and the bank is still
  // empty.
  expect([pageInFront(), home().bankInfo]).toEqual(['BankOrFinance', '']);

  // Another kind of creditor begins anew.
  await press(/Finans Kuruluşu/);
  await choose('finances', 0);
  await press('Devam');
  expect(pageInFront()).toBe('CalculateBonus');
  // The loan number "12" was typed for the bank and must not follow the customer to the finance
  // company.
  expect(home()).toMatchObject({ bankInfo: '', financeInfo: '9', loanAgreementNumber: '' });
});

test('the branches of one bank are not offered for another', async () => {
  const backEnd = await open('BankOrFinance');
  await press(/Banka/);
  await choose('banks', FIRST_BANK);
  await choose('branches', 0);
  // From here on the back end has no branches to give, so a branch that still showed up could only
  // be left over from the first bank.
  delete backEnd[BRANCHES];
  await choose('banks', SECOND_BANK);
  expect(screen.queryByText('Moda Şubesi')).toBeNull();
  // Opening the list checks its options as well, not just the chosen value in the closed field.
  await user.press(screen.getByTestId(':branches/0'));
  expect(screen.queryByText('Moda Şubesi')).toBeNull();
});

test('who could not see the creditors can ask for them again', async () => {
  // One of the two lists fails, which is enough to put the retry button in place of both cards.
  const backEnd = await open('BankOrFinance', { '/address/getFinance': Response.error() });
  await waitFor(() => screen.getByText('Tekrar Dene'));
  backEnd['/address/getFinance'] = { data: { 9: 'Ev Finans' } };
  await press('Tekrar Dene');
  await press(/Finans Kuruluşu/);
  await choose('finances', 0);
});

test('an earthquake insurance needs no loan number, and forgets the creditor of who goes back', async () => {
  useHousingAndDaskStore.in(areaInFront()).setInsuranceType('DASK');
  await open('BankOrFinance', { '/policy/getAgentRules': { showAgentScreen: false } });
  await press(/Banka/);
  await choose('banks', FIRST_BANK);
  await choose('branches', 0);
  await press('Devam');
  // The way to the DASK offer is asynchronous, so the page does not change at once after the
  // press.
  await waitFor(() => expect(pageInFront()).toBe('RenewalPolicyInfo'));
  const { bankInfo, agencyCode } = useDaskStore.in(areaInFront());
  expect([bankInfo, agencyCode]).toEqual(['613', '10040']);

  // The first step returns to the creditor page, the second removes it, and that is when the bank
  // is cleared.
  await act(async () => navigationRef.goBack());
  await act(async () => navigationRef.goBack());
  expect([pageInFront(), useDaskStore.in(areaInFront()).bankInfo]).toEqual(['BuildingInfo', '']);
});

test('an earthquake insurance keeps its bank while another home with one is insured over it', async () => {
  // Empty lists are enough, since no creditor is chosen by hand here.
  fakeNetwork({ '/address/getBanks': { data: {} }, '/address/getFinance': { data: {} } });
  await render(
    <TestHome>
      <TestStack.Screen name="HomeInsuranceDetailsNavigator" component={BankOrFinance} />
    </TestHome>,
  );
  const begin = () => act(async () => openArea('HomeInsuranceDetailsNavigator', undefined));
  await begin();
  // Written straight into the store of the first area, as if the bank had been chosen there.
  await act(async () => useDaskStore.setIn(areaInFront(), { bankInfo: '613' }));
  await begin();
  expect(useDaskStore.in(areaInFront()).bankInfo).toBe('');
  // Leaving the second area unmounts its page, whose clean-up may touch its own area but not the
  // "613" of the first.
  await act(async () => goBack());
  expect(screen.getByText(/ipotek durumu/)).toBeVisible();
  expect(useDaskStore.in(areaInFront()).bankInfo).toBe('613');
});
