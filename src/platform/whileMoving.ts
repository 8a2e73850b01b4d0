/** No honest answer keeps a customer waiting longer. An iPhone gives up by itself then. */
export const LONGEST_SILENCE = 60_000;

/** A timer is never that late while its phone is awake. */
const ASLEEP = 1000;

/**
 * Ends a transfer of which nothing has been heard for too long: whoever waits for it would never come
 * out. The transfer tells of each step that it gets on.
 */
export function whileMoving<Result>(
  transfer: (moved: () => void, signal: AbortSignal) => Promise<Result>,
): Promise<Result> {
  return new Promise((resolve, reject) => {
    const ending = new AbortController();
    let timer: ReturnType<typeof setTimeout>;
    const moved = () => {
      clearTimeout(timer);
      const end = Date.now() + LONGEST_SILENCE;
      timer = setTimeout(() => {
        // What has come meanwhile is heard only now.
        if (Date.now() > end + ASLEEP) moved();
        else {
          reject(new Error('Nothing has been heard for too long'));
          ending.abort();
        }
      }, LONGEST_SILENCE);
    };
    moved();
    transfer(moved, ending.signal)
      .finally(() => clearTimeout(timer))
      .then(resolve, reject);
  });
}
