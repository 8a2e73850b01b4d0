import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { refusal } from '../services/client/backend.types';
import { useAuth } from '../stores';
import { type Area, areaInFront, untilInFront, useArea } from '../stores/areas';

/** What a screen knows by now of the back-end's answer. */
export type Reading<Answer> = {
  /** Asks once more. An answer that is on the screen stays there until a new one has come. */
  again: () => Promise<void>;
} & (
  | { state: 'loading'; answer?: undefined }
  /** The insurer may have said why. */
  | { state: 'failed'; answer?: undefined; reason?: string }
  /** An empty list is an answer, too: there is nothing to show. */
  | { state: 'empty' | 'ready'; answer: Answer }
);

interface Heard<Answer> {
  subject: string;
  /** Missing when the question failed. */
  answer?: Answer;
  reason?: string;
}

/**
 * Reads what a screen shows:
 *
 *   const claims = useReading(() => getClaims(tckn), tckn);
 *   if (claims.state !== 'ready') return <ReadingNotice of={claims} nothing="Dosyanız bulunmamaktadır." />;
 *
 * `about` is what the customer has chosen to see. When that changes, and when another customer signs
 * in, it reads anew: an answer about something else is never shown, however late it comes. What is
 * known already can be given as `start`.
 */
export function useReading<Answer extends object>(
  read: (area: Area) => Promise<Answer>,
  about: string | number = '',
  start?: Answer,
): Reading<Answer> {
  const { sessionNumber } = useAuth();
  const area = useArea();
  const subject = `${sessionNumber}/${about}`;
  const [heard, setHeard] = useState<Heard<Answer> | undefined>(
    start && { subject, answer: start },
  );
  const wanted = useRef(subject);

  const again = async () => {
    // Asked for now, the answer would belong to the page that covers this one, and end with it.
    if (area !== areaInFront() && !(await untilInFront(area))) return;
    if (wanted.current !== subject) return;
    const news = await read(area).then(
      (answer): Heard<Answer> => ({ subject, answer }),
      (failure): Heard<Answer> => ({ subject, reason: refusal(failure).exceptionMsg || undefined }),
    );
    if (wanted.current !== subject) return;
    setHeard((before) => {
      const isAnswered = before?.subject === subject && before.answer;
      return isAnswered && !news.answer ? before : news;
    });
  };

  const begin = useEffectEvent((about: string) => {
    wanted.current = about;
    if (heard?.subject !== about) again();
  });
  useEffect(() => begin(subject), [subject]);

  if (heard?.subject !== subject) return { state: 'loading', again };
  const { answer, reason } = heard;
  if (!answer) return { state: 'failed', again, reason };
  const isEmpty = Array.isArray(answer) && answer.length === 0;
  return { state: isEmpty ? 'empty' : 'ready', answer, again };
}
