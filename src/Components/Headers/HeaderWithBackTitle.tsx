import type { StackNavigationOptions } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { UserAvatar } from '../UserAvatar';
import { BackAndTitle, isBankMode, LeftSlot, plainHeader, TulvarBankLogo } from './parts';

/** The header of most screens. Customers of the partner bank see its logo above. */
export function HeaderWithBackTitle(title: string, onBack?: () => void) {
  const showsBank = isBankMode();
  return {
    ...plainHeader(showsBank ? 140 : 100),
    headerLeft: () => (
      <LeftSlot wide>
        {showsBank && <TulvarBankLogo bottom={40} />}
        <BackAndTitle title={title} onBack={onBack} />
      </LeftSlot>
    ),
  } satisfies StackNavigationOptions;
}

/** The header of the profile pages, with the customer's photo. */
export const HeaderWithBackTitleProfile = (title: string): StackNavigationOptions => ({
  ...plainHeader(100),
  headerLeft: () => (
    <LeftSlot>
      <BackAndTitle title={title} />
    </LeftSlot>
  ),
  headerRight: () => (
    <View style={styles.avatar}>
      <UserAvatar size={30} />
    </View>
  ),
});

const styles = StyleSheet.create({ avatar: { marginRight: 24 } });
