/** The navigators hear the back button of a phone themselves. */
export const followScreens = (_screensBehind: number, _goBack: () => void) => {};
