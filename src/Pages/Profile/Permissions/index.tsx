/*
 * Joins the permissions page, the explanation page and a PDF page in one stack, where the latter
 * two take their header title from the route parameters.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { appStack } from '../../../Components/appStack';
import { HeaderWithBackTitle } from '../../../Components/Headers/HeaderWithBackTitle';
import type { PermissionsRoutes } from '../../../navigation/routes/profile';
import PdfPage from '../../PdfPage';
import { PermissionInfo } from './PermissionInfo';
import PermissionMain from './PermissionMain';

/**
 * Created once for the module: a stack made during drawing would be a new component each time and
 * lose its pages.
 */
const Stack = createStackNavigator<PermissionsRoutes>();

/** What the customer allows the insurer to do with his data. */
export function PermissionsNavigator() {
  // A PDF opened without a title gets an empty one.
  return (
    <Stack.Navigator {...appStack}>
      <Stack.Screen
        name="mainPermissionsPage"
        component={PermissionMain}
        options={HeaderWithBackTitle('Yasal İzinler')}
      />
      <Stack.Screen
        name="permissionsInfoPage"
        component={PermissionInfo}
        options={({ route }) => HeaderWithBackTitle(route.params.title)}
      />
      <Stack.Screen
        name="PdfPage"
        component={PdfPage}
        options={({ route }) => HeaderWithBackTitle(route.params.title ?? '')}
      />
    </Stack.Navigator>
  );
}
