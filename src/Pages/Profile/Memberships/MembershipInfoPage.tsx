import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../Components/Icon';
import { ScrollPageContainer } from '../../../Components/PageContainer';
import { Picture } from '../../../Components/Picture';
import { PressableOpacity } from '../../../Components/PressableOpacity';
import { Text } from '../../../Components/Text';
import { useIdentifier } from '../../../Components/useIdentifier';
import type { MembershipInfoRoutes } from '../../../navigation/routes/profile';
import { useContact } from '../../../stores';
import { CommonStyles, useColors } from '../../../theme';

const BANK_EMPLOYEE = '916';

/** The customer's memberships. Who works for the partner bank can add his relatives. */
export function MembershipInfoPage({
  navigation,
}: StackScreenProps<MembershipInfoRoutes, 'MembershipInfo'>) {
  const { affinities } = useContact();
  const memberships = (affinities ?? []).map(({ affinity }) => affinity);
  const others = memberships.filter(({ extCode }) => extCode !== BANK_EMPLOYEE);

  return (
    <ScrollPageContainer style={styles.page}>
      {others.length < memberships.length && (
        <BankCard onPress={() => navigation.navigate('TulvarBankMembership')} />
      )}
      <Text typography="h1Small" color="darkGreyBlue" role="heading">
        Üyelik Bilgileri
      </Text>
      <Text typography="h2" color="primary">
        Kontak Üyelikler
      </Text>
      {others.length === 0 && <Text color="blueGrey">Üyeliğiniz bulunmamaktadır.</Text>}
      {others.map(({ extCode, value }) => (
        <Text key={extCode} typography="h4" color="darkGreyBlue" style={styles.row}>
          {value}
        </Text>
      ))}
    </ScrollPageContainer>
  );
}

function BankCard({ onPress }: { onPress: () => void }) {
  const identify = useIdentifier();
  const { primary } = useColors();
  return (
    <PressableOpacity
      {...identify('tulvarBankMembershipAddRelative')}
      onPress={onPress}
      style={[CommonStyles.shadow, styles.card]}
    >
      <Picture group="membershipButtons" name="tulvarBank" />
      <View style={styles.texts}>
        <Text typography="h3" color="darkGreyBlue">
          Tulvar Bankası Kurum Bağlantısı
        </Text>
        <Text color="blueGrey">Yakınınızı eklemek için tıklayınız</Text>
      </View>
      <Icon name="Arrow-1-Right" size={20} color={primary} strokeWidth={12} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, paddingTop: 8 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginBottom: 8,
    padding: 14,
    borderRadius: 12,
    backgroundColor: '#fff',
  },
  texts: { flex: 1, gap: 2 },
  row: {
    paddingBottom: 14,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: '#c8ced5',
  },
});
