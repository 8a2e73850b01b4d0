/*
 * Fills the policy store, opens the page and reads off which cards carry a tick or a renewal
 * badge. Ticks and badges follow different rules, and the tests hold them apart: a tick goes by
 * the type of a policy, a badge by the group it is filed under. The last test covers policies that
 * couldn't be loaded at first.
 */
import { screen, userEvent, within } from '@testing-library/react-native';
import { navigationRef } from '../../navigation';
import { useConstant } from '../../products/useConstant';
import { type IPolicy, noPolicy, type PolicyGroup, usePolicies } from '../../stores';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { InsurancePoliciesMainPage } from './InsurancePoliciesMainPage';

const open = () =>
  openScreens({ InsurancePoliciesMainPage }, { leadsTo: ['InsurancePoliciesDetailsStack'] });

const policy = (extCode: string, inRenewalPeriod = false): IPolicy => ({
  ...noPolicy(),
  policyType: { extCode, value: '' },
  inRenewalPeriod,
});

/**
 * The `$` ends the pattern right after the code, so a code that begins another one can't match the
 * wrong card.
 */
const cards = () =>
  useConstant.getState().categories.map(({ name, extCode }) => ({
    name,
    card: within(screen.getByTestId(new RegExp(`categories/${extCode}$`))),
  }));

/**
 * A card's name is returned once for each element found in it. A card with two ticks would be
 * listed twice, so comparing with one name also proves there is just one tick.
 */
const cardsWith = (find: (card: ReturnType<typeof within>) => unknown[]) =>
  cards().flatMap(({ name, card }) => find(card).map(() => name));

beforeEach(() => usePolicies.getState().clearPolicyStore());

// Type 255 is filed under OTHER, yet ticks the card 'Lumvo'. The unknown type 999 ticks nothing,
// though its group has a card.
test.each<[PolicyGroup, string, string[]]>([
  ['VEHICLE', '415', ['Araç']],
  ['VEHICLE', '760', ['Araç']],
  ['RESIDENCE', '722', ['Konut']],
  ['OTHER', '255', ['Lumvo']],
  ['VEHICLE', '999', []],
])('in %s, a policy of type %s ticks a product on %p', async (group, type, expected) => {
  // The same policy twice must still give a single tick.
  usePolicies.getState().setActivePolicies({ [group]: [policy(type), policy(type)] });
  // A future policy isn't held yet, so the travel card must stay without a tick.
  usePolicies.getState().setFuturePolicies({ TRAVEL: [policy('710', true)] });
  await open();
  expect(cardsWith((card) => card.queryAllByLabelText('Poliçeniz var:'))).toEqual(expected);
});

test('a group is marked when one of its own policies is due, even one that is renewed elsewhere', async () => {
  // Type 255 ticks 'Lumvo' in the table above, but its renewal marks 'Diğer', the card of its own
  // group.
  usePolicies
    .getState()
    .setActivePolicies({ VEHICLE: [policy('416', true)], OTHER: [policy('255', true)] });
  await open();
  expect(cardsWith((card) => card.queryAllByText('Yenilemeniz var'))).toEqual(['Araç', 'Diğer']);
});

test('a card opens the policies of its group', async () => {
  await open();
  // 'Dask' is a product row, not the card's title: a press anywhere on the card opens the group.
  await userEvent.press(screen.getByText('Dask'));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    params: { screen: 'InsurancePolicyViewPage', params: { title: 'Konut Poliçelerim' } },
  });
});

test('who has no tick because his policies could not be loaded hears of it, and tries again', async () => {
  usePolicies.getState().setIsIncomplete(true);
  fakeNetwork({});
  await open();
  const again = await screen.findByText('Tekrar Dene');

  // The network is replaced only after the first attempt has failed, so the tick can come from
  // nothing but the retry.
  fakeNetwork({ '/policy/getActivePolicies': { activePoliciesMap: { PET: [policy('255')] } } });
  await userEvent.press(again);
  expect(await screen.findByLabelText('Poliçeniz var:')).toBeOnTheScreen();
  expect(screen.queryByText('Tekrar Dene')).toBeNull();
});
