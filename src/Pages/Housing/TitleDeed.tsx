/*
 * Shows a button that unfolds a group of optional text fields about the title deed and folds them
 * away again. The fields are drawn from a table: an entry names the property of the earthquake
 * insurance application that it edits, and the rest of the entry goes to the input as props. The
 * typed text is kept in the store and not in this component, so folding the group, which unmounts
 * the inputs, loses nothing.
 */
import { useState } from 'react';
import { type KeyboardTypeOptions, StyleSheet } from 'react-native';
import { Icon } from '../../Components/Icon';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { type noTitleDeed, useDaskStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { useColors } from '../../theme';

/**
 * Apart from name and control, which are taken out first, an entry is spread onto
 * TextInputHoveringLabel, so a property added here reaches the input as a prop.
 */
interface DeedField {
  name: keyof typeof noTitleDeed;
  /**
   * Goes into the identifier of the input and may differ from the stored name: deedFloor is found
   * as floorNo.
   */
  control: string;
  label: string;
  keyboardType?: KeyboardTypeOptions;
  inputType?: 'dateTimePicker';
}

/**
 * The order here is the order on the screen. daskOffer.ts lists the same eight names in
 * deedFields; a field added here alone would be stored but left out of the premium request.
 */
const fields: DeedField[] = [
  { name: 'deedFloor', control: 'floorNo', label: 'Kat Bilgisi', keyboardType: 'numeric' },
  { name: 'deedPostalCode', control: 'postalCode', label: 'Posta Kodu', keyboardType: 'numeric' },
  { name: 'deedLandBlock', control: 'deedLandBlock', label: 'Ada' },
  { name: 'deedLandSheet', control: 'deedLandSheet', label: 'Pafta' },
  { name: 'deedLandLot', control: 'deedLandLot', label: 'Parsel' },
  { name: 'deedAddressPage', control: 'deedAddressPage', label: 'Sayfa' },
  {
    name: 'deedTabubolumno',
    control: 'indepDeedNumber',
    label: 'Tapu Bağımsız Bölüm Numarası',
    keyboardType: 'numeric',
  },
  {
    name: 'deedEvraktarih',
    control: 'deedDocumentDate',
    label: 'Evrak Tarih',
    inputType: 'dateTimePicker',
  },
];

/** What the title deed says of the flat, for those who have it at hand. */
export function TitleDeed() {
  const area = useArea();
  const identify = useProductIdentifier();
  const { primary } = useColors();
  const application = useDaskStore();
  const [isShown, setIsShown] = useState(false);
  return (
    <>
      <PressableOpacity
        {...identify('showMoreLess')}
        aria-expanded={isShown}
        onPress={() => setIsShown(!isShown)}
        style={[styles.toggle, { borderColor: primary }]}
      >
        <Text typography="buttonText" color="primary">
          {isShown ? 'Daha az göster' : 'Daha fazla göster'}
        </Text>
        <Icon name={isShown ? 'Arrow-1-Top' : 'Arrow-1-Bottom'} size={30} color={primary} />
      </PressableOpacity>
      {isShown &&
        fields.map(({ name, control, ...field }) => (
          <TextInputHoveringLabel
            key={name}
            {...identify(control)}
            {...field}
            value={application[name]}
            onChangeText={(text) => useDaskStore.setIn(area, { [name]: text })}
          />
        ))}
    </>
  );
}

const styles = StyleSheet.create({
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    width: 186,
    height: 46,
    marginTop: 20,
    borderWidth: 1,
    borderRadius: 26,
  },
});
