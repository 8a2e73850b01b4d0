import { Hono } from 'hono';

export const maintenance = new Hono()
  /** Whether payments are closed for a while, and what the app tells the customer then. */
  .get('/mode', (c) => c.json({ mode: false, message: '' }));
