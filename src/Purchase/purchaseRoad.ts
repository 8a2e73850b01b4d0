import { HeaderWithProgressArray } from '../Components/Headers';

/**
 * The headers of a product's steps, which show how far the customer has come:
 *
 *   const step = purchaseRoad('Genel Bilgiler', 'Araç Bilgileri', 'Ödeme İşlemi');
 *   <Stack.Screen name="CarInfo" component={CarInfo} options={() => step('Araç Bilgileri', 1)} />
 */
export const purchaseRoad =
  (...steps: string[]) =>
  (title: string, step: number) => ({
    headerShown: true,
    ...HeaderWithProgressArray(title, step, steps),
  });
