import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { CloseButton } from '../../Components/Overlays/CloseButton';
import { Picture } from '../../Components/Picture';
import { Text } from '../../Components/Text';
import { useColors } from '../../theme';
import { contentsOf } from './contents';
import type { ICarouselPackage } from './packages';

interface PacketContentModalProps {
  content: ICarouselPackage;
  /** Told false when the customer has seen enough. */
  closeModal: (isOpen: boolean) => void;
}

/** What is in a package, in full sentences. The page around it scrolls. */
export function PacketContentModal({ content, closeModal }: PacketContentModalProps) {
  const { sums, services } = contentsOf(content.covers);
  const { title, extraDetails = [] } = content;
  return (
    <View style={styles.sheet}>
      <CloseButton onPress={() => closeModal(false)} />
      <Picture group="proposals" name="proposal" style={styles.picture} />
      <Text typography="h1Small" color="navyBlue" center role="heading">
        Paket İçi Hizmetler
      </Text>
      <Text typography="h2" color="primary" center style={styles.question}>
        {`${title} Neleri Kapsıyor?`}
      </Text>
      {sums.map(({ description, innerCovers }, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two covers may read the same
        <Item key={position} innerCovers={innerCovers}>
          {description}
        </Item>
      ))}
      {services.map(({ title: count, description, labels }) => (
        <View key={count}>
          <Text typography="h3" color="darkGreyBlue" style={styles.heading}>
            {description}
          </Text>
          {labels.map((label, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a package may name a cover twice
            <Item key={position}>{label}</Item>
          ))}
        </View>
      ))}
      {extraDetails.length > 0 && (
        <Text typography="h3" color="darkGreyBlue" style={styles.heading}>
          Yukarıdaki temel ürün kapsamına ek olarak;
        </Text>
      )}
      {extraDetails.map(({ description, innerCovers }) => (
        <Item key={description} innerCovers={innerCovers}>
          {description}
        </Item>
      ))}
    </View>
  );
}

function Item({ innerCovers = [], children }: { innerCovers?: string[]; children: ReactNode }) {
  const { primary } = useColors();
  return (
    <View style={styles.item}>
      <Icon name="Checkmark" size={18} color={primary} strokeWidth={15} />
      <View style={styles.texts}>
        <Text color="darkGreyBlue">{children}</Text>
        {innerCovers.map((cover) => (
          <Text key={cover} color="blueGrey">{`- ${cover}`}</Text>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingBottom: 24 },
  picture: { alignSelf: 'center' },
  question: { marginTop: 4, marginBottom: 16 },
  heading: { marginTop: 12 },
  item: { flexDirection: 'row', gap: 8, marginTop: 10 },
  texts: { flex: 1, gap: 2 },
});
