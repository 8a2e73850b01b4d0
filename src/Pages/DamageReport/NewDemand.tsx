/*
 * Offers the services that belong to the kind of damage in the store, and leads from the chosen
 * one to the next page. The choice goes two ways: its title into the store of the current area,
 * where DamagePhotos reads it, and the whole demand with the policy number into the route.
 * Services that come to the vehicle pass through DemandMap first, the others go straight to
 * AddFile.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollPageContainer } from '../../Components/PageContainer';
import { Text } from '../../Components/Text';
import { plateOfPolicy } from '../../GlobalFunctions';
import type { IDemandType } from '../../navigation/routes/damageOperations';
import type { DamageReportRoutes } from '../../navigation/routes/damageReport';
import {
  comesToVehicle,
  damageColors,
  housingDemandTypes,
  vehicleDemandTypes,
} from '../../products/demands';
import { type IPolicy, useGeneralDamageStore, useVehicleAndHousingStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { CommonStyles } from '../../theme';
import { DemandGrid, NewDemandCard } from './NewDemandCard';

interface DamageKind {
  color: string;
  demands: readonly IDemandType[];
  /**
   * Gives the label and the value that PolicyCard puts side by side, such as 'Plaka' and '35
   * DNZ72'.
   */
  assetOf: (policy: IPolicy) => [label: string, value: string];
}

/**
 * Looked up by the damage type in the store. A type that is not listed gives undefined, and the
 * page then shows neither a policy card nor any service.
 */
const kinds: Record<string, DamageKind> = {
  vehicle: {
    color: damageColors.vehicle,
    demands: vehicleDemandTypes,
    assetOf: ({ assets }) => ['Plaka', plateOfPolicy(assets)],
  },
  housing: {
    color: damageColors.housing,
    demands: housingDemandTypes,
    assetOf: ({ information }) => ['Adres', information],
  },
};

/** The services that a policy includes, to choose one from. */
export function NewDemand({
  route: { params },
  navigation,
}: StackScreenProps<DamageReportRoutes, 'NewDemand'>) {
  const area = useArea();
  // The store is read at every render, but useState keeps the first value, so the list does not
  // change under the customer when the damage type does.
  const [kind] = useState(kinds[useGeneralDamageStore().damageType]);
  const policy = params?.selected;

  const handlePress = (demand: IDemandType) => {
    // Written before either way of leaving, so the title is stored even when there is no policy.
    useVehicleAndHousingStore.in(area).setDemandType(demand.title);
    // Without a policy there is no number to send, so AddFile opens without a request.
    if (!policy) return navigation.navigate('AddFile');
    // With policy '12', 'İKAME ARAÇ' opens DemandMap and 'ÖZEL ONARIM TEKNİKLERİ' opens AddFile,
    // both with the same two parameters.
    navigation.navigate(comesToVehicle(demand) ? 'DemandMap' : 'AddFile', {
      demand,
      policyNo: policy.policyNumber,
    });
  };

  return (
    <ScrollPageContainer style={styles.page}>
      {kind && policy && <PolicyCard name={policy.policyType.value} asset={kind.assetOf(policy)} />}
      <DemandGrid>
        {kind?.demands.map((demand) => (
          <NewDemandCard
            key={demand.title}
            item={demand}
            borderColor={kind.color}
            onPress={() => handlePress(demand)}
          />
        ))}
      </DemandGrid>
    </ScrollPageContainer>
  );
}

interface PolicyCardProps {
  name: string;
  /** What is insured. */
  asset: [label: string, value: string];
}

const PolicyCard = ({ name, asset: [label, value] }: PolicyCardProps) => (
  <View style={styles.policy}>
    <Text typography="h2" color="darkGreyBlue">
      {name}
    </Text>
    <Text typography="text14" color="blueGrey">
      <Text typography="h3" color="blueGrey">
        {label}:{' '}
      </Text>
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  page: { gap: 24 },
  policy: { ...CommonStyles.card, padding: 16, gap: 8 },
});
