/*
 * Tells a device to show the rating prompt and stores what it answers. Both routes meet in one map
 * in memory, so the answers last until the process ends.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { IAppRateAnswer, IAppRatePrompt } from '../src/services/appRatePrompts.ts';
import { filledText, json, text } from './request.ts';

const device = { deviceUID: filledText, appVersion: text };

/** The last answer of each device. */
const answers = new Map<string, IAppRateAnswer>();

export const appRatePrompts = new Hono()
  /** Who said "later" is asked again after his next purchase. */
  .post('/get-app-rate-prompt', json(device), (c) => {
    const { deviceUID } = c.req.valid('json');
    // A device without an answer gets showPrompt alone, since spreading undefined adds nothing.
    const prompt: IAppRatePrompt = { ...answers.get(deviceUID), showPrompt: true };
    return c.json(prompt);
  })

  .post(
    '/save-app-rate-prompt',
    json<IAppRateAnswer>({ ...device, appRatePromptType: z.enum(['YES', 'NO', 'LATER']) }),
    (c) => {
      const answer = c.req.valid('json');
      // A new answer replaces the older one of the same device.
      answers.set(answer.deviceUID, answer);
      return c.json({});
    },
  );
