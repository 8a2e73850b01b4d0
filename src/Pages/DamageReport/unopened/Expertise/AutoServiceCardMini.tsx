/*
 * Shows an auto service on a compact card, with name and address on the left and its rating on the
 * right. The badge beside 'Özel' appears only for a superior service, while the caption itself is
 * there for each. The five star icons are grouped as one image with a label such as "4 yıldız", so
 * that a screen reader gets the number and not five separate icons.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../../Components/Icon';
import { Text } from '../../../../Components/Text';
import type { IRepairService } from '../../../../navigation/routes/damageReport';
import { CommonStyles } from '../../../../theme';

const GOLD = '#ffbc13';
/**
 * A star is gold when its number is not above the rating. A rating of 3 colours 1, 2 and 3 and
 * leaves 4 and 5 grey; 3.5 gives the same picture, since 4 is above it. With 0 all are grey, and
 * more than 5 still shows five.
 */
const STARS = [1, 2, 3, 4, 5];

/** An auto service with the stars that it has. */
export const AutoServiceCardMini = ({ autoService }: { autoService: IRepairService }) => (
  <View style={styles.card}>
    <View style={styles.service}>
      <Text typography="h3" color="darkGreyBlue">
        {autoService.name}
      </Text>
      <Text color="blueGrey">{autoService.address}</Text>
    </View>
    <View style={styles.rating}>
      <View style={styles.row}>
        <Text typography="h5" color="blueGrey">
          Özel
        </Text>
        {autoService.isSuperior && <Icon name="Badge" size={20} color={GOLD} />}
      </View>
      <View role="img" aria-label={`${autoService.stars} yıldız`} style={styles.row}>
        {STARS.map((star) => (
          <Icon
            key={star}
            name="Badge"
            size={16}
            color={star <= autoService.stars ? GOLD : 'rgb(242, 243, 248)'}
          />
        ))}
      </View>
    </View>
  </View>
);

/**
 * The left side may shrink and takes at most 60% of the width, so a long name or address wraps and
 * does not push the rating off the card.
 */
const styles = StyleSheet.create({
  card: {
    ...CommonStyles.card,
    padding: 16,
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 12,
  },
  service: { flexShrink: 1, maxWidth: '60%', gap: 4 },
  rating: { alignItems: 'flex-end', gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 },
});
