/*
 * Turns a state and authCode into a session: the pair finds the visitor, and his tckn finds the
 * customer.
 */
import { Hono } from 'hono';
import type { IAppToAppAnswer } from '../src/services/login.ts';
import { visitorsOfBank } from './data/bank.ts';
import { customerWithTckn } from './data/customers.ts';
import { refuse } from './refusal.ts';
import { json, text } from './request.ts';
import { startSession } from './session.ts';

export const appToApp = new Hono()
  /** The partner bank's app has signed the customer in and sends him over with a one-time pair. */
  .post('/user-info/', json({ state: text, authCode: text }), async (c) => {
    const { state, authCode } = c.req.valid('json');
    // Both values must belong to the same visitor. The code below relies on refuse never
    // returning, as it reads visitor.tckn at once.
    const visitor =
      visitorsOfBank.find((sent) => sent.state === state && sent.authCode === authCode) ??
      refuse('Giriş bilgileriniz doğrulanamadı. Lütfen banka uygulamasından tekrar deneyiniz.');
    // The exceptionCode tells this case apart from a wrong pair.
    const customer =
      customerWithTckn(visitor.tckn) ??
      refuse('REGISTER: Müşteri kaydı bulunamadı.', { exceptionCode: 'GD2000633' });
    // For a customer without a branch both branch fields are undefined, and JSON leaves them out.
    const answer: IAppToAppAnswer = {
      ...(await startSession(customer)),
      userName: visitor.tckn,
      ownerBranchCode: customer.branch?.branchCode,
      ownerBranchName: customer.branch?.branchName,
    };
    return c.json(answer);
  });
