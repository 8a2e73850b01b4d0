/*
 * Lists policies as cards and sends the customer on according to the one he presses. The policies
 * come from the route, or from the store of active ones when he reports a damage. Each is sorted
 * into vehicle, housing or phone, and that type decides the card's colour, the details on it and
 * the screen that follows. Phones have a stack of their own; the others go to the vehicle stack,
 * homes included.
 */
import type { StackNavigationProp, StackScreenProps } from '@react-navigation/stack';
import { FlatList, StyleSheet, View } from 'react-native';
import { EmptyList } from '../../Components/EmptyList';
import { PageContainer } from '../../Components/PageContainer';
import { Picture } from '../../Components/Picture';
import { Prompt } from '../../Components/Prompt';
import { plateOfPolicy } from '../../GlobalFunctions';
import type {
  DamageOperationsRoutes,
  IDamageOperationsParams,
} from '../../navigation/routes/damageOperations';
import { products } from '../../products';
import { comesToVehicle, damageColors } from '../../products/demands';
import {
  type IPolicy,
  type IPolicyGroupMap,
  useContact,
  useGeneralDamageStore,
  usePolicies,
} from '../../stores';
import { type Area, useArea } from '../../stores/areas';
import { DamagePolicyCard, type IDamagePolicyCardItem } from './DamagePolicyCard';

/** The customer chooses the policy that he wants a service from, or that a damage falls under. */
export function DamageOperationsPage({
  navigation,
  route: { params },
}: StackScreenProps<DamageOperationsRoutes, 'DamageOperationsPage'>) {
  const area = useArea();
  const { name, lastName } = useContact();
  const { activePolicies } = usePolicies();
  // A policy list in the route is ignored when the customer comes from the damage card. Without
  // one the page shows its empty notice.
  const policies = params.fromDamageCard
    ? policiesWithDamages(activePolicies)
    : (params.policies ?? []);
  return (
    <PageContainer noHorizontalPadding edges={['bottom']}>
      <FlatList
        data={policies.map((policy) => toCardItem(area, policy, params, navigation))}
        keyExtractor={({ policyNo }) => policyNo}
        renderItem={({ item }) => (
          <DamagePolicyCard item={item} firstName={name} lastName={lastName} />
        )}
        ListHeaderComponent={
          <Prompt>
            Size sunacağımız hizmetleri özelleştirebilmemiz için lütfen bir poliçe seçiniz.
          </Prompt>
        }
        ListHeaderComponentStyle={styles.heading}
        ListEmptyComponent={
          <EmptyList
            picture={<Picture group="insurancePolicy" name="noItemsFound" />}
            text="Güncel poliçeniz bulunmamaktadır."
          />
        }
        ItemSeparatorComponent={Gap}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      />
    </PageContainer>
  );
}

const Gap = () => <View style={styles.gap} />;

type DamageType = 'vehicle' | 'housing' | 'phone';

/** Whatever is neither a home nor a phone counts as a car. */
function damageTypeOf({ policyType }: IPolicy): DamageType {
  // The code is text and the product tables hold numbers, so "701" becomes 701. A code that is no
  // number becomes NaN, matches neither, and so counts as a vehicle.
  const type = Number(policyType.extCode);
  if (products.housing.policyTypes.withServices?.includes(type)) return 'housing';
  return type === products.phone.extCode ? 'phone' : 'vehicle';
}

/**
 * Homes need the filter: one without services would otherwise be taken for a vehicle by
 * damageTypeOf. Phones may be missing from the map, hence the empty default. Other groups, such as
 * health, are left out.
 */
const policiesWithDamages = ({ VEHICLE, RESIDENCE, MOBILE_PHONE = [] }: IPolicyGroupMap) => [
  ...VEHICLE,
  ...RESIDENCE.filter((policy) => damageTypeOf(policy) === 'housing'),
  ...MOBILE_PHONE,
];

const colors = { ...damageColors, phone: '#75339b' };

function toCardItem(
  area: Area,
  policy: IPolicy,
  params: IDamageOperationsParams,
  navigation: StackNavigationProp<DamageOperationsRoutes>,
): IDamagePolicyCardItem {
  const { policyType, policyNumber, startDate, endDate } = policy;
  const type = damageTypeOf(policy);
  return {
    title: policyType.value,
    startDate,
    endDate,
    policyNo: policyNumber,
    color: colors[type],
    assets: assetsOf(type, policy),
    // Decided on the press, with the type already found for the card, so colour and destination
    // cannot disagree.
    navigate: () => openWith(area, policy, type, params, navigation),
  };
}

function assetsOf(type: DamageType, policy: IPolicy) {
  switch (type) {
    case 'vehicle':
      return [{ label: 'Plaka:', value: plateOfPolicy(policy.assets) }];
    case 'housing':
      return [{ label: 'Adres:', value: policy.information }];
    case 'phone':
      return [
        { label: 'IMEI:', value: 'PALCEHOLDER IMEI' },
        { label: 'Telefon Modeli:', value: 'PALCEHOLDER MODEL' },
      ];
  }
}

/**
 * Runs on a press, where no hook may be called, so the area is handed down from the page that read
 * it.
 */
function openWith(
  area: Area,
  policy: IPolicy,
  type: DamageType,
  { fromSpecial, demand }: IDamageOperationsParams,
  { navigate }: StackNavigationProp<DamageOperationsRoutes>,
) {
  const { setDamageType } = useGeneralDamageStore.in(area);
  // Comes first because phones take this way even when a service was chosen beforehand.
  if (type === 'phone') {
    setDamageType('phone');
    navigate('PhoneDamageStack');
  } else if (!fromSpecial) {
    // Stored before navigating, so the type is in place when the next screen first renders. Here
    // the whole policy goes along, as no service has been chosen yet.
    setDamageType(type);
    navigate('VehicleDamageStack', { screen: 'NewDemand', params: { selected: policy } });
  } else {
    // The service is known already, so only the policy's number goes with it. Towing for a car
    // opens the map, while repair for the same car, or towing for a home, opens AddFile.
    navigate('VehicleDamageStack', {
      screen: type === 'vehicle' && comesToVehicle(demand) ? 'DemandMap' : 'AddFile',
      params: { demand, policyNo: policy.policyNumber },
    });
  }
}

const styles = StyleSheet.create({
  heading: { marginBottom: 20 },
  cards: { flexGrow: 1, padding: 24 },
  gap: { height: 16 },
});
