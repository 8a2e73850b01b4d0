import type { StackScreenProps } from '@react-navigation/stack';
import type { FinancalInformationsRoutes } from '../../../../navigation/routes/profile';
import { CardDetails } from './CardDetails';
import { IbanDetails } from './IbanDetails';

/** An account or a card to be typed in. Nothing of it is kept or sent. */
export function AddNewFinancalOption({
  navigation,
  route,
}: StackScreenProps<FinancalInformationsRoutes, 'AddNewFinancalOption'>) {
  const { type, description } = route.params;
  const goOn = () => navigation.navigate('ListFinancalOption', route.params);
  return type === 'Iban' ? (
    <IbanDetails onSave={goOn} />
  ) : (
    <CardDetails description={description} onSave={goOn} />
  );
}
