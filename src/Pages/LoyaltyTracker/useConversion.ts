/*
 * Buys a gift with points and keeps the answer as `conversion`. A purchase runs through
 * useOneAtATime, needs a known customer, and keeps its answer only if the session is still the one
 * it began in. When a failure leaves the outcome open, the points are marked as unknown and the
 * customer is sent to the tracker with a warning.
 */
import { useState } from 'react';
import { useOneAtATime } from '../../Components/useOneAtATime';
import { fireBaseController } from '../../controllers/fireBaseController';
import { AlertController } from '../../controllers/overlayControllers';
import { go } from '../../navigation';
import { heard } from '../../navigation/heard';
import { isUnheard } from '../../services/client/backend.types';
import { sameSession } from '../../services/client/lateAnswers';
import { tellFailure } from '../../services/client/tellFailure';
import { buyGift, type IGift } from '../../services/gifts';
import { knownCustomer } from '../../services/sessionStart';
import { useUserBadgeStore } from '../../stores';
import { awaited } from '../../stores/areas';

interface Conversion {
  /** Null when the platform sends the code itself. */
  giftCode: string | null;
}

const MAYBE_CONVERTED =
  'İşleminizin sonucu öğrenilemedi, puanlarınız dönüştürülmüş olabilir. Lütfen tekrar denemeden önce bakiyenizi ve “Dönüştürülen Kodlar” listenizi kontrol ediniz.';

/** Turns points into a gift code. `conversion` is there once that has been done. */
export function useConversion() {
  const [conversion, setConversion] = useState<Conversion>();
  const run = useOneAtATime();

  const buy = async (point: number, { giftId, giftName }: IGift) => {
    fireBaseController().logEvents('money_point_used', { amount: point, type: giftName });
    const customer = await heard(knownCustomer);
    if (!customer) return;
    // Taken before the request goes out, so that an answer or a warning that comes after a change
    // of session is not shown in the new one.
    const isSameSession = sameSession();
    try {
      const answer = await awaited(() => buyGift(customer, point, giftId));
      if (isSameSession()) setConversion(answer);
    } catch (failure) {
      // Only an unheard failure leaves open whether the points were spent. The others are told as
      // plain failures, with the session check handed along.
      if (!isUnheard(failure)) tellFailure(failure, isSameSession);
      else if (isSameSession()) showWhatIsLeft();
    }
  };

  return { conversion, convert: (point: number, gift: IGift) => run(() => buy(point, gift)) };
}

/** A second try could spend the points twice: until they have been read anew, nobody knows them. */
function showWhatIsLeft() {
  useUserBadgeStore.getState().setIsKnown(false);
  // The time makes the parameters differ on each call, even if the tracker is already the open
  // screen.
  go('ProfileNavigator', { screen: 'LoyaltyTracker', params: { asOf: Date.now() } });
  new AlertController().lastingWarning('Uyarı', MAYBE_CONVERTED);
}
