/*
 * Sets up the stack with the payment screen and the page that shows a PDF.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { appStack } from '../../Components/appStack';
import { HeaderWithBackTitle } from '../../Components/Headers/HeaderWithBackTitle';
import type { PaymentRoutes } from '../../navigation/routes/payment';
import PdfPage from '../PdfPage';
import Payment from './Payment';

const Stack = createStackNavigator<PaymentRoutes>();

/** The payment of products that have no stack of their own. */
export default function PaymentNavigator() {
  // The titles are functions of the route, so they follow its parameters. Payment has to be opened
  // with a summary, while PdfPage does without a name and then has an empty title.
  return (
    <Stack.Navigator {...appStack}>
      <Stack.Screen
        name="Payment"
        component={Payment}
        options={({ route }) => HeaderWithBackTitle(route.params.summary.title)}
      />
      <Stack.Screen
        name="PdfPage"
        component={PdfPage}
        options={({ route }) => HeaderWithBackTitle(route.params.name ?? '')}
      />
    </Stack.Navigator>
  );
}
