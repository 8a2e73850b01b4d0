import { getInitialURL } from 'expo-linking';

/** The link that opened the app, if one did. */
export const startingLink = async () => (await getInitialURL()) ?? undefined;
