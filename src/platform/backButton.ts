/** The navigators hear the back button of a phone themselves. */
export const followScreens = (_screensBehind: number, _goBack: () => void) => {};

/** The windows that lie over the screens hear the back button of a phone themselves. */
export const holdWindow = (_leave?: () => void) => () => {};
