/**
 * Does nothing: a page has no launch picture to take down.
 */
export const hideLaunchScreen = () => {};
