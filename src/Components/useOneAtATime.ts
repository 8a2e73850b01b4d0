import { useState } from 'react';

function oneAtATime() {
  let isRunning = false;
  return async (action?: () => unknown) => {
    if (isRunning) return;
    isRunning = true;
    try {
      await action?.();
    } finally {
      isRunning = false;
    }
  };
}

/**
 * A second press must not pay, send or create a second time. What this hook gives runs an action,
 * and ignores others until it has ended:
 *
 *   const run = useOneAtATime();
 *   <Pressable onPress={() => run(pay)} />
 */
export const useOneAtATime = () => useState(oneAtATime)[0];
