/*
 * Reports screen turns as true for anything but 'PORTRAIT'; the effect event lets one subscription
 * reach the latest onTurn.
 */
import { useEffect, useEffectEvent } from 'react';
import { onScreenTurned } from './orientation';
import type * as phone from './phoneTurns';

/** A page turns with the phone. */
export const PhoneTurns: typeof phone.PhoneTurns = ({ onTurn }) => {
  const tell = useEffectEvent(onTurn);
  useEffect(() => onScreenTurned((orientation) => tell(orientation !== 'PORTRAIT')), []);
  return null;
};
