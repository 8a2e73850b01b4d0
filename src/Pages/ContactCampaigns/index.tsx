import { createStackNavigator, type StackScreenProps } from '@react-navigation/stack';
import { HeaderWithBackTitle } from '../../Components/Headers';
import { appStack } from '../../Routes/appStack';
import type { HomeRoutes } from '../../Routes/routes';
import { ContactCampaignDetails } from './ContactCampaignDetails';
import { ContactCampaignDetailsRules } from './ContactCampaignDetailsRules';
import { ContactCampaignsList } from './ContactCampaignsList';
import type { ContactCampaignsRoutes } from './routes';

const Stack = createStackNavigator<ContactCampaignsRoutes>();

/** The campaigns that the insurer offers to this one customer. */
export default function ContactCampaignsStack({
  route,
}: StackScreenProps<HomeRoutes, 'ContactCampaignsStack'>) {
  return (
    <Stack.Navigator {...appStack} screenOptions={{ ...appStack.screenOptions, headerShown: true }}>
      <Stack.Screen
        name="ContactCampaignsList"
        component={ContactCampaignsList}
        initialParams={{ pageType: route.params?.pageType }}
        options={HeaderWithBackTitle('Kampanyalar')}
      />
      <Stack.Screen
        name="ContactCampaignDetails"
        component={ContactCampaignDetails}
        options={HeaderWithBackTitle('Kampanya Detayı')}
      />
      <Stack.Screen
        name="ContactCampaignDetailsRules"
        component={ContactCampaignDetailsRules}
        options={HeaderWithBackTitle('Kampanya Koşulları')}
      />
    </Stack.Navigator>
  );
}
