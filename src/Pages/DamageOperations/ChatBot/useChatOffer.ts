import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { isLLmActive } from '../../../services/llm';

/** The page has settled by then. */
const DELAY = 800;

/**
 * Whether the chat assistant is offered on a screen, which is asked anew whenever that comes to the
 * front:
 *
 *   {useChatOffer() && <ChatBot />}
 */
export function useChatOffer() {
  const [isOffered, setIsOffered] = useState(false);
  useFocusEffect(
    useCallback(() => {
      let isInFront = true;
      let timer: ReturnType<typeof setTimeout>;
      isLLmActive().then(
        (isActive) => {
          if (isInFront) timer = setTimeout(() => setIsOffered(isActive), DELAY);
        },
        () => {
          if (isInFront) setIsOffered(false);
        },
      );
      return () => {
        isInFront = false;
        clearTimeout(timer);
      };
    }, []),
  );
  return isOffered;
}
