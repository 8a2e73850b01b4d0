/*
 * Builds the navigator for the list of campaigns, the details and the conditions. Nothing is
 * rendered unless useOwnPage reports the page as the customer's own, and without a contact record
 * the screens keep their layout but show MissingRecord as their content. The page type given to
 * this route travels on to the list, which passes it to the details.
 */
import { createStackNavigator, type StackScreenProps } from '@react-navigation/stack';
import { appStack } from '../../Components/appStack';
import { HeaderWithBackTitle } from '../../Components/Headers/HeaderWithBackTitle';
import { MissingRecord } from '../../Components/MissingRecord';
import { useOwnPage } from '../../Components/useOwnPage';
import type { HomeRoutes } from '../../navigation/routes';
import type { ContactCampaignsRoutes } from '../../navigation/routes/contactCampaigns';
import { hasRecord, useContact } from '../../stores';
import { ContactCampaignDetails } from './ContactCampaignDetails';
import { ContactCampaignDetailsRules } from './ContactCampaignDetailsRules';
import { ContactCampaignsList } from './ContactCampaignsList';

/**
 * Created once, outside the component: a navigator made during a render would be a new type each
 * time and lose the state of its screens.
 */
const Stack = createStackNavigator<ContactCampaignsRoutes>();

/** The campaigns that the insurer offers to this one customer. */
export default function ContactCampaignsStack({
  route,
}: StackScreenProps<HomeRoutes, 'ContactCampaignsStack'>) {
  const { isOwn } = useOwnPage(route.params);
  const isKnown = hasRecord(useContact());
  // Stands after the hooks, as React needs them called in the same order on every render.
  if (!isOwn) return null;
  return (
    <Stack.Navigator
      {...appStack}
      screenLayout={({ children, ...screen }) =>
        appStack.screenLayout({ ...screen, children: isKnown ? children : <MissingRecord /> })
      }
    >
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
