/*
 * Draws the side menu from the sign-in state: a visitor gets the rows open to everybody, a
 * signed-in customer also his profile, wallet, policies, damage files, offers and the way out.
 * `row` ties an identifier, an icon and a label to an action, and logs the click after it. Besides
 * going home and signing out, these actions go through `open`, which navigates inside HomeNav, or
 * `openAnew`, which leaves a page alone that is already in front. Signing out changes the auth
 * store, and that redraws the menu without the customer's rows.
 */
import type { DrawerContentComponentProps } from '@react-navigation/drawer';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Amount } from '../Components/Amount';
import { Icon } from '../Components/Icon';
import { Picture } from '../Components/Picture';
import { PressableOpacity } from '../Components/PressableOpacity';
import { SvgComponent } from '../Components/SvgComponent';
import { Text } from '../Components/Text';
import { UserAvatar } from '../Components/UserAvatar';
import { useIdentifier } from '../Components/useIdentifier';
import { useMakeWay } from '../Components/useMakeWay';
import { fireBaseController } from '../controllers/fireBaseController';
import { goHome, navigationRef } from '../navigation';
import { openArea } from '../navigation/areas';
import type { HomeRoutes } from '../navigation/routes';
import { withoutFailing } from '../platform/withoutFailing';
import { BUILD_ENVIRONMENT } from '../services/client/environment';
import { logoutUser } from '../services/login';
import { unregisterDevice } from '../services/pushRegistration';
import { useAuth, useContact, useUserBadgeStore } from '../stores';
import { GlobalFonts, useColors } from '../theme';
import { DrawerItem, MENU_COLOR, MenuLine } from './DrawerItem';

