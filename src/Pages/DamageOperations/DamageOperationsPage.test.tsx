/*
 * Presses policy cards and reads back where they lead. The stacks behind the page are replaced by
 * a screen that prints its route as JSON, which the tests parse.
 */
import { screen, userEvent } from '@testing-library/react-native';
import type { IDamageOperationsParams } from '../../navigation/routes/damageOperations';
import { vehicleDemandTypes } from '../../products/demands';
import { type IPolicy, noPolicy, usePolicies } from '../../stores';
import { openScreens } from '../../testing/openScreens';
import { Destination } from '../../testing/TestStack';
import { DamageOperationsPage } from './DamageOperationsPage';

/**
 * The code ends up in the number and the title too, so a card can be found by its type.
 */
const policy = (extCode: string, terms: Partial<IPolicy> = {}): IPolicy => ({
  ...noPolicy(),
  policyNumber: `P${extCode}`,
  policyType: { extCode, value: `Tip ${extCode}`, mainDescriptionExtCode: null },
  ...terms,
});

const open = (params: IDamageOperationsParams) =>
  openScreens(
    { DamageOperationsPage, VehicleDamageStack: Destination, PhoneDamageStack: Destination },
    { params },
  );

const destination = () => JSON.parse(screen.getByText(/^\["/).props.children);

/**
 * Picked by position, the first and the fourth, so the order of vehicleDemandTypes matters here.
 */
const [towing, , , repair] = vehicleDemandTypes;

// The unknown type 999 is treated as a car. Type 736 goes to AddFile even for towing, since only
// cars get the map.
test.each([
  ['701', towing, 'DemandMap'],
  ['701', repair, 'AddFile'],
  ['999', towing, 'DemandMap'],
  ['736', towing, 'AddFile'],
  ['701', undefined, 'NewDemand'],
  ['722', undefined, 'NewDemand'],
])('a policy of type %s leads with the service %j to %s', async (type, demand, expected) => {
  const policies = [policy(type)];
  await open(demand ? { fromSpecial: true, demand, policies } : { policies });
  await userEvent.press(screen.getByText(`Tip ${type}`));
  expect(destination()).toEqual([
    'VehicleDamageStack',
    {
      screen: expected,
      params: demand ? { demand, policyNo: `P${type}` } : { selected: policies[0] },
    },
  ]);
});

test('a damage can be on any car, home or phone that is insured now', async () => {
  usePolicies.getState().setActivePolicies({
    MOBILE_PHONE: [policy('463')],
    RESIDENCE: [policy('800'), policy('732')],
    VEHICLE: [policy('410')],
    HEALTH: [policy('600')],
  });
  await open({ fromDamageCard: true, policies: [policy('701')] });
  // Type 800 is missing, being a home without services, and so are the health policy and the 701
  // from the route, which is ignored for damages.
  expect(screen.getAllByText(/^Tip/).map(({ props }) => props.children)).toEqual([
    'Tip 410',
    'Tip 732',
    'Tip 463',
  ]);
  await userEvent.press(screen.getByText('Tip 463'));
  // The phone's stack is opened without parameters, which JSON prints as null.
  expect(destination()).toEqual(['PhoneDamageStack', null]);
});
