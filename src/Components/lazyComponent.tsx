import { type ReactNode, startTransition, useEffect, useState } from 'react';

type Component<Props> = (props: Props) => ReactNode;

/** Until the code is asked for again: the customer may have lost his connection for a while. */
const PAUSE = 2000;

/**
 * A component whose code is fetched when it is first drawn, or before that by `fetchNow`. It shows
 * as soon as its code is there. (React's `lazy` would keep its stand-in for another 300 ms.)
 */
export function lazyComponent<Props extends object>(
  load: () => Promise<{ default: Component<Props> }>,
  StandIn: Component<Props>,
) {
  let fetched: Component<Props> | undefined;
  const fetchNow = async () => {
    fetched ??= (await load()).default;
  };

  function LazyComponent(props: Props) {
    const [Content, setContent] = useState(() => fetched);

    useEffect(() => {
      if (Content) return;
      let isWanted = true;
      const fetchAndShow = async () => {
        while (isWanted) {
          try {
            await fetchNow();
            // What moves on the screen meanwhile goes on.
            return startTransition(() => setContent(() => fetched));
          } catch {
            await new Promise((resolve) => setTimeout(resolve, PAUSE));
          }
        }
      };
      fetchAndShow();
      return () => {
        isWanted = false;
      };
    }, [Content]);

    return Content ? <Content {...props} /> : <StandIn {...props} />;
  }

  return Object.assign(LazyComponent, { fetchNow });
}
