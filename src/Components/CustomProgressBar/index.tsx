import { StyleSheet, View } from 'react-native';
import { RunningBar } from '../../platform/runningBar';

/** How long each story runs. */
const DURATION = 20_000;

interface ProgressBarProps {
  /** Of the bar's story. */
  index: number;
  activeStory: number;
  barWidth: number;
  isPaused: boolean;
  onFinished: () => void;
}

/** How far a story has run: those before the one on show are full, those after it empty. */
export const ProgressBar = ({
  index,
  activeStory,
  barWidth,
  isPaused,
  onFinished,
}: ProgressBarProps) => (
  <View style={[styles.track, { width: barWidth }]}>
    {index < activeStory && <View style={styles.full} />}
    {index === activeStory && (
      <RunningBar duration={DURATION} isPaused={isPaused} color="white" onFull={onFinished} />
    )}
  </View>
);

const styles = StyleSheet.create({
  track: {
    height: 3,
    marginRight: 2,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: '#B4ADAD',
  },
  full: { flex: 1, borderRadius: 2, backgroundColor: 'white' },
});
