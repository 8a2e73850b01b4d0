/** The navigators hear the back button of a phone themselves. */
export const followScreens = (_screensBehind: number, _goBack: () => void) => {};

/** And so do the windows that lie over the screens. */
export const holdWindow = (_leave?: () => void) => () => {};
