import { settings } from '../settings';

const { insurer } = settings.sites;

/** What a product covers and what it does not, on the insurer's web site. */
export const informationForm = (path: string) => `${insurer}/bilgilendirme-dokumanlari/${path}`;
