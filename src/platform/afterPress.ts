/** Does what moves the page, once it cannot take anything away from under a press. */
export const afterPress = (act: () => void): unknown => act();
