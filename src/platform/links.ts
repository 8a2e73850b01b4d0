import { addEventListener, getInitialURL } from 'expo-linking';

/** The link that opened the app, if one did. */
export const startingLink = async () => (await getInitialURL()) ?? undefined;

/** Tells of each link that the customer follows while the app runs. */
export function onLaterLink(follow: (link: string) => void) {
  addEventListener('url', ({ url }) => follow(url));
}
