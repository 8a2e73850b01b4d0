import ExitApp from 'react-native-exit-app';

export const exitApp = () => ExitApp.exitApp();
