/*
 * A card with an icon and a text that tells the customer that his DASK policy has been issued and
 * mailed to him.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { Text } from '../../Components/Text';
import { CommonStyles, useColors } from '../../theme';

interface DaskNoticeProps {
  /**
   * May be missing or empty. With '123' the sentence begins '123 no’lu poliçeniz', without it just
   * 'Poliçeniz', so it reads well either way.
   */
  policyNumber?: string;
}

/** Stands over the payment of a home that has just got its earthquake insurance. */
export function DaskNotice({ policyNumber }: DaskNoticeProps) {
  const { primary } = useColors();
  return (
    <View style={styles.card}>
      <Icon name="Info" size={32} color={primary} />
      <View style={styles.texts}>
        <Text typography="h3" color="darkGreyBlue">
          DASK Poliçeniz Düzenlendi
        </Text>
        <Text color="blueGrey">
          DASK (Zorunlu Deprem Sigortası) Ödeme işleminiz başarıyla sonuçlanmıştır.{' '}
          {policyNumber ? `${policyNumber} no’lu poliçeniz` : 'Poliçeniz'} düzenlenmiş ve kayıtlı
          e-mail adresinize gönderilmiştir.
        </Text>
      </View>
    </View>
  );
}

/**
 * The shared card style is spread first, so that the entries after it win where both set the same
 * property.
 */
const styles = StyleSheet.create({
  card: { ...CommonStyles.card, flexDirection: 'row', gap: 12, marginBottom: 16, padding: 16 },
  texts: { flex: 1, gap: 4 },
});
