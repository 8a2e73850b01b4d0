import { CommonActions, useNavigation } from '@react-navigation/native';
import { useGeneralDamageStore, useVehicleAndHousingStore } from '../../../../stores';
import type { Page } from './questionOrder';

/** The damage that the questions are about, as far as it is known. */
export function useDamage() {
  const { damageType } = useGeneralDamageStore();
  const { demandType, disasterType } = useVehicleAndHousingStore();
  return { damageType, demandType, disasterType };
}

/** Leads on to another question, or to a page of the damage report around them. */
export function useWay() {
  const { dispatch } = useNavigation();
  return (page: Page, answers?: object) => dispatch(CommonActions.navigate(page, answers));
}
