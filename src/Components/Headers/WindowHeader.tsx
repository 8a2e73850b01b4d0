import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { HeaderWithBackTitle } from './HeaderWithBackTitle';

interface WindowHeaderProps {
  title: string;
  onBack: () => void;
}

/** For a window that looks like a screen: no navigator gives it a header. */
export function WindowHeader({ title, onBack }: WindowHeaderProps) {
  const { headerLeft, headerStyle } = HeaderWithBackTitle(title, onBack);
  return (
    <SafeAreaView edges={['top']} style={[styles.header, { height: headerStyle.height }]}>
      {headerLeft()}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ header: { justifyContent: 'center', backgroundColor: '#fff' } });
