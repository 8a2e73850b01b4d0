/*
 * Lets tests talk to the server in the same process, without a port, and sign in by the two login
 * steps.
 */
import { server } from './server.ts';

const agencyAndChannel = { 'agency-code': '10040', 'sales-channel': '2000010' };

/** Asks as the app does. */
export async function ask(method: string, path: string, body?: object, headers: object = {}) {
  // Headers of the caller are spread last, so they win over the defaults; without a body none is
  // sent.
  const response = await server.request(path, {
    method,
    headers: { 'content-type': 'application/json', ...agencyAndChannel, ...headers },
    body: body && JSON.stringify(body),
  });
  // Fails on an answer that is not JSON.
  return { status: response.status, body: await response.json() };
}

export const post = (path: string, body: object, headers?: object) =>
  ask('POST', path, body, headers);

export async function signIn(credentials: { tckn: string; phoneNumber: string }) {
  // The second login step needs the contact number that this first one returns.
  const { externalContactNumber } = (await post('/login/verifyLogin', credentials)).body;
  const code = { verificationCode: '123456', externalContactNumber };
  const { token, refreshToken } = (await post('/login/completeLogin', code)).body;
  return {
    externalContactNumber,
    refreshToken,
    token,
    bearer: { authorization: `Bearer ${token}` },
  };
}
