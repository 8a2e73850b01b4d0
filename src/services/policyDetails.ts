import { type IPolicy, useConstant } from '../stores';
import {
  calculatePercantageBetweeenTwoDates,
  getMonthName,
  getPolicyDate,
  humanizeDate,
} from './GlobalFunctions';

/** What the pages of a policy need to draw its head at once. */
export interface IPolicyDetailsParams {
  sharedElementTranstion: false;
  policyNo: string;
  /** Of the policy's group. */
  color: string;
  /** Day of the month on which it ends or, before its term, begins. */
  policyDate: number;
  circleMonth: string;
  timeLeft: string;
  /** How much of its term has passed. */
  circlePercentage: number;
}

export const policyDetailsParams = ({
  policyNumber,
  policyGroup,
  startDate,
  endDate,
}: IPolicy): IPolicyDetailsParams => ({
  sharedElementTranstion: false,
  policyNo: policyNumber,
  color: useConstant.getState().policies[policyGroup].color,
  policyDate: getPolicyDate(startDate, endDate),
  circleMonth: getMonthName(startDate, endDate),
  timeLeft: humanizeDate(startDate, endDate),
  circlePercentage: calculatePercantageBetweeenTwoDates(startDate, endDate),
});
