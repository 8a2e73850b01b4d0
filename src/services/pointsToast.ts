/*
 * Listens from its import on to the answers of the back-end, asks after each whether the customer
 * earned points, and shows a toast and logs an event if so.
 */
import { fireBaseController } from '../controllers/fireBaseController';
import { ToastController } from '../controllers/overlayControllers';
import { withoutFailing } from '../platform/withoutFailing';
import { buyer, useAuth, useContact } from '../stores';
import { areaInFront } from '../stores/areas';
import { onAnswer } from './client/http';
import { sameSession } from './client/lateAnswers';
import { getUserBadgeStatus } from './userpoint';

/**
 * Answers to these paths ask nothing further, or each question would set off the next without end.
 * They are compared as beginnings, since the customer's number follows.
 */
const QUESTIONS_ABOUT_POINTS = [
  '/userpoint/getUserBadgeStatus',
  '/userpoint/getCampaignEventResponseDto',
];

onAnswer(({ logged }) => withoutFailing(() => getUseBadgeStates(logged)));

/** Any answer may stand for a transaction that earned points: asks, and tells the customer. */
async function getUseBadgeStates(answered: string) {
  const { isUserLoggedIn } = useAuth.getState();
  const { externalContactNumber } = isUserLoggedIn ? useContact.getState() : buyer(areaInFront());
  if (!externalContactNumber) return;
  if (QUESTIONS_ABOUT_POINTS.some((part) => answered.startsWith(part))) return;

  // Must be taken before the wait, to notice a sign-out that happens during it.
  const isSameSession = sameSession();
  const { pointsEarned, campaignDefinition } = await getUserBadgeStatus(externalContactNumber);
  if (pointsEarned > 0 && isSameSession()) {
    new ToastController().show(`${pointsEarned} Puan Kazandınız.`, campaignDefinition);
    fireBaseController().logEvents('points_earned', { point: pointsEarned });
  }
}
