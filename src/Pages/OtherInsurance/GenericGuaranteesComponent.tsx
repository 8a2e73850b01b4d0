/*
 * Shows one list of guarantees twice: as a grid of pictures with short names, and in a window with
 * explanations and included services. The component itself keeps whether the window is open and
 * which guarantee has its services listed; the items of the window have no state and get theirs as
 * props. Pressing the link logs the view and opens the window.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { InfoWindow } from '../../Components/Overlays/InfoWindow';
import { Picture } from '../../Components/Picture';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useIdentifier, useProductIdentifier } from '../../Components/useIdentifier';
import { logInPurchase } from '../../controllers/purchaseLog';
import { DigitalSaleNote } from '../../Purchase/DigitalSaleNote';
import { useInsurance } from '../../stores';
import { useArea } from '../../stores/areas';
import { type PictureName, useColors } from '../../theme';
import { toTurkishTitleCase } from '../../toTurkishTitleCase';

/**
 * guarantee is more than a label: it is the key in both lists and the value that open is compared
 * with, so it must be unique within a list.
 */
export interface IGuaranteeItem {
  /** In capital letters. */
  guarantee: string;
  /**
   * The type admits only names from the picture group that RenderItem draws from.
   */
  assetName: PictureName<'Guarantees'>;
  /**
   * Appears only in the window, as price appears only in the grid.
   */
  explanation: string;
  /** The services that the plan includes. */
  serviceContent?: string[];
  price?: string;
}

const DETAILS = 'Teminat Detayları';

/** The guarantees of a package at a glance, and each of them in full sentences. */
export function GenericGuaranteesComponent({
  guaranteesArray,
}: {
  guaranteesArray: IGuaranteeItem[];
}) {
  const area = useArea();
  const identify = useProductIdentifier();
  const { primary } = useColors();
  // Closing the window does not touch open, so services left listed are still listed when it is
  // opened again.
  const [showModal, setShowModal] = useState(false);
  /** The guarantee whose services are listed. */
  const [open, setOpen] = useState<string>();

  // Logged at the press, so each opening counts and closing does not.
  const showDetails = () => {
    logInPurchase(area, 'view_coverages_click');
    setShowModal(true);
  };

  return (
    <>
      <Picture group="Guarantees" name="accidentGuarantee" style={styles.picture} />
      <Text typography="h2" color="navyBlue" center role="heading">
        Öne Çıkan Teminatlar
      </Text>
      <View style={styles.grid}>
        {guaranteesArray.map((item) => (
          <RenderItem key={item.guarantee} {...item} />
        ))}
      </View>
      <DigitalSaleNote />
      <PressableOpacity {...identify('guaranteeDetails')} onPress={showDetails} style={styles.link}>
        <Text typography="h3" color="primary">
          {DETAILS}
        </Text>
        <Icon name="Arrow-1-Right" size={18} color={primary} strokeWidth={15} />
      </PressableOpacity>

      <InfoWindow
        isOpen={showModal}
        onClose={() => setShowModal(false)}
        title={DETAILS}
        close={identify('detailsCloseButton')}
      >
        {guaranteesArray.map((item, index) => (
          <RenderModalItem
            key={item.guarantee}
            {...item}
            index={index}
            isOpen={open === item.guarantee}
            onToggle={() => setOpen(open === undefined ? item.guarantee : undefined)}
          />
        ))}
      </InfoWindow>
    </>
  );
}

/**
 * A cell shows the guarantee as it came, in capitals. Without a price it ends with the rule.
 */
function RenderItem({ guarantee, assetName, price }: IGuaranteeItem) {
  return (
    <View style={styles.cell}>
      <Picture group="Guarantees" name={assetName} style={styles.icon} />
      <Text typography="h6" color="darkGreyBlue" center>
        {guarantee}
      </Text>
      <View style={styles.rule} />
      {price && (
        <Text typography="h6Semi" color="blueGrey" center>
          {price}
        </Text>
      )}
    </View>
  );
}

interface RenderModalItemProps extends IGuaranteeItem {
  index: number;
  isOpen: boolean;
  onToggle: () => void;
}

/**
 * Draws the button for services only when the guarantee has a list of them; without one, isOpen
 * has nothing to show. The texts are used as keys, so a guarantee must not name a service twice.
 */
function RenderModalItem({
  guarantee,
  explanation,
  serviceContent,
  index,
  isOpen,
  onToggle,
}: RenderModalItemProps) {
  // The position keeps the identifiers apart, and the product's code is appended by hand: the
  // third item gets 'detailsVisibility/2:' followed by the code.
  const identify = useIdentifier();
  const { product } = useInsurance();
  const { primary } = useColors();
  return (
    <View style={styles.detail}>
      <Text typography="h3" color="navyBlue">
        {toTurkishTitleCase(guarantee)}
      </Text>
      <Text color="blueGrey">{explanation}</Text>
      {serviceContent && (
        <PressableOpacity
          {...identify(`detailsVisibility/${index}:${product.extCode}`)}
          aria-expanded={isOpen}
          onPress={onToggle}
          style={styles.services}
        >
          <Text typography="h5" color="primary" style={styles.caption}>
            Plana Dahil hizmetler
          </Text>
          <Icon
            name={isOpen ? 'Arrow-1-Top' : 'Arrow-1-Bottom'}
            size={18}
            color={primary}
            strokeWidth={15}
          />
        </PressableOpacity>
      )}
      {isOpen &&
        serviceContent?.map((service) => (
          <Text key={service} color="darkGreyBlue">
            {service}
          </Text>
        ))}
    </View>
  );
}

/**
 * Three cells of 33.3% take 99.9% of the width and share a row; a fourth wraps, and stands centred
 * if it is the last.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginBottom: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', marginTop: 12 },
  cell: { alignItems: 'center', gap: 6, width: '33.3%', padding: 8 },
  icon: { width: 18, height: 18 },
  rule: { width: 24, height: 1, backgroundColor: '#cfd6e4' },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
    marginTop: 12,
  },
  detail: { gap: 8, paddingVertical: 14, borderBottomWidth: 1, borderColor: '#eef1f6' },
  services: { flexDirection: 'row', alignItems: 'center', minHeight: 32 },
  caption: { flex: 1 },
});
