import { createStackNavigator } from '@react-navigation/stack';
import { appStack } from '../../../Components/appStack';
import { HeaderWithBackTitleProfile } from '../../../Components/Headers/HeaderWithBackTitle';
import type { MembershipInfoRoutes } from '../../../navigation/routes/profile';
import { MembershipInfoPage } from './MembershipInfoPage';
import { TulvarBankMembership } from './TulvarBankMembership';

const Stack = createStackNavigator<MembershipInfoRoutes>();

/** The customer's memberships, and his relatives at the partner bank. */
export function MembershipInfoNavigator() {
  return (
    <Stack.Navigator
      {...appStack}
      screenOptions={{
        ...appStack.screenOptions,
        headerShown: true,
        ...HeaderWithBackTitleProfile('Profil'),
      }}
    >
      <Stack.Screen name="MembershipInfo" component={MembershipInfoPage} />
      <Stack.Screen name="TulvarBankMembership" component={TulvarBankMembership} />
    </Stack.Navigator>
  );
}
