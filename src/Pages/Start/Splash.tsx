/*
 * Runs the automatic sign-in and the splash animation side by side. The end of the animation, not
 * the answer to the sign-in, decides when handOver leads on, so the next screen can open while the
 * sign-in is still running. The stored onboarding flag then chooses between the app and the
 * slides.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { replaceRoot } from '../../navigation';
import type { StartRoutes } from '../../navigation/routes';
import { Animation } from '../../platform/animation';
import { getPublicIp } from '../../platform/publicIp';
import { withoutFailing } from '../../platform/withoutFailing';
import { autoLoginWithTokens } from '../../services/sessionStart';
import { settings } from '../../settings';
import { ONBOARDING_KEY, storage, useDevice } from '../../stores';
import { LaunchGround } from './LaunchGround';

/** Plays while the customer of the last time is signed in, and hands over to the app. */
export function Splash({ navigation }: StackScreenProps<StartRoutes>) {
  // The empty dependency list allows one attempt for each mounting, however often the splash
  // renders.
  useEffect(() => {
    withoutFailing(autoLoginWithTokens);
  }, []);

  const handOver = () => {
    // Not awaited, so a slow lookup doesn't hold up the navigation below.
    withoutFailing(learnPublicIp);
    if (storage.getBoolean(ONBOARDING_KEY)) replaceRoot('SideMenu');
    // Nobody may go back to a splash that has played: nothing leads on from there.
    else navigation.replace('Onboarding');
  };

  return (
    <LaunchGround>
      <Animation
        source={() => import('../../assets/animations/splash.json')}
        autoPlay
        speed={0.8}
        firstFrame={0}
        lastFrame={200}
        resizeMode="cover"
        onFinish={handOver}
        style={styles.animation}
      />
    </LaunchGround>
  );
}

async function learnPublicIp() {
  const { ipAddress, setIpAdress } = useDevice.getState();
  // An address already in the store is kept, and without a configured service there is no lookup.
  if (ipAddress === undefined && settings.publicIpService) {
    setIpAdress(await getPublicIp(settings.publicIpService));
  }
}

const styles = StyleSheet.create({
  animation: { ...StyleSheet.absoluteFill, transform: [{ scale: 1.1 }] },
});
