import SystemSlider from '@react-native-community/slider';

interface SliderProps {
  /** Where it stands at first. From then on the customer alone moves it. */
  start: number;
  min: number;
  max: number;
  /** It stops only at `min` and a whole number of steps above it. */
  step: number;
  onChange: (value: number) => void;
  color: string;
  width: number;
  /** What browsers call it. Phones tell its identifier. */
  label: string;
  testID?: string;
  accessibilityLabel?: string;
}

export const Slider = ({ start, min, max, onChange, color, width, ...props }: SliderProps) => (
  <SystemSlider
    {...props}
    value={start}
    minimumValue={min}
    // The system's slider would stop at its end, too.
    maximumValue={highestStop(min, max, props.step)}
    onValueChange={onChange}
    thumbTintColor={color}
    minimumTrackTintColor={color}
    style={{ width, height: 40 }}
  />
);

const highestStop = (min: number, max: number, step: number) =>
  min + Math.floor((max - min) / step) * step;
