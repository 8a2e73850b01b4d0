/*
 * Lets the customer set a town or a distance in a window and start the search from there. It keeps
 * no state of its own: each change hands a whole new search to setSearchHospital, and the owner
 * passes it back in as searchHospital. The filter button calls findHospitals without arguments, so
 * the owner has to search with the values it holds.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../Components/Icon';
import { usePhoneWidth } from '../../../Components/Overlays/DialogCard';
import { DialogWindow } from '../../../Components/Overlays/DialogWindow';
import { Text } from '../../../Components/Text';
import { useProductIdentifier } from '../../../Components/useIdentifier';
import { Slider } from '../../../platform/slider';
import { useColors } from '../../../theme';
import { type InstitutionTown, InstitutionTownFields } from './InstitutionTownFields';

/**
 * Town and radius travel as one value, and a change to either copies the other along. An empty
 * city or district means that none is chosen.
 */
export interface HospitalSearch extends InstitutionTown {
  /** In kilometres. */
  radius: number;
}

/**
 * Whoever renders the window owns both its visibility and the search.
 */
interface AddressSelectionModalProps {
  visible: boolean;
  closeModal: () => void;
  searchHospital: HospitalSearch;
  setSearchHospital: (search: HospitalSearch) => void;
  findHospitals: () => void;
}

/** Whether there is something to look for. */
const canFilter = ({ city, district, radius }: HospitalSearch) =>
  (city !== '' && district !== '') || radius !== 75;

/** Over the map: where the customer looks for institutions, in a town or around himself. */
export function AddressSelectionModal({
  visible,
  closeModal,
  searchHospital,
  setSearchHospital,
  findHospitals,
}: AddressSelectionModalProps) {
  const identify = useProductIdentifier();
  const { primary } = useColors();
  // The slider takes its width in points and so is measured from the phone: 400 wide gives 400 *
  // 0.85 - 40 = 300.
  const phoneWidth = usePhoneWidth();
  const { radius } = searchHospital;
  // The button is open for a full town or for a radius other than 75. With a city but no district,
  // 75 keeps it shut and 74 opens it.
  return (
    <DialogWindow
      isOpen={visible}
      identifier={identify('addressSelectionModal')}
      title="İl ve İlçe Seç"
      buttons={[{ label: 'Filtrele', action: findHospitals }]}
      canContinue={canFilter(searchHospital)}
      onClose={closeModal}
      identifiers={{
        close: identify('closeAddressSelectionModal'),
        buttons: [identify('addressSelectionModalFilterHospitals')],
      }}
    >
      <InstitutionTownFields
        isInWindow
        town={searchHospital}
        onChange={(town) => setSearchHospital({ ...searchHospital, ...town })}
        controls={{ city: 'addressSelectionModalCity', district: 'addressSelectionModalDistrict' }}
      />
      <View style={styles.distance}>
        <Text typography="h4" color="darkGreyBlue" style={styles.label}>
          Yakınımda Ara
        </Text>
        <Icon name="Location" size={20} color={primary} strokeWidth={10} />
        <Text typography="h4" color="primary">
          {radius} Km
        </Text>
      </View>
      <Slider
        {...identify('addressSelectionModalKmSlider')}
        label="Yakınımda Ara"
        start={radius}
        min={1}
        max={200}
        step={1}
        onChange={(radius) => setSearchHospital({ ...searchHospital, radius })}
        color={primary}
        width={phoneWidth * 0.85 - 40}
      />
    </DialogWindow>
  );
}

/**
 * The label takes the free width, which pushes the icon and the kilometres to the end of the row.
 */
const styles = StyleSheet.create({
  distance: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 24 },
  label: { flex: 1 },
});
