import { Hono } from 'hono';
import { answerTo, greet } from './data/assistant.ts';
import { flag, json, text } from './request.ts';
import { whoAsks } from './session.ts';

/** The chat assistant. It also talks to visitors, whom a link has led to a claim. */
export const llm = new Hono()
  .post('/isActive', (c) => c.json(true))
  .post('/getLLMResponse', json({ firstMessage: flag, tckn: text, message: text }), async (c) => {
    const { firstMessage, message } = c.req.valid('json');
    const customer = await whoAsks(c);
    return c.json(firstMessage ? greet(customer) : answerTo(message, customer));
  });
