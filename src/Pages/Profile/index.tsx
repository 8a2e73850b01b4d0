import { StackActions } from '@react-navigation/native';
import { createStackNavigator, type StackScreenProps } from '@react-navigation/stack';
import { useEffect } from 'react';
import { appStack } from '../../Components/appStack';
import { HeaderWithBackTitle } from '../../Components/Headers/HeaderWithBackTitle';
import type { HomeRoutes } from '../../navigation/routes';
import type { ProfileRoutes } from '../../navigation/routes/profile';
import { forgetWithCustomer } from '../../stores/createStore';
import { ContactInfoNavigator } from './ContactInfo';
import { FinancalInformationsNavigator } from './FinancialInformation';
import { MainProfile } from './MainProfile';
import { MembershipInfoNavigator } from './Memberships';
import { PermissionsNavigator } from './Permissions';
import { PersonalInfoNavigator } from './PersonalInfo';
import { ProfileTakePhotoPage } from './ProfileTakePhotoPage';
import { SavedCreditCardsInfoNavigator } from './SavedCards';
import { ConvertedCodes } from './Wallet/ConvertedCodes';
import { ConvertPoints } from './Wallet/ConvertPoints';
import { LoyaltyTracker } from './Wallet/LoyaltyTracker';

const Stack = createStackNavigator<ProfileRoutes>();

const withTitle = (title: string) => ({ headerShown: true, ...HeaderWithBackTitle(title) });

/** Where a signed-in customer looks after his own data, his permissions and his points. */
export default function ProfileNavigator({
  navigation,
  route: { key: source },
}: StackScreenProps<HomeRoutes, 'ProfileNavigator'>) {
  // It closes when he signs out, or the next one would find here what he has typed.
  useEffect(
    () =>
      forgetWithCustomer(() =>
        navigation.dispatch(({ key: target }) => ({ ...StackActions.pop(), source, target })),
      ),
    [navigation, source],
  );

  return (
    <Stack.Navigator {...appStack}>
      <Stack.Screen name="MainProfile" component={MainProfile} options={withTitle('Profil')} />
      <Stack.Screen
        name="LoyaltyTracker"
        component={LoyaltyTracker}
        options={withTitle('Cüzdanım')}
      />
      <Stack.Screen name="TakePhoto" component={ProfileTakePhotoPage} />
      <Stack.Screen name="ContactInfo" component={ContactInfoNavigator} />
      <Stack.Screen name="PersonalInfo" component={PersonalInfoNavigator} />
      <Stack.Screen name="FinancalInformations" component={FinancalInformationsNavigator} />
      <Stack.Screen name="MembershipInfo" component={MembershipInfoNavigator} />
      <Stack.Screen name="PermissionsInfo" component={PermissionsNavigator} />
      <Stack.Screen name="SavedCreditCardInfoPage" component={SavedCreditCardsInfoNavigator} />
      <Stack.Screen
        name="ConvertPoints"
        component={ConvertPoints}
        options={withTitle('Puanımı Dönüştür')}
      />
      <Stack.Screen
        name="ConvertedCodes"
        component={ConvertedCodes}
        options={withTitle('Dönüştürülen Kodlar')}
      />
    </Stack.Navigator>
  );
}
