import { sameSession, unchanged } from '../services/client/lateAnswers';
import { areaInFront, awaited, untilInFront } from '../stores/areas';
import { sameScreen } from '.';

interface Question {
  /** What the customer has entered or chosen for it. The answer counts as long as that holds. */
  about?: () => unknown;
  /** For a failure that leads on, or that nobody has told him of yet. */
  onFailure?: (failure: unknown) => void;
}

/**
 * Remembers who asks, where and about what, and tells later whether he still waits for the answer. If he
 * has been led elsewhere, that is when he comes back. For what needs no veil.
 */
export function stillWanted(about?: () => unknown) {
  const area = areaInFront();
  const holds = [sameSession(), sameScreen(), unchanged(() => about?.())];
  return async () => (await untilInFront(area)) && holds.every((isSame) => isSame());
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
  const isWanted = stillWanted(about);
  try {
    const answer = await awaited(ask);
    return (await isWanted()) ? answer : undefined;
  } catch (failure) {
    if (await isWanted()) onFailure?.(failure);
    return undefined;
  }
}

/** Does what a press asks for, under the veil, and tells whether it is done. */
export const done = async (act: () => Promise<unknown>, question?: Question) =>
  (await heard(() => act().then(() => true), question)) ?? false;
