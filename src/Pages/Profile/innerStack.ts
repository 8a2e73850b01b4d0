import { appStack } from '../../Components/appStack';
import { HeaderWithBackTitleProfile } from '../../Components/Headers/HeaderWithBackTitle';

/** What the stacks within the profile have in common: <Stack.Navigator {...innerStack('Profil')}> */
export const innerStack = (title: string) => ({
  ...appStack,
  screenOptions: {
    ...appStack.screenOptions,
    ...HeaderWithBackTitleProfile(title),
  },
});
