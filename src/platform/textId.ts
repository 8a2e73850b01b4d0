/** Names a text that browsers announce a control by. Phones announce their controls by themselves. */
export const useTextId = (): string | undefined => undefined;
