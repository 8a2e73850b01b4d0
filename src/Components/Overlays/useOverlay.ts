import { useEffect, useEffectEvent, useState } from 'react';
import { type Events, subscribe } from '../../controllers/eventBus';
import { type Area, areaInFront, useAreaInFront } from '../../stores/areas';
import { forgetWithCustomer } from '../../stores/createStore';

interface Overlay<Event> {
  isOpen: boolean;
  /** The event that came last, also after the overlay was closed. */
  event?: Event;
  /** Another number for each event: the `key` of what must begin anew with it. */
  arrival: number;
}

type Payload = Events[keyof Events];

const isLasting = (event?: Payload) =>
  typeof event === 'object' && 'isLasting' in event && event.isLasting;

/** Where the question was asked. Other messages have none, and are shown wherever the customer is. */
const askedIn = (event?: Payload) =>
  typeof event === 'object' && 'area' in event ? event.area : undefined;

const isShownIn = (area: Area, event?: Payload) => (askedIn(event) ?? area) === area;

/**
 * What an overlay shows. A new event opens it, or replaces what it shows, unless that is to last. A
 * question leaves with the area that has asked it, and comes back with it.
 */
export function useOverlay<Name extends keyof Events>(
  name: Name,
  onArrival?: (event: Events[Name]) => void,
) {
  /** The last is what the customer sees, if it belongs where he is. The others wait for him elsewhere. */
  const [overlays, setOverlays] = useState<Overlay<Events[Name]>[]>([]);
  const area = useAreaInFront();
  const arrived = useEffectEvent((event: Events[Name]) => onArrival?.(event));

  useEffect(
    () =>
      subscribe(name, (event) => {
        const front = areaInFront();
        setOverlays((all) => {
          const shown = all.findLast((each) => each.isOpen && isShownIn(front, each.event));
          if (isLasting(shown?.event) && !isLasting(event)) return all;
          const waiting = all.filter((each) => each.isOpen && !isShownIn(front, each.event));
          const arrival = Math.max(0, ...all.map((each) => each.arrival)) + 1;
          return [...waiting, { isOpen: true, event, arrival }];
        });
        arrived(event);
      }),
    [name],
  );

  // What one customer was asked is not for the next.
  useEffect(
    () =>
      forgetWithCustomer(() => setOverlays((all) => all.filter(({ event }) => !askedIn(event)))),
    [],
  );

  const inFront = overlays.filter(({ event }) => isShownIn(area, event));
  const overlay = inFront.findLast(({ isOpen }) => isOpen) ??
    inFront.at(-1) ?? { isOpen: false, arrival: 0 };

  /** Closes what was shown when it was pressed: a message that the press itself raised stays. */
  const close = () =>
    setOverlays((all) =>
      all.map((each) => (each.arrival === overlay.arrival ? { ...each, isOpen: false } : each)),
    );

  return { ...overlay, close };
}
