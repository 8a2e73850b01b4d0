/*
 * Draws the main profile page: the photo, the points, a column of cards leading to other pages,
 * and the button for deletion. The points take a path of their own: `useFreshPoints` starts the
 * requests, and `UserPointCard` draws what stands in `useUserBadgeStore`, so the page itself
 * handles no number. The cards for personal data come from the `pages` table, whose routes must
 * exist in `ProfileRoutes`. Those are opened with `navigation`, the coupon codes with `go`.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Amount } from '../../Components/Amount';
import { MenuCard } from '../../Components/MenuCard';
import { PageContainer } from '../../Components/PageContainer';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { go } from '../../navigation';
import type { ProfileRoutes } from '../../navigation/routes/profile';
import { withoutFailing } from '../../platform/withoutFailing';
import { getCustomerLoyaltyDetailPoints, getUserBadgeStatus } from '../../services/userpoint';
import { useContact, useUserBadgeStore } from '../../stores';
import { PointModal } from '../LoyaltyTracker/PointModal';
import { DeletePersonalInfo } from './DeletePersonalInfo';
import { ProfilePhoto } from './ProfilePhoto';
import { TicketIcon } from './TicketIcon';

/** What the customer looks after, from the top. */
const pages = [
  {
    control: 'contactInfo',
    title: 'Kişisel Bilgiler',
    description: 'Doğum Yeri, Doğum Tarihi, Meslek',
    route: 'PersonalInfo',
  },
  {
    control: 'registrationInfo',
    title: 'İletişim Bilgileri',
    description: 'E-Posta Adresi, Cep Telefonu, Adres',
    route: 'ContactInfo',
  },
  {
    control: 'registrationInfo',
    title: 'Üyelik Bilgileri',
    description: 'Kontakt Üyelik, Kurum Bağlantısı',
    route: 'MembershipInfo',
  },
  {
    control: 'permissions',
    title: 'İzinler',
    description: 'İzinlerinizi burada düzenleyebilirsiniz',
    route: 'PermissionsInfo',
  },
] as const;

/** The customer's photo, his points, and the way to all that the insurer knows of him. */
export function MainProfile({ navigation }: StackScreenProps<ProfileRoutes, 'MainProfile'>) {
  const identify = useIdentifier();
  const [areTasksShown, setAreTasksShown] = useState(false);
  useFreshPoints();

  // `route` is the key because it differs in each entry of `pages`; `control` would not do, as
  // 'registrationInfo' occurs twice. Being taken out of the spread, `route` does not reach
  // `MenuCard` as a prop.
  return (
    <PageContainer edges={['bottom']}>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        style={styles.scroller}
        contentContainerStyle={styles.page}
      >
        <ProfilePhoto onTakePhoto={() => navigation.navigate('TakePhoto')} />
        <UserPointCard onPress={() => navigation.navigate('LoyaltyTracker')} />
        <MenuCard
          control="couponCodes"
          icon={<TicketIcon />}
          title="Kupon Kodlarım"
          description="Size özel kupon kodlarını görüntüleyin"
          onPress={() => go('ContactCampaignsStack')}
        />
        {pages.map(({ route, ...card }) => (
          <MenuCard key={route} {...card} onPress={() => navigation.navigate(route)} />
        ))}
        <DeletePersonalInfo />
      </ScrollView>
      <PointModal
        {...identify('userLevelPointModal')}
        visible={areTasksShown}
        setVisible={setAreTasksShown}
      />
    </PageContainer>
  );
}

/** The customer may come back from where he has just spent some. */
function useFreshPoints() {
  const { externalContactNumber } = useContact();
  // Runs on opening and again when the number changes, for instance if the record is loaded after
  // the page.
  useEffect(() => {
    withoutFailing(() => getUserBadgeStatus(externalContactNumber));
  }, [externalContactNumber]);

  // A page pushed on top leaves this one mounted, so a plain effect would not run when he comes
  // back; this one does. `useCallback` keeps the function the same between renders, without which
  // each render in focus would ask for the points again.
  useFocusEffect(
    useCallback(() => {
      // Stands in braces so that the effect returns nothing: a returned value would be taken for a
      // clean-up function.
      withoutFailing(getCustomerLoyaltyDetailPoints);
    }, []),
  );
}

function UserPointCard({ onPress }: { onPress: () => void }) {
  // `isKnown` tells a balance of 0 from one that is not known: the first shows '0', the second
  // '–'.
  const { isKnown, loyaltyPoints } = useUserBadgeStore();
  return (
    <MenuCard
      control="userLevel"
      title="Cüzdanım"
      description="Detayları görüntüle"
      onPress={onPress}
    >
      <View>
        <Amount
          typography="h1"
          color="primary"
          center
          text={isKnown ? String(loyaltyPoints) : '–'}
        />
        <Text color="blueGrey" center>
          Puan
        </Text>
      </View>
    </MenuCard>
  );
}

/**
 * The scroller reaches 24 further out on both sides and its content is set in by the same 24, so
 * the cards stay in place; change the two together. `paddingBottom` overrides `paddingVertical`,
 * which gives 8 above and 32 below.
 */
const styles = StyleSheet.create({
  // Lets the shadows of the cards be seen.
  scroller: { marginHorizontal: -24 },
  page: { gap: 14, paddingHorizontal: 24, paddingVertical: 8, paddingBottom: 32 },
});
