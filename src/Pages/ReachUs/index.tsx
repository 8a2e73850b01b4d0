/*
 * Builds the stack that holds the contact page, the sender form, the message form, the earlier
 * messages and the result. The sender form serves two purposes, so its title is worked out from
 * the route params, while the other titles set here are fixed.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { appStack } from '../../Components/appStack';
import { HeaderWithBackTitle } from '../../Components/Headers/HeaderWithBackTitle';
import { lazyScreen } from '../../Components/lazyScreen';
import type { ReachUsRoutes } from '../../navigation/routes/reachUs';
import { PreviousMessages } from './PreviousMessages';
import { ReachUsScreen } from './ReachUsScreen';
import { SendMessageDetailsScreen } from './SendMessageDetailsScreen';
import { SendMessageScreen } from './SendMessageScreen';

const Stack = createStackNavigator<ReachUsRoutes>();

/**
 * Made once at module level: created inside the component, it would be a new type on each render
 * and its page would be mounted again.
 */
const MessageSuccessOrFail = lazyScreen(() => import('../DamageOperations/MessageSuccessOrFail'));

/**
 * Title of both steps of writing a message, so that the header stays the same between them.
 */
const SENDING = 'Mesaj Gönder';
const EARLIER_MESSAGES = 'Geçmiş Mesajlarım';

/** Where anybody writes to the insurer, reads what he wrote before, or calls. */
export default function ReachUs() {
  // The result page has its gesture turned off, so a swipe does not lead back to the form that was
  // just sent. Missing params give the sender form the title for writing.
  return (
    <Stack.Navigator {...appStack}>
      <Stack.Screen
        name="ReachUs"
        component={ReachUsScreen}
        options={HeaderWithBackTitle('Bize Ulaşın')}
      />
      <Stack.Screen
        name="SendMessage"
        component={SendMessageScreen}
        options={({ route }) =>
          HeaderWithBackTitle(route.params?.forPreviousMessages ? EARLIER_MESSAGES : SENDING)
        }
      />
      <Stack.Screen
        name="SendMessageDetails"
        component={SendMessageDetailsScreen}
        options={HeaderWithBackTitle(SENDING)}
      />
      <Stack.Screen
        name="PreviousMessages"
        component={PreviousMessages}
        options={HeaderWithBackTitle(EARLIER_MESSAGES)}
      />
      <Stack.Screen
        name="MessageSuccessOrFail"
        component={MessageSuccessOrFail}
        options={{ gestureEnabled: false }}
      />
    </Stack.Navigator>
  );
}
