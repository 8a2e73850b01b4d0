import { addEventListener, clearInitialURL, getLinkingURL } from 'expo-linking';

/** The link that opened the app, if one did. It counts once, however often the app is drawn anew. */
export function startingLink() {
  const link = getLinkingURL();
  clearInitialURL();
  return link ?? undefined;
}

/** Tells of each link that the customer follows while the app runs. The answer ends that. */
export function onLaterLink(follow: (link: string) => void) {
  const subscription = addEventListener('url', ({ url }) => {
    // The phone takes it for the one that opened the app.
    clearInitialURL();
    follow(url);
  });
  return () => subscription.remove();
}
