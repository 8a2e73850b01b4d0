/*
 * Joins the menu, the entry page and the list into one stack with the header title shared by the
 * profile. The menu comes first and so is the page the stack opens with.
 */
import { createStackNavigator } from '@react-navigation/stack';
import type { FinancalInformationsRoutes } from '../../../../navigation/routes/profile';
import { innerStack } from '../../innerStack';
import { AddNewFinancalOption } from './AddNewFinancalOption';
import { FinancalInformationsMainPage } from './FinancalInformationsMainPage';
import { ListFinancalOption } from './ListFinancalOption';

/**
 * Created once outside the component; a new stack per render would remount the screens and lose
 * their state.
 */
const Stack = createStackNavigator<FinancalInformationsRoutes>();

/** The customer's bank accounts and cards. */
export function FinancalInformationsNavigator() {
  return (
    <Stack.Navigator {...innerStack('Finansal Bilgiler')}>
      <Stack.Screen name="FinancalInformationsMainPage" component={FinancalInformationsMainPage} />
      <Stack.Screen name="AddNewFinancalOption" component={AddNewFinancalOption} />
      <Stack.Screen name="ListFinancalOption" component={ListFinancalOption} />
    </Stack.Navigator>
  );
}
