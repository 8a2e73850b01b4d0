/*
 * Offers one service of a policy, with a dialog that explains it. The card and the row at its foot
 * both open the request for the service, while the link in the middle only opens the dialog. The
 * request finds its demand type by the service's title, so the titles in the two lists must agree
 * letter for letter.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Picture } from '../../../Components/Picture';
import { PressableOpacity } from '../../../Components/PressableOpacity';
import { Text } from '../../../Components/Text';
import { fireBaseController } from '../../../controllers/fireBaseController';
import { go } from '../../../navigation';
import {
  getDemandPolicies,
  housingDemandTypes,
  vehicleDemandTypes,
} from '../../../products/demands';
import type { IPolicy } from '../../../stores';
import { legible } from '../../../theme';
import { Card, CardLink, CardPanel, Chips } from './Card';
import type { IServiceOffer } from './offers';
import { ServiceDetails } from './ServiceDetails';

/** Leads to the request of a service that a policy includes. */
export function ServiceCard({ policy, category, service }: IServiceOffer) {
  const [isExplained, setIsExplained] = useState(false);
  const color = legible(category.color);
  // Used twice because the card itself is hidden from screen readers: the row at the foot is the
  // control that they find for the same action.
  const openRequest = () => requestService(service.title, policy);
  return (
    <>
      <Card onPress={openRequest}>
        <Text typography="h3Extra" style={{ color }}>
          {`${category.name} Poliçesi`.toLocaleUpperCase('tr')}
        </Text>
        <CardPanel
          picture={<Picture group="catalogue" name={service.image} style={styles.picture} />}
        >
          <Text typography="h5" color="darkGreyBlue">
            {service.body}
          </Text>
          <CardLink label="Detayları Gör" color={color} onPress={() => setIsExplained(true)} />
        </CardPanel>
        <Chips texts={service.subCovers} color={color} />
        <PressableOpacity onPress={openRequest} style={styles.bottom}>
          <Picture group="specialForMe" name="service" style={styles.agent} />
          <Text typography="h5Extra" color="darkGreyBlue" style={styles.title}>
            {service.title}
          </Text>
        </PressableOpacity>
      </Card>
      <ServiceDetails
        service={service}
        isOpen={isExplained}
        onClose={() => setIsExplained(false)}
      />
    </>
  );
}

/**
 * Groups with services that can be requested. The loose key type allows a lookup with any group,
 * and one that isn't listed gives undefined.
 */
const demandTypes: Record<string, typeof vehicleDemandTypes> = {
  VEHICLE: vehicleDemandTypes,
  RESIDENCE: housingDemandTypes,
};

function requestService(title: string, { policyGroup, policyNumber }: IPolicy) {
  // Logged before the lookup, so a press counts even when no demand is found.
  fireBaseController().logEvents('view_special_offers_click', { detail: title });
  // A group without demand types and a title without a match both end up undefined, and the press
  // then opens nothing. With "ÇEKİCİ TALEBİ" on a vehicle policy the demand with key 32 is found.
  const demand = demandTypes[policyGroup]?.find((type) => type.title === title);
  if (!demand) return;
  go('DamageOperationsStack', {
    screen: 'DamageOperationsPage',
    params: {
      demand,
      policyNo: policyNumber,
      policies: getDemandPolicies(policyGroup),
      fromSpecial: true,
    },
  });
}

const styles = StyleSheet.create({
  picture: { width: '42%', height: 88 },
  bottom: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  agent: { width: 32, height: 32 },
  title: { flex: 1 },
});
