// biome-ignore lint/style/noRestrictedImports: nothing of the app may stand on this page
import { Text } from 'react-native';

/** What the app is measured beside: the smallest page that the same tools make. */
export const Blank = () => <Text>Poliksa</Text>;
