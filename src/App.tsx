import { useEffect } from 'react';
import { LogBox } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { DeviceIntegrity } from './Components/DeviceIntegrity';
import { EnvIndicator, Overlays, ToastComponent } from './Components/Overlays';
import { fireBaseController } from './controllers/fireBaseController';
import { SDKController } from './controllers/SDKController';
import { deeplinkController } from './journeys/deeplinkController';
import { deleteCopies } from './platform/files';
import { idle } from './platform/idle';
import { hideLaunchScreen } from './platform/launchScreen';
import { keepPortrait } from './platform/orientation';
import { withoutFailing } from './platform/withoutFailing';
import { RootNavigation } from './Routes/RootNavigation';
import './services/pointsToast';
import { useUtilStore } from './stores';
import { themeDecider } from './theme';

/** Long enough for the splash to be seen. */
const LINK_ROUTER_DELAY = 1000;

withoutFailing(keepPortrait);
const sdkController = new SDKController();
sdkController.configureAdjust();
sdkController.initializeFBSDK();
// Most customers never sign out, and visitors cannot.
idle().then(deleteCopies);

export function App() {
  const { fromTulvarBank } = useUtilStore();

  useEffect(() => {
    // Not before the first drawing: the screen would be white until then.
    withoutFailing(hideLaunchScreen);
    LogBox.ignoreAllLogs();
    fireBaseController().initCollections();
  }, []);

  // Android keeps the app's code when the customer closes the app, and draws it anew when he returns.
  useEffect(() => {
    let stop = () => {};
    const start = setTimeout(() => {
      stop = deeplinkController().initDeepLink();
    }, LINK_ROUTER_DELAY);
    return () => {
      clearTimeout(start);
      stop();
    };
  }, []);

  useEffect(() => {
    themeDecider(fromTulvarBank ? 'tulvarbank' : 'default');
  }, [fromTulvarBank]);

  return (
    <SafeAreaProvider>
      <EnvIndicator />
      <ToastComponent />
      <RootNavigation />
      <Overlays />
      <DeviceIntegrity />
    </SafeAreaProvider>
  );
}
