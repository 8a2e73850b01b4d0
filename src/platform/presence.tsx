import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';

const Leaving = createContext(false);

/** How long an entrance takes on its way back. */
export const EXIT_DURATION = 250;

/** Whether what is around has gone already, and is only drawn for its way out. */
export const useIsLeaving = () => useContext(Leaving);

/** Keeps a section that goes on the screen until the entrances in it have gone the way back. */
export function Presence({ children }: PropsWithChildren) {
  const isHere = Boolean(children);
  const [lastSeen, setLastSeen] = useState(children);
  if (isHere && children !== lastSeen) setLastSeen(children);

  const isLeaving = !isHere && Boolean(lastSeen);
  useEffect(() => {
    if (!isLeaving) return;
    const end = setTimeout(() => setLastSeen(null), EXIT_DURATION);
    return () => clearTimeout(end);
  }, [isLeaving]);

  return <Leaving value={isLeaving}>{isHere ? children : lastSeen}</Leaving>;
}
