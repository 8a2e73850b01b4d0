import { Adjust, AdjustConfig, AdjustEvent } from 'react-native-adjust';

export function startAttribution(appToken: string, isProduction: boolean) {
  const config = new AdjustConfig(
    appToken,
    isProduction ? AdjustConfig.EnvironmentProduction : AdjustConfig.EnvironmentSandbox,
  );
  config.setLogLevel(isProduction ? AdjustConfig.LogLevelSuppress : AdjustConfig.LogLevelVerbose);
  // Seconds. An iPhone asks meanwhile whether it may follow the customer, and the installation counts with his answer.
  config.setAttConsentWaitingInterval(120);
  Adjust.initSdk(config);
}

export const trackAttributionEvent = (token: string) => Adjust.trackEvent(new AdjustEvent(token));
