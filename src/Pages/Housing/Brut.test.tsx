import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { navigationRef } from '../../navigation';
import { useHousingStore } from '../../stores';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { sums } from '../../testing/homes';
import { openScreens } from '../../testing/openScreens';
import { Brut } from './Brut';

test('the size of a home tells for how much it can be insured; the rest stays as it is known', async () => {
  useHousingStore.inFront().setUavtCodeForHousing('3423002554');
  fakeNetwork({ '/house/get-estimated-gross-price/120': { data: sums } });
  await openScreens({ Brut }, { leadsTo: ['CalculateBonus'] });
  const goOn = screen.getByTestId(':continueButton/0');
  expect(goOn).toBeDisabled();
  await userEvent.type(screen.getByTestId(':grossArea/0'), '12');
  await userEvent.press(goOn);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Brut');

  await userEvent.type(screen.getByTestId(':grossArea/0'), '0');
  await userEvent.press(goOn);
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('CalculateBonus'));
  expect(useHousingStore.inFront().residanceCalculatePremium).toMatchObject({
    ...sums,
    storeyArea: 120,
    uavtCode: '3423002554',
  });
});
