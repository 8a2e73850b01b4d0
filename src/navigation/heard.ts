import { sameSession, unchanged } from '../services/client/lateAnswers';
import { awaited } from '../stores/roads';
import { sameScreen } from '.';

interface Question {
  /** What the customer has entered or chosen for it. The answer counts as long as that holds. */
  about?: () => unknown;
  /** For a failure that leads on, or that nobody has told him of yet. */
  onFailure?: (failure: unknown) => void;
}

/**
 * What the insurer answers to a press, under the veil:
 *
 *   const offer = await heard(() => getOffer(request));
 *   if (offer) navigation.navigate('Offer', { offer });
 *
 * Nothing comes back where the call has failed: the customer has been told why, and may press again.
 * Nor where he has moved on by then, to another screen or by signing out.
 */
export async function heard<Answer>(
  ask: () => Promise<Answer>,
  { about, onFailure }: Question = {},
): Promise<Answer | undefined> {
  const holds = [sameSession(), sameScreen(), unchanged(() => about?.())];
  const isWanted = () => holds.every((isSame) => isSame());
  try {
    const answer = await awaited(ask);
    return isWanted() ? answer : undefined;
  } catch (failure) {
    if (isWanted()) onFailure?.(failure);
    return undefined;
  }
}

/** The same for what has no answer: whether it is done. */
export const done = async (act: () => Promise<unknown>, question?: Question) =>
  (await heard(() => act().then(() => true), question)) ?? false;
