import {
  SensorType,
  useAnimatedReaction,
  useAnimatedSensor,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

interface PhoneTurnsProps {
  onTurn: (isOnItsSide: boolean) => void;
}

/** Tells when the customer lays the phone on its side or takes it upright, though the screen may not turn. */
export function PhoneTurns({ onTurn }: PhoneTurnsProps) {
  const { sensor } = useAnimatedSensor(SensorType.GRAVITY, {
    interval: 200,
    adjustToInterfaceOrientation: false,
  });
  const last = useSharedValue<boolean | undefined>(undefined);
  useAnimatedReaction(
    () => isOnItsSide(sensor.get()),
    (now) => {
      if (now === undefined || now === last.get()) return;
      // How he holds it at first is no turn.
      if (last.get() !== undefined) scheduleOnRN(onTurn, now);
      last.set(now);
    },
  );
  return null;
}

/** Metres per second squared. Less pulls along the screen of a phone that lies on a table. */
const LYING = 4;

/** Nothing for a phone that lies flat or is held askew. */
function isOnItsSide({ x, y }: { x: number; y: number }) {
  'worklet';
  const [across, along] = [Math.abs(x), Math.abs(y)];
  if (across > LYING && across > 2 * along) return true;
  if (along > LYING && along > 2 * across) return false;
}
