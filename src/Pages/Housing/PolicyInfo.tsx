/*
 * Shows two reminder cards, one for the customer's address and one for a policy, both leading to
 * the same page. The page supplies the title, the ring's share and the text of each card. The card
 * lays these out and passes its remaining props to the band at its foot, which is the part that
 * can be pressed.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import type { ComponentProps, PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollPageContainer } from '../../Components/PageContainer';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';
import type { HousingRoutes } from '../../navigation/routes/housing';
import { ProgressRing } from '../../platform/progressRing';
import { useBuyer } from '../../stores';
import { CommonStyles } from '../../theme';
import { RenewalBand } from './RenewalBand';

/** Reminds the customer of a housing policy that ends soon, by its address and by its number. */
export function PolicyInfo({ navigation }: StackScreenProps<HousingRoutes, 'PolicyInfo'>) {
  const identify = useProductIdentifier();
  // With an empty list of addresses this is undefined, and the card says that no address is
  // registered. The fallback covers null and undefined but not an empty text.
  const address = useBuyer().addresses[0]?.freeFormatAddress;
  const handleAddressPress = () => navigation.navigate('Brut');
  return (
    <ScrollPageContainer style={styles.page}>
      <RenewalCard
        {...identify('renewalAdressPolicy')}
        title="Kayıtlı Adresiniz"
        share={0.22}
        reminder="Adrese ait yenilenmesi gereken poliçeniz bulunuyor!"
        onPress={handleAddressPress}
      >
        <Text color="blueGrey" style={styles.address}>
          {address ?? 'Kayıtlı adresiniz bulunmamaktadır.'}
        </Text>
      </RenewalCard>
      <RenewalCard
        {...identify('renewalPolicy')}
        title="Konut Sigorta Poliçesi"
        share={0.72}
        reminder="Poliçeye ait yenilenmesi gereken poliçeniz bulunuyor!"
        onPress={handleAddressPress}
      >
        <Text color="blueGrey">Poliçe No: 10000000001</Text>
        <Text color="blueGrey">Poliçe Tarihi: 11 Oca. 2026 - 11 Oca. 2027</Text>
      </RenewalCard>
    </ScrollPageContainer>
  );
}

/**
 * The props of the band are derived from the component itself, so a prop added to RenewalBand is
 * accepted here without a change.
 */
interface RenewalCardProps extends PropsWithChildren, ComponentProps<typeof RenewalBand> {
  title: string;
  /** How full the ring is, from 0 to 1. */
  share: number;
}

/**
 * What is not taken out by name goes to the band, so the identifier given to a card names its band
 * and not the whole card. The ring lies in a layer that fills its box, and the text is centred
 * over it. A share of 0.22 stands for a ring that is 22% full.
 */
const RenewalCard = ({ title, share, children, ...band }: RenewalCardProps) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <View style={styles.texts}>
        <Text typography="h3" color="navyBlue">
          {title}
        </Text>
        {children}
      </View>
      <View style={styles.ring}>
        <View style={StyleSheet.absoluteFill}>
          <ProgressRing
            size={60}
            stroke={4}
            share={share}
            color="#4b98ef"
            trackColor="rgba(215, 216, 224, 0.4)"
          />
        </View>
        <Text typography="h5" color="navyBlue" center style={styles.daysLeft}>
          10 gün kaldı
        </Text>
      </View>
    </View>
    <RenewalBand {...band} />
  </View>
);

/**
 * The 60 by 60 of the ring's box has to equal the size given to ProgressRing, or the text no
 * longer sits in its middle.
 */
const styles = StyleSheet.create({
  page: { gap: 30 },
  card: { ...CommonStyles.card },
  head: { flexDirection: 'row', gap: 12, padding: 16 },
  texts: { flex: 1, gap: 4 },
  address: { maxWidth: '80%' },
  ring: { width: 60, height: 60, alignItems: 'center', justifyContent: 'center' },
  daysLeft: { maxWidth: 40, fontSize: 11, lineHeight: 13 },
});
