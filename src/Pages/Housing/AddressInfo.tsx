/*
 * Takes the address of a home from a form and leads on by one of two ways. For DASK a notice about
 * villages comes first, and its button opens the next page. For other home insurance the renewal
 * number is cleared and `checkExistingProposal` gets the step to the next page as a callback. In
 * both cases the address is first written to the housing store as one line.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { AddressFieldSchema, AddressFields, noAddress } from '../../Components/AddressFields';
import { useForm } from '../../Components/useForm';
import { WarningModal } from '../../Components/WarningModal';
import { fireBaseController } from '../../controllers/fireBaseController';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { useHousingAndDaskStore, useHousingStore, useInsurance } from '../../stores';
import { useArea } from '../../stores/areas';
import { checkExistingProposal } from './existingProposal';
import type { HomeNavigation } from './homeNavigation';

/** The address of a home that the insurer does not know yet. */
export function AddressInfo() {
  const area = useArea();
  const navigation = useNavigation<HomeNavigation>();
  const form = useForm(AddressFieldSchema, noAddress);
  const { insuranceType, setUavtAddressDetail } = useHousingAndDaskStore();
  const isDask = insuranceType === 'DASK';
  const [isVillageNoticeShown, setIsVillageNoticeShown] = useState(false);

  // An address that was found by its code fills in the form once.
  useFocusEffect(useCallback(() => () => setUavtAddressDetail(null), [setUavtAddressDetail]));

  const goOn = () => {
    const { name } = useInsurance.in(area).product;
    // The Turkish locale matters for the letter I: "I" becomes "ı" and "İ" becomes "i", which the
    // default rules would not do.
    fireBaseController().logEvents('add_new_address_click', {
      product_name: name.toLocaleLowerCase('tr'),
    });
    const housing = useHousingStore.in(area);
    const { village, street, buildingNo, doorNo, district, city } = form.values;
    // For example "Moda Ada Sokak No:5 Daire:3 - Kadıköy/İstanbul".
    housing.setAddress(
      `${village} ${street} No:${buildingNo} Daire:${doorNo} - ${district}/${city}`,
    );
    if (isDask) {
      setIsVillageNoticeShown(true);
      return;
    }
    // The price of another home is that of another proposal.
    housing.setProposalNumberForRenewal('');
    // The code is read from the housing store and not from the form values. The page changes only
    // if the callback is called.
    const { uavtCode } = housing.residanceCalculatePremium;
    return checkExistingProposal(area, uavtCode, () => navigation.navigate('HousingDetails'));
  };

  return (
    <PurchaseStep
      step="Adres Bilgileri"
      control="continue"
      canContinue={form.isValid}
      onContinue={goOn}
    >
      <AddressFields form={form} />
      <WarningModal
        visible={isVillageNoticeShown}
        setIsVisible={setIsVillageNoticeShown}
        header="Uyarı"
        text="Belediyelere bağlı olmayan Köy yerleşim alanları DASK’a tabi değildir."
        buttonText="Tamam"
        onPress={() => {
          // Closed before leaving, because this page can stay mounted beneath the next one and
          // would still show the notice on the way back.
          setIsVillageNoticeShown(false);
          navigation.navigate('BuildingInfo');
        }}
      />
    </PurchaseStep>
  );
}
