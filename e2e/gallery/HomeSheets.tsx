/*
 * Fills the stores with a signed-in customer, one car policy in its renewal period and a mileage
 * notification, then renders the sheets that draw on them. The button signs the customer out.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { RadiusButton } from '../../src/Components/RadiusButton';
import TarvoCascoSheets from '../../src/Pages/Home/TarvoCascoSheets';
import { useAuth, usePolicies, useTarvoCascoKmNotifications } from '../../src/stores';
import { samplePolicy } from './samplePolicy';

/** Both kinds of sheet, the offer of a renewal above. The screen behind them stays usable. */
export function HomeSheets() {
  // Runs once after mounting. Running it again would sign the customer back in after a press on
  // the button.
  useEffect(() => {
    const car = samplePolicy('VEHICLE', '762', { inRenewalPeriod: true });
    const { policyNumber, renewalNumber } = car;
    useAuth.setState({ isUserLoggedIn: true });
    usePolicies.getState().setActivePolicies({ VEHICLE: [car] });
    // Carries the policy's own numbers, so the notification can be matched to it.
    useTarvoCascoKmNotifications
      .getState()
      .setTarvoCascoKmNotifications([{ policyNumber, renewalNumber, plate: '34ABC12345' }]);
  }, []);
  return (
    <View style={{ flex: 1, padding: 24 }}>
      <RadiusButton
        innerText="Çıkış yap"
        disabled
        onPress={() => useAuth.getState().logout()}
        testID="signOut"
      />
      <TarvoCascoSheets />
    </View>
  );
}
