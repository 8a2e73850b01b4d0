/*
 * Gathers the pages of the profile in one stack and decides what they show by the state of the
 * customer's record. Nothing is drawn unless the page is his own. While the record is unknown,
 * MissingRecord stands in for the content of every screen, and once it is known the pages appear
 * in the same stack. A screen that gains focus also triggers the reload of an outdated contact.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { appStack } from '../../Components/appStack';
import { HeaderWithBackTitle } from '../../Components/Headers/HeaderWithBackTitle';
import { MissingRecord } from '../../Components/MissingRecord';
import { useOwnPage } from '../../Components/useOwnPage';
import type { ProfileRoutes } from '../../navigation/routes/profile';
import { reloadOutdatedContact } from '../../services/profile';
import { hasRecord, useContact } from '../../stores';
import { LoyaltyTracker } from '../LoyaltyTracker';
import { ConvertedCodes } from '../LoyaltyTracker/ConvertedCodes';
import { ConvertPoints } from '../LoyaltyTracker/ConvertPoints';
import { ContactInfoNavigator } from './ContactInfo';
import { MainProfile } from './MainProfile';
import { MembershipInfoNavigator } from './Memberships';
import { PermissionsNavigator } from './Permissions';
import { PersonalInfoNavigator } from './PersonalInfo';
import { ProfileTakePhotoPage } from './ProfileTakePhotoPage';
import { FinancalInformationsNavigator } from './unopened/FinancialInformation';
import { SavedCreditCardsInfoNavigator } from './unopened/SavedCards';

/**
 * One stack for the module, so that drawing the navigator again keeps its pages and their state.
 */
const Stack = createStackNavigator<ProfileRoutes>();

/** Where a signed-in customer looks after his own data, his permissions and his points. */
export default function ProfileNavigator() {
  const { isOwn } = useOwnPage(undefined);
  // Follows the contact store, so the real pages replace MissingRecord as soon as the record
  // arrives.
  const isKnown = hasRecord(useContact());
  // Stands after both hooks, because React needs the same hooks to run at every drawing.
  if (!isOwn) return null;
  // The screenLayout still calls the shared one of appStack and swaps only the children, so the
  // frame around a page is the same with or without a record. In screenOptions the later entries
  // win: headerShown comes last and overrides what the spreads before it may set, while the
  // options of a single screen override them all. The name PermissionsInfo is also used by the
  // permissions page to reach its explanations and must change in both places.
  return (
    <Stack.Navigator
      {...appStack}
      screenLayout={({ children, ...screen }) =>
        appStack.screenLayout({ ...screen, children: isKnown ? children : <MissingRecord /> })
      }
      screenListeners={{ focus: reloadOutdatedContact }}
      screenOptions={{
        ...appStack.screenOptions,
        ...HeaderWithBackTitle('Profil'),
        // The inner stacks have headers of their own.
        headerShown: !isKnown,
      }}
    >
      <Stack.Screen
        name="MainProfile"
        component={MainProfile}
        options={HeaderWithBackTitle('Profil')}
      />
      <Stack.Screen
        name="LoyaltyTracker"
        component={LoyaltyTracker}
        options={HeaderWithBackTitle('Cüzdanım')}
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
        options={HeaderWithBackTitle('Puanımı Dönüştür')}
      />
      <Stack.Screen
        name="ConvertedCodes"
        component={ConvertedCodes}
        options={HeaderWithBackTitle('Dönüştürülen Kodlar')}
      />
    </Stack.Navigator>
  );
}
