/*
 * Opens the list of services with and without a policy, presses one of them, and checks which page
 * follows and what it is given. The kind of damage comes from the store, the policy from the
 * route.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { navigationRef } from '../../navigation';
import {
  type IPolicy,
  noPolicy,
  useGeneralDamageStore,
  useVehicleAndHousingStore,
} from '../../stores';
import { noArea } from '../../stores/areas';
import { openScreens } from '../../testing/openScreens';
import { NewDemand } from './NewDemand';

/**
 * Without a policy the page gets no parameters at all, not an empty object.
 */
const open = (selected?: IPolicy) =>
  openScreens(
    { NewDemand },
    { params: selected && { selected }, leadsTo: ['DemandMap', 'AddFile'] },
  );

const policy: IPolicy = {
  ...noPolicy(),
  policyNumber: '12',
  assets: { licencePlateCityCode: '35', licencePlate: 'DNZ72' },
  information: 'Deniz Sokak 4',
};

// The two vehicle rows differ in the service alone, which shows that the service and not the kind
// of policy decides whether the map comes first.
test.each([
  ['vehicle', 'Plaka: 35 DNZ72', 'İKAME ARAÇ', 'DemandMap', 33],
  ['vehicle', 'Plaka: 35 DNZ72', 'ÖZEL ONARIM TEKNİKLERİ', 'AddFile', 465],
  ['housing', 'Adres: Deniz Sokak 4', 'ÇİLİNGİR SERVİSİ', 'AddFile', 331],
] as const)('of a %s policy (%s), %s leads to %s', async (damageType, asset, title, page, key) => {
  // Set before opening, because the page takes the kind of damage from its first render.
  useGeneralDamageStore.in(noArea).setDamageType(damageType);
  await open(policy);
  expect(screen.getByText(asset)).toBeOnTheScreen();
  await userEvent.press(screen.getByText(title));
  expect(useVehicleAndHousingStore.in(noArea).demandType).toBe(title);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: page,
    params: { demand: { key, title }, policyNo: '12' },
  });
});

test('without a policy nothing is asked for in the name of another', async () => {
  useGeneralDamageStore.in(noArea).setDamageType('vehicle');
  await open();
  await userEvent.press(screen.getByText('ÇEKİCİ TALEBİ'));
  // The service pressed is not passed on either, so AddFile has no request to send.
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'AddFile', params: undefined });
});
