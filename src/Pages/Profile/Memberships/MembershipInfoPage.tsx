/*
 * Lists the customer's memberships from the contact store and, if one of them marks him as an
 * employee of the partner bank, shows a card that leads to the page for adding relatives. The rows
 * come from the store alone; the request sent on focus has no influence on them. Each render
 * derives the card and the rows anew from the same list.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../Components/Icon';
import { MenuCard } from '../../../Components/MenuCard';
import { ScrollPageContainer } from '../../../Components/PageContainer';
import { Picture } from '../../../Components/Picture';
import { Text } from '../../../Components/Text';
import type { MembershipInfoRoutes } from '../../../navigation/routes/profile';
import { withoutFailing } from '../../../platform/withoutFailing';
import { getMembershipList } from '../../../services/profile';
import { useContact } from '../../../stores';
import { CommonStyles, useColors } from '../../../theme';

/**
 * The extCode that sets the bank's own employees apart. It decides about the card and is also kept
 * out of the rows, so both uses have to follow the same value.
 */
const BANK_EMPLOYEE = '916';

/** The customer's memberships. Who works for the partner bank can add his relatives. */
export function MembershipInfoPage({
  navigation,
}: StackScreenProps<MembershipInfoRoutes, 'MembershipInfo'>) {
  const { affinities } = useContact();
  const { primary } = useColors();
  // Runs on each focus, so also on the way back from the page for relatives. The empty dependency
  // list keeps the callback the same between renders; a new function each time would make the
  // effect run again after every render while the page is in focus.
  useFocusEffect(
    useCallback(() => {
      // The page has no place for the answer: the insurer only hears that it is looked at.
      withoutFailing(getMembershipList);
    }, []),
  );
  const memberships = affinities.map(({ affinity }) => affinity);
  const isBankEmployee = memberships.some(({ extCode }) => extCode === BANK_EMPLOYEE);
  // The employee membership is represented by the card and not repeated as a row. With the codes
  // 916 and 917 the page shows the card and one row; with 916 alone it shows the card and, below
  // it, the sentence for an empty list. The codes also serve as row keys, so they have to be
  // distinct.
  const others = memberships.filter(({ extCode }) => extCode !== BANK_EMPLOYEE);

  return (
    <ScrollPageContainer style={styles.page}>
      {isBankEmployee && (
        <MenuCard
          control="tulvarBankMembershipAddRelative"
          icon={<Picture group="membershipButtons" name="tulvarBank" />}
          title="Tulvar Bankası Kurum Bağlantısı"
          description="Yakınınızı eklemek için tıklayınız"
          onPress={() => navigation.navigate('TulvarBankMembership')}
          style={styles.bank}
        />
      )}
      <Text typography="h1Small" color="darkGreyBlue" role="heading">
        Üyelik Bilgileri
      </Text>
      <Text typography="h2" color="primary">
        Kontak Üyelikler
      </Text>
      {others.length === 0 && <Text color="blueGrey">Üyeliğiniz bulunmamaktadır.</Text>}
      {others.map(({ extCode, value }) => (
        <View key={extCode} style={styles.membership}>
          <Icon name="Checkmark" size={20} color={primary} strokeWidth={12} />
          <Text typography="h3" color="darkGreyBlue" style={styles.name}>
            {value}
          </Text>
        </View>
      ))}
      <Picture group="tulvarBank" name="handshake" style={styles.picture} />
    </ScrollPageContainer>
  );
}

/**
 * In membership the shared card style is spread first, so the values after it win where both set
 * the same property.
 */
const styles = StyleSheet.create({
  page: { gap: 16, paddingTop: 8 },
  bank: { marginBottom: 16 },
  membership: {
    ...CommonStyles.card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
  },
  name: { flex: 1 },
  picture: { alignSelf: 'center', marginTop: 16 },
});
