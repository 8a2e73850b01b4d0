import { Adjust, AdjustConfig, AdjustEvent } from 'react-native-adjust';

export function startAttribution(appToken: string, isProduction: boolean) {
  const config = new AdjustConfig(
    appToken,
    isProduction ? AdjustConfig.EnvironmentProduction : AdjustConfig.EnvironmentSandbox,
  );
  config.setLogLevel(isProduction ? AdjustConfig.LogLevelSuppress : AdjustConfig.LogLevelVerbose);
  // Seconds that a customer has on an iPhone to say whether he may be followed, before his installation
  // is counted.
  config.setAttConsentWaitingInterval(120);
  Adjust.initSdk(config);
}

export const trackAttributionEvent = (token: string) => Adjust.trackEvent(new AdjustEvent(token));
