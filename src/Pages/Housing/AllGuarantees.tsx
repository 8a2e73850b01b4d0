/*
 * Lists the named covers of the current offer in a sliding window, with a check mark or an amount
 * beside each.
 */
import { StyleSheet, View } from 'react-native';
import { Amount } from '../../Components/Amount';
import { Icon } from '../../Components/Icon';
import { InfoWindow } from '../../Components/Overlays/InfoWindow';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { useHousingStore } from '../../stores';
import { useColors } from '../../theme';
import { isIncluded, isNamed } from './homeCovers';

interface AllGuaranteesProps {
  isOpen: boolean;
  onClose: () => void;
}

/** Every cover of the offer, with its amount. */
export function AllGuarantees(window: AllGuaranteesProps) {
  // The window, its close button and its scroll area get separate identifiers from this one
  // function.
  const identify = useProductIdentifier();
  const { primary } = useColors();
  const { guaranteesArray } = useHousingStore();
  // The caller's `isOpen` and `onClose` are spread first, so the props written after them would
  // win over equal names. A cover that `isIncluded` accepts shows the mark instead of a price;
  // another with price 1500 shows "1500 ₺".
  return (
    <InfoWindow
      {...window}
      slides
      identifier={identify('allGuarentessModal')}
      close={identify('closeAllGuarentessModal')}
      scroll={identify('allGuaranteesscroll')}
      title="Tüm Teminatlar"
    >
      {guaranteesArray.filter(isNamed).map((cover, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an offer may name a cover twice
        <View key={position} style={styles.row}>
          <Text color="blueGrey" style={styles.name}>
            {cover.guarantee}
          </Text>
          {isIncluded(cover) ? (
            <Icon name="Checkmark" size={18} color={primary} strokeWidth={15} label="✓" />
          ) : (
            <Amount typography="h5" color="darkGreyBlue" text={`${cover.price} ₺`} />
          )}
        </View>
      ))}
    </InfoWindow>
  );
}

/**
 * The name takes the width that is left, so a long one wraps and the amount keeps its place at the
 * right edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 36,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderColor: '#eef1f6',
  },
  name: { flex: 1 },
});
