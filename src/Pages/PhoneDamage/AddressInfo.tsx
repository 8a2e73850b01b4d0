/*
 * Offers two ways to name the address for the return and leads to a different screen for each. The
 * home address goes to ExtraInfo if the damage store says that the customer is outside Istanbul,
 * otherwise to DeliveryDate; a new address goes to MapAddress. The choice itself is not stored
 * here.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { ScrollPageContainer } from '../../Components/PageContainer';
import { Prompt } from '../../Components/Prompt';
import { Text } from '../../Components/Text';
import type { DamageOperationsRoutes } from '../../navigation/routes/damageOperations';
import type { PhoneDamageRoutes } from '../../navigation/routes/phoneDamage';
import { useDamagePhoneStore } from '../../stores';
import { ChoiceCard } from './ChoiceCard';

/** Where the repaired phone comes back to. */
export function AddressInfo() {
  // Typed with the routes of both navigators, so that a target from either is accepted.
  const { navigate } = useNavigation<NavigationProp<DamageOperationsRoutes & PhoneDamageRoutes>>();
  const { outOfIstanbul } = useDamagePhoneStore();
  return (
    <ScrollPageContainer>
      <Prompt>Lütfen teslimat adresinizi seçiniz.</Prompt>
      <ChoiceCard
        title="Ev Adresi"
        onPress={() => navigate(outOfIstanbul ? 'ExtraInfo' : 'DeliveryDate')}
      />
      <ChoiceCard
        title="Yeni adres girişi yapmak istiyorum."
        onPress={() => navigate('MapAddress')}
      />
      <Text color="blueGrey" style={{ marginTop: 20 }}>
        *Teslimat sürecinde herhangi bir sorun yaşanmaması adına adresinizin eksiksiz olduğundan
        emin olunuz.
      </Text>
    </ScrollPageContainer>
  );
}
