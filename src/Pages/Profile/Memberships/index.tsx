/*
 * Joins the list of memberships and the page for relatives in one stack, which opens on the list
 * because that screen comes first.
 */
import { createStackNavigator } from '@react-navigation/stack';
import type { MembershipInfoRoutes } from '../../../navigation/routes/profile';
import { innerStack } from '../innerStack';
import { MembershipInfoPage } from './MembershipInfoPage';
import { TulvarBankMembership } from './TulvarBankMembership';

/**
 * Created once, outside the component: a new stack on each render would remount its screens and
 * lose their state.
 */
const Stack = createStackNavigator<MembershipInfoRoutes>();

/** The customer's memberships, and his relatives at the partner bank. */
export function MembershipInfoNavigator() {
  return (
    <Stack.Navigator {...innerStack('Profil')}>
      <Stack.Screen name="MembershipInfo" component={MembershipInfoPage} />
      <Stack.Screen name="TulvarBankMembership" component={TulvarBankMembership} />
    </Stack.Navigator>
  );
}
