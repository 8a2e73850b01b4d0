import { requireOptionalNativeModule } from 'expo';
import { BackHandler } from 'react-native';

/** The project's own, in `modules`. Only iOS needs it. */
const ios = requireOptionalNativeModule<{ exitApp: () => void }>('ExitApp');

export const exitApp = () => (ios ?? BackHandler).exitApp();
