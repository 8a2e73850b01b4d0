import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

/** Turns while something is on its way. */
export const Spinner = (props: ActivityIndicatorProps) => (
  <ActivityIndicator {...props} aria-label="Yükleniyor" />
);
