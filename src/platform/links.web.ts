import type * as phone from './links';

/** A page's own address is the link that started it, unless it is the plain front page. */
export const startingLink: typeof phone.startingLink = () => {
  const { pathname, search, href } = window.location;
  if (pathname === '/' && search === '') return undefined;
  // It may name the customer or sign him in, and would be followed again at each reload.
  window.history.replaceState(window.history.state, '', '/');
  return href;
};

/**
 * Another address starts the page anew, so a browser has no later links. To try one, say in the
 * console of the page `postMessage({ link: 'https://…/kasko' })`.
 */
export const onLaterLink: typeof phone.onLaterLink = (follow) => {
  const listen = ({ origin, data }: MessageEvent<{ link?: unknown } | null>) => {
    if (origin === window.location.origin && typeof data?.link === 'string') follow(data.link);
  };
  window.addEventListener('message', listen);
  return () => window.removeEventListener('message', listen);
};
