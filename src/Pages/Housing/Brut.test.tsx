/*
 * Opens the page for a home whose address code is known, types a size in two goes and checks where
 * the customer ends up and what the housing store then holds. An answer is prepared for 120 m²
 * alone, so a size of 12 must not lead on.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { navigationRef } from '../../navigation';
import { useHousingStore } from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { sums } from '../../testing/homes';
import { openScreens } from '../../testing/openScreens';
import { Brut } from './Brut';

test('the size of a home tells for how much it can be insured; the rest stays as it is known', async () => {
  useHousingStore.in(noArea).setUavtCodeForHousing('3423002554');
  fakeNetwork({ '/house/get-estimated-gross-price/120': { data: sums } });
  await openScreens({ Brut }, { leadsTo: ['CalculateBonus'] });
  const goOn = screen.getByTestId(':continueButton/0');
  expect(goOn).toBeDisabled();
  await userEvent.type(screen.getByTestId(':grossArea/0'), '12');
  await userEvent.press(goOn);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Brut');

  // The typed digit is added to the text already there, so '12' becomes '120'.
  await userEvent.type(screen.getByTestId(':grossArea/0'), '0');
  await userEvent.press(goOn);
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('CalculateBonus'));
  expect(useHousingStore.in(noArea).residanceCalculatePremium).toMatchObject({
    ...sums,
    storeyArea: 120,
    uavtCode: '3423002554',
  });
});