/** What the customer can do, as far as he is signed in. */
export function CustomDrawerContent({ navigation }: DrawerContentComponentProps) {
  // Read through the hook, not getState(), so that the menu redraws when somebody signs in or out
  // while it is mounted.
  const { isUserLoggedIn } = useAuth();
  // Goes along as a parameter when the damage files are opened; no other row needs it.
  const { tckn } = useContact();
  const identify = useIdentifier();
  useMakeWay(navigation.closeDrawer);

  /** Goes by way of the home area: an open area inside it may have a route of the same name. */
  const open = <Name extends keyof HomeRoutes>(screen: Name, params?: HomeRoutes[Name]) => {
    // The nested form names the navigator first and the screen inside it second. For the wallet,
    // HomeNav gets ProfileNavigator as its screen, whose own params name LoyaltyTracker in turn.
    navigation.navigate('HomeNav', { screen, params });
    navigation.closeDrawer();
  };

  /** What the customer has begun there stays as it is. */
  const openAnew = <Name extends keyof HomeRoutes>(
    name: Name,
    page: HomeRoutes[Name] & { screen: string },
  ) => {
    // The current route is the innermost one in front, so it is compared with the page and not
    // with the area. With Categories in front, a tap on its row only closes the menu; from another
    // page, openArea is called first.
    if (navigationRef.getCurrentRoute()?.name !== page.screen) openArea(name, page);
    navigation.closeDrawer();
  };

  // A string is taken as the name of an icon and drawn in the menu's colour; anything else is
  // drawn as given, and null leaves the icon column empty but keeps its width. `content` is what
  // the log gets, and differs from the label in one row: "Hasar Dosyalarım" is logged as "Hasar
  // İşlemlerim".
  const row = (
    control: string,
    icon: string | React.ReactNode,
    label: string,
    follow: () => void,
    content = label,
  ) => (
    <DrawerItem
      {...identify(control)}
      icon={typeof icon === 'string' ? <Icon name={icon} color={MENU_COLOR} /> : icon}
      label={label}
      onPress={() => {
        // The action runs before the log, so a fault in logging cannot keep the customer from his
        // page.
        follow();
        logMenuClick(content);
      }}
    />
  );

  // The dividers depend on the sign-in state too: a visitor has one in the place of the policies
  // row, which sets the first rows apart where the customer has his policies.
  return (
    <SafeAreaView edges={['top', 'bottom']} style={styles.menu}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        bounces={false}
        contentContainerStyle={styles.content}
      >
        {isUserLoggedIn && (
          <>
            <ProfileHeader onPress={() => open('ProfileNavigator', { screen: 'MainProfile' })} />
            <Wallet onPress={() => open('ProfileNavigator', { screen: 'LoyaltyTracker' })} />
          </>
        )}
        {row('menuHome', 'Home', 'Anasayfa', goHome)}
        {isUserLoggedIn ? (
          row('menuPolicies', 'Policy', 'Poliçelerim', () =>
            open('HomeInsurancePoliciesNavigator', { screen: 'InsurancePoliciesMainPage' }),
          )
        ) : (
          <Divider />
        )}
        {row('menuBuyInsurance', 'Buy', 'Sigorta Satın Al', () =>
          openAnew('HomeBuyInsuranceNavigator', { screen: 'Categories' }),
        )}
        <Divider />
        {isUserLoggedIn && (
          <>
            <View style={styles.damage}>
              <View style={styles.line}>
                <MenuLine
                  icon={<Icon name="tools-2" size={20} color={MENU_COLOR} />}
                  label="Hasar Merkezi"
                />
              </View>
              {row(
                'menuDamageFiles',
                null,
                'Hasar Dosyalarım',
                () => open('DamageOperationsStack', { screen: 'DamageFiles', params: { tckn } }),
                'Hasar İşlemlerim',
              )}
            </View>
            <Divider />
            {row('menuSpecialForMe', 'Campaign', 'Bana Özel', () => open('SpecialForMePage'))}
            {row('menuMyOffers', 'Offers', 'Tekliflerim', () =>
              openAnew('HomeToUserOffers', { screen: 'UserOffers' }),
            )}
            {row('menuContactCampaigns', 'Gift', 'Kampanyalar', () =>
              open('ContactCampaignsStack', { pageType: 'sideMenu' }),
            )}
          </>
        )}
        {row('menuNearest', 'Location', 'En Yakın', () => open('TheNearest'))}
        <Divider />
        {row('menuReachUs', 'Phone', 'Bize Ulaşın', () => open('ReachUs'))}
        {row(
          'menuFrequentlyAskedQuestions',
          <SvgComponent width={34} height={34} />,
          'S.S.S.',
          () => open('FrequentlyAskedQuestions'),
        )}
        {['dev', 'uat'].includes(BUILD_ENVIRONMENT) && (
          <DrawerItem
            icon={<Icon name="Warning" color={MENU_COLOR} />}
            label="Developer Menu"
            onPress={() => open('DeveloperMenu')}
          />
        )}
        <Divider />
        {isUserLoggedIn &&
          row('menuLogout', 'Logout', 'Çıkış Yap', () => signOut(navigation.closeDrawer))}
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * Name and surname take one line each and are cut when too long, so the header keeps its fixed
 * height.
 */
function ProfileHeader({ onPress }: { onPress: () => void }) {
  const { name, lastName } = useContact();
  const identify = useIdentifier();
  return (
    <PressableOpacity {...identify('menuUserProfile')} style={styles.profile} onPress={onPress}>
      <UserAvatar size={42} />
      <View style={styles.names}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text numberOfLines={1} style={styles.name}>
          {lastName}
        </Text>
      </View>
    </PressableOpacity>
  );
}

/**
 * Until the points are known a dash stands in their place, so that a real balance of zero, shown
 * as "0", can be told from one that has not arrived.
 */
function Wallet({ onPress }: { onPress: () => void }) {
  const { isKnown, totalPoints } = useUserBadgeStore();
  const { primary } = useColors();
  const identify = useIdentifier();
  return (
    <PressableOpacity
      {...identify('loyaltyTracker')}
      onPress={() => {
        // Logs by itself, in the same order as `row`, because the wallet is not a DrawerItem.
        onPress();
        logMenuClick('Cüzdanım');
      }}
    >
      <Divider />
      <View style={[styles.line, styles.wallet]}>
        <MenuLine
          icon={<Picture group="headers" name="wallet" style={styles.walletPicture} />}
          label="Cüzdanım"
        />
        <View style={styles.arrow}>
          <Icon name="Arrow-1-Right" size={20} color={primary} />
        </View>
      </View>
      <View style={styles.points}>
        <Amount typography="h3" color="primary" center text={isKnown ? String(totalPoints) : '–'} />
      </View>
      <Divider />
    </PressableOpacity>
  );
}

const Divider = () => <View style={styles.divider} />;

/**
 * All clicks in the menu share one event name and are told apart by `content` alone, so changing a
 * label also changes what is logged for its row, unless the row passes its own content.
 */
const logMenuClick = (content: string) => fireBaseController().logEvents('menu_click', { content });

/** Waits for nothing: the customer is signed out here even when the back-end is out of reach. */
function signOut(closeDrawer: () => void) {
  // Both calls are started before logout() changes the auth store, and neither is awaited. The
  // menu closes last, when the customer is already signed out here.
  unregisterDevice();
  withoutFailing(logoutUser);
  useAuth.getState().logout();
  closeDrawer();
}

/**
 * The negative top margin of `points` pulls the balance 10 up into the wallet line, which is 55
 * high, so the two read as one block.
 */
const styles = StyleSheet.create({
  menu: { flex: 1, marginHorizontal: 5 },
  content: { paddingVertical: 35, paddingLeft: 15, paddingRight: 3 },
  divider: {
    height: 1,
    marginHorizontal: 20,
    backgroundColor: 'rgba(169, 172, 195, 0.3)',
  },
  line: { flexDirection: 'row', alignItems: 'center' },
  profile: { height: 100, flexDirection: 'row', alignItems: 'center', gap: 10, paddingLeft: 3 },
  names: { maxWidth: '80%', flexShrink: 1 },
  name: { ...GlobalFonts.semiBold, fontSize: 16, color: '#000000' },
  // The arrow ends where the lines do.
  wallet: { height: 55, paddingRight: 15 },
  arrow: { marginLeft: 'auto' },
  walletPicture: { width: 30, height: 30 },
  points: {
    alignSelf: 'center',
    width: '60%',
    marginTop: -10,
    marginBottom: 10,
    paddingVertical: 5,
    paddingHorizontal: 6,
    borderRadius: 20,
    backgroundColor: '#DBF1FF',
  },
  damage: { paddingVertical: 15 },
});
