/*
 * Shows the car from the route for a last check, takes the transport declaration and starts the
 * pricing. Continuing first asks for the agent rules, which decide who prices the car: the agency
 * page takes over if the customer may choose, otherwise createProposal runs at once for the
 * digital agency. The fields shown come from the route's car, while the plate and document serials
 * come from the temporary traffic store. Serial fields are left out when they are empty.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBoxWithExplanation } from '../../Components/CheckBoxWithExplanation';
import { KnownField } from '../../Components/KnownField';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';
import type { TrafficRoutes } from '../../navigation/routes/traffic';
import { askForAgencyChoice } from '../../Purchase/agentRules';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { lastSellerOf } from '../../Purchase/Vehicle/vehicleRecord';
import { DIGITAL_AGENCY } from '../../services/agency';
import { type IPolicyAssetDetails, useAgency, useBuyer, useTempTrafficStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { useHandleTrafficNavigation } from './useHandleTrafficNavigation';

/** The car once more, and what the customer declares about its use. */
export function Summary({ navigation, route }: StackScreenProps<TrafficRoutes, 'Summary'>) {
  const area = useArea();
  const { policyDetail, renewal } = route.params;
  // The list holds exactly one car by its type, so the first element needs no check.
  const [car] = policyDetail;
  const identify = useProductIdentifier();
  const { tckn } = useBuyer();
  // policyAssetDetails is the stored record of the car. It serves to find the last seller, whereas
  // the page displays the car confirmed on the page before.
  const { plateInfo, registryInfo, policyAssetDetails } = useTempTrafficStore();
  const { createProposal } = useHandleTrafficNavigation();
  // Starts as not declared, so a customer who leaves the box alone sends "false".
  const [transportationFlag, setTransportationFlag] = useState(false);

  const goOn = async () => {
    // The flag is kept as a boolean for the check box but sent as the string "true" or "false".
    // The spread makes a copy, so the car in the route params is not altered.
    const declared: IPolicyAssetDetails = { ...car, transportationFlag: `${transportationFlag}` };
    // The plate is joined without a space, "34" and "ABC123" to "34ABC123". The last seller is
    // passed for a renewal only, because a new policy has no seller to stay with.
    const agentRules = await askForAgencyChoice(
      area,
      plateInfo.plateCityCode + plateInfo.plateNumber,
      renewal ? lastSellerOf(policyAssetDetails) : undefined,
    );
    // Without rules it is not known who may price the car, so the customer stays on this page and
    // can press the button again.
    if (!agentRules) return;
    if (agentRules.showAgentScreen) {
      // The annotation keeps this a one-element tuple, as the route expects. A bare array literal
      // in a variable would be typed as a list of any length.
      const policyDetail: [IPolicyAssetDetails] = [declared];
      navigation.navigate('TransactionChannelSelectionNew', {
        policyDetail,
        agentRules,
        renewal,
      });
      // Pricing is left to the agency page, which calls createProposal with the chosen number.
      // Falling through would price the car for the digital agency as well.
      return;
    }
    // The agency is both stored and passed on: the store keeps the selection for this area, and
    // the argument tells createProposal whom to ask for.
    useAgency.in(area).setSelectedAgency(DIGITAL_AGENCY);
    // Awaited, so that goOn lasts until the pricing is done and the step can tell when its handler
    // has finished.
    await createProposal(declared, DIGITAL_AGENCY.agencyNumber, renewal);
  };

  return (
    <PurchaseStep control="continue" onContinue={goOn}>
      <Text role="heading" typography="h2" color="darkGreyBlue">
        2. El Araç - Trafik Sigortası
      </Text>
      <KnownField label="TC Kimlik Numarası" value={tckn} />
      <KnownField label="Model Yılı" value={String(car.modelYear)} />
      <View style={styles.row}>
        <View style={styles.half}>
          <KnownField label="İl Kodu" value={plateInfo.plateCityCode} />
        </View>
        <View style={styles.half}>
          <KnownField label="Plaka Kodu" value={plateInfo.plateNumber} />
        </View>
      </View>
      <KnownField label="Marka" value={car.make.value} />
      <KnownField label="Kullanım Tipi" value={car.mainVehicleType.value} />
      <KnownField label="Kullanım Şekli" value={car.vehicleType.value} />
      <KnownField label="Model" value={car.mainModel.value} />
      <KnownField label="Model Detayı" value={car.model.value} />
      {registryInfo.registrySerialCode !== '' && (
        <KnownField label="Tescil Belgesi Seri Kodu" value={registryInfo.registrySerialCode} />
      )}
      {registryInfo.registrySerialNumber !== '' && (
        <KnownField label="Tescil Belgesi Seri No" value={registryInfo.registrySerialNumber} />
      )}
      <KnownField
        label="Tescil Tarihi"
        inputType="dateTimePicker"
        value={car.ownershipDocumentDate}
      />
      <KnownField label="Şasi Numarası" value={car.vinNumber} />
      <KnownField label="Motor Numarası" value={car.motorNumber} />
      <CheckBoxWithExplanation
        {...identify('checkBoxComponent')}
        value={transportationFlag}
        handleValue={(isDeclared = !transportationFlag) => setTransportationFlag(isDeclared)}
        explanation="Karayolu Taşıma Kanunu kapsamında şehirlerarası veya uluslararası taşımacılık yapmaktayım."
      />
    </PurchaseStep>
  );
}

/**
 * Equal flex gives city code and plate number the same width, however long their values are.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  half: { flex: 1 },
});
