import type * as phone from './links';

/** A page's own address is the link that started it, unless it is the plain front page. */
export const startingLink: typeof phone.startingLink = async () => {
  const { pathname, search, href } = window.location;
  return pathname === '/' && search === '' ? undefined : href;
};
