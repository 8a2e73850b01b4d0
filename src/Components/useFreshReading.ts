import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { type Reading, useReading } from './useReading';

/**
 * Reads like `useReading`, and asks again whenever the customer comes back to the screen: what he has
 * done elsewhere may have changed the answer.
 */
export function useFreshReading<Answer extends object>(
  read: () => Promise<Answer>,
): Reading<Answer> {
  const reading = useReading(read);
  const refresh = useEffectEvent(() => {
    if (reading.state !== 'loading') reading.again();
  });
  useFocusEffect(useCallback(() => refresh(), []));
  return reading;
}
