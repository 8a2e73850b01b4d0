import { useEffect, useEffectEvent, useState } from 'react';
import { type Events, subscribe } from '../../controllers/eventBus';

interface Overlay<Event> {
  isOpen: boolean;
  /** The event that came last, also after the overlay was closed. */
  event?: Event;
  /** Another number for each event: the `key` of what must begin anew with it. */
  arrival: number;
}

const isLasting = (event?: Events[keyof Events]) =>
  typeof event === 'object' && 'isLasting' in event && event.isLasting;

/** What an overlay shows. A new event opens it, or replaces what it shows, unless that is to last. */
export function useOverlay<Name extends keyof Events>(
  name: Name,
  onArrival?: (event: Events[Name]) => void,
) {
  const [overlay, setOverlay] = useState<Overlay<Events[Name]>>({ isOpen: false, arrival: 0 });
  const arrived = useEffectEvent((event: Events[Name]) => onArrival?.(event));

  useEffect(
    () =>
      subscribe(name, (event) => {
        setOverlay((now) =>
          now.isOpen && isLasting(now.event) && !isLasting(event)
            ? now
            : { isOpen: true, event, arrival: now.arrival + 1 },
        );
        arrived(event);
      }),
    [name],
  );

  /** Closes what was shown when it was pressed: a message that the press itself raised stays. */
  const close = () =>
    setOverlay((now) => (now.arrival === overlay.arrival ? { ...now, isOpen: false } : now));

  return { ...overlay, close };
}
