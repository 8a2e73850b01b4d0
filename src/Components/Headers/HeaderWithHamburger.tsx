/*
 * Draws a header as a plain component: menu button with title or logo on the left, and on the
 * right either a sign-in link or the bell and the customer's photo. The same props go to both
 * sides, and each takes what concerns it. Sign-in state and new notifications come from the
 * stores, and presses call the shared navigation functions, so the screen need not hand over a
 * navigation object.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { go, toggleDrawer } from '../../navigation';
import { useScreenTitle } from '../../platform/screenTitle';
import { useAuth, useNotifications } from '../../stores';
import { useColors } from '../../theme';
import { Icon } from '../Icon';
import { Picture } from '../Picture';
import { PressableOpacity } from '../PressableOpacity';
import { Text } from '../Text';
import { UserAvatar } from '../UserAvatar';
import { HeaderTitle, LeftSlot } from './parts';

/**
 * Includes the inset at the top, because padding counts within a fixed height. With an inset of
 * 44, the row is centred in the remaining 56.
 */
const HEIGHT = 100;

interface HamburgerHeaderProps {
  showLogo?: boolean;
  /**
   * Wins over the logo: where both are given, the title alone is shown.
   */
  title?: string;
  /** Offers the sign-in to a visitor. */
  canShowSignIn?: boolean;
}

/** For a screen that draws its header itself, because something may lie over both. */
export function HamburgerHeader(props: HamburgerHeaderProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <MenuAndTitle {...props} />
      <RightSlot {...props} />
    </View>
  );
}

/**
 * The menu button is there in any case. With neither title nor logo it stands alone.
 */
const MenuAndTitle = ({ showLogo, title }: HamburgerHeaderProps) => (
  <LeftSlot>
    <MenuButton />
    {title && <HeaderTitle>{title}</HeaderTitle>}
    {showLogo && !title && <Logo />}
  </LeftSlot>
);

/** The title of the home screen. */
const Logo = () => (
  <View ref={useScreenTitle('Poliksa')} role="heading" style={styles.logo}>
    <Picture group="headers" name="logo" aria-label="Poliksa" />
  </View>
);

function MenuButton() {
  const { lightGreyBlue } = useColors();
  return (
    <PressableOpacity aria-label="Menü" hitSlop={12} onPress={toggleDrawer}>
      <Icon name="Menu" strokeWidth={12} color={lightGreyBlue} />
    </PressableOpacity>
  );
}

/**
 * The sign-in needs both conditions. A visitor on a screen that does not set `canShowSignIn` gets
 * the bell and the photo, just as a signed-in customer does.
 */
function RightSlot({ canShowSignIn = false }: HamburgerHeaderProps) {
  const { isUserLoggedIn } = useAuth();
  if (canShowSignIn && !isUserLoggedIn) {
    return (
      <PressableOpacity hitSlop={12} style={styles.right} onPress={() => go('AuthFlow')}>
        <Text typography="h3" color="primary">
          Giriş Yap
        </Text>
      </PressableOpacity>
    );
  }
  return (
    <View style={styles.right}>
      <Bell />
      <PressableOpacity
        testID="HeaderWithHamburger:profileButton"
        accessibilityLabel="HeaderWithHamburger:profileButton"
        hitSlop={8}
        onPress={() => go('ProfileNavigator', { screen: 'MainProfile' })}
      >
        <View role="img" aria-label="Profil">
          <UserAvatar size={30} />
        </View>
      </PressableOpacity>
    </View>
  );
}

/**
 * One flag drives both signs of something new: the bell turns blue and the red dot appears.
 */
function Bell() {
  const { isNewNotification } = useNotifications();
  const { lightGreyBlue } = useColors();
  return (
    <PressableOpacity
      testID="HeaderWithHamburger:notificationButton"
      accessibilityLabel="HeaderWithHamburger:notificationButton"
      hitSlop={8}
      onPress={() => go('Notifications')}
    >
      <Icon
        name="InactiveNotification"
        size={28}
        color={isNewNotification ? '#3ea1fa' : lightGreyBlue}
        label="Bildirimler"
      />
      {isNewNotification && <View style={styles.dot} />}
    </PressableOpacity>
  );
}

/**
 * The dot is positioned absolutely, so the bell does not shift when it appears. It reaches 7
 * beyond the right edge of its button, which leaves 13 of the row's gap of 20 before the photo.
 */
const styles = StyleSheet.create({
  header: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  logo: { marginLeft: 30 },
  right: { flexDirection: 'row', alignItems: 'center', gap: 20, marginRight: 24 },
  dot: {
    position: 'absolute',
    top: 0,
    right: -7,
    width: 12,
    height: 12,
    borderRadius: 6,
    backgroundColor: 'red',
  },
});
