/*
 * Serves the frequently asked questions, chosen by the address they are requested from, and the
 * accident picture.
 */
import { Hono } from 'hono';
import { accidentPhotos } from './data/accidentPhotos.ts';
import { faqsSeenFrom } from './data/faqs.ts';

export const faqs = new Hono()
  .get('/', (c) => c.json(faqsSeenFrom(c.req.url)))
  .get('/accident-photos.svg', async (c) =>
    c.body(await accidentPhotos(), 200, { 'Content-Type': 'image/svg+xml' }),
  );
