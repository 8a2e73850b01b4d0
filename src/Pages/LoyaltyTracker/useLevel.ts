import { type IUserLevel, useUserBadgeStore } from '../../stores';

/** The customer's level. Until his points have come nobody knows it: the tasks give their name then. */
export function useLevel(): IUserLevel {
  const { isKnown, userLevel } = useUserBadgeStore();
  return isKnown ? userLevel : { ...userLevel, title: 'Görevler' };
}
