import { randomBytes, randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import { createMiddleware } from 'hono/factory';
import { sign, verify } from 'hono/jwt';
import { type Customer, customerWithTckn } from './data/customers.ts';
import { refuse } from './refusal.ts';

/** Requests to these paths need no sign-in, and a bearer that comes with them is not looked at. */
const openPaths = [
  '/campaign/campaigns',
  '/login/doLogin',
  '/login/verifyLogin',
  '/login/completeLogin',
  '/login/registerUser',
  '/login/refreshToken',
  '/app-to-app/user-info',
  '/app-to-app/complete-login',
  '/callOperator/get-call-operator-proposal-value/',
];

/** Tokens of an earlier run are unknown to this one. */
const secret = randomBytes(32).toString('hex');
const refreshTokens = new Map<string, Customer>();
const endedTokens = new Set<string>();

export async function startSession(customer: Customer) {
  const refreshToken = randomUUID();
  refreshTokens.set(refreshToken, customer);

  // Short, so that a developer sees the token being renewed.
  const seconds = Number(process.env.TOKEN_SECONDS ?? 180);
  const exp = Math.floor(Date.now() / 1000) + seconds;
  const token = await sign({ tckn: customer.record.tckn, exp, jti: randomUUID() }, secret);
  return { token, refreshToken };
}

/** An earlier refresh token stays good: the app may have kept it on the phone. */
export function renewSession(refreshToken: string) {
  const customer = refreshTokens.get(refreshToken) ?? refuseBearer('the refresh token is unknown');
  return startSession(customer);
}

export function endSession({ token, refreshToken }: { token: string; refreshToken: string }) {
  endedTokens.add(token);
  refreshTokens.delete(refreshToken);
}

/** The signed-in customer; nobody when a visitor asks. */
export async function whoAsks(c: Context): Promise<Customer | undefined> {
  const token = c.req.header('authorization')?.replace(/^Bearer /, '');
  if (token === undefined || openPaths.some((path) => c.req.path.includes(path))) return undefined;

  if (endedTokens.has(token)) refuseBearer('the customer has signed out');
  const { tckn } = await verify(token, secret, 'HS256').catch(({ name }: Error) =>
    refuseBearer(name === 'JwtTokenExpired' ? 'the token has run out' : 'the token is unknown'),
  );
  return customerWithTckn(String(tckn)) ?? refuseBearer('the token names nobody');
}

/** Whoever sends a bearer must send a good one, also where a visitor may ask. */
export const goodBearer = createMiddleware(async (c, next) => {
  await whoAsks(c);
  await next();
});

/**
 * Lets signed-in customers through. A request that names people must name the customer himself.
 * `c.var.customer` holds him in the route.
 */
export const signedIn = createMiddleware<{ Variables: { customer: Customer } }>(async (c, next) => {
  const customer = (await whoAsks(c)) ?? refuseVisitor();
  const named = await peopleNamed(c);
  const { tckn, externalContactNumber } = customer.record;
  if (named.length > 0 && !named.includes(tckn) && !named.includes(externalContactNumber)) {
    refuse('Bu bilgilere erişim yetkiniz bulunmamaktadır.', {
      exceptionCode: 'GD1000401',
      mistake: `${tckn} is signed in, but the request is about ${named.join(', ')}`,
    });
  }
  c.set('customer', customer);
  await next();
});

async function peopleNamed(c: Context) {
  // Reading an upload as text would spoil its files.
  const isUpload = c.req.header('content-type')?.startsWith('multipart/');
  const body: Record<string, unknown> = isUpload ? {} : await c.req.json().catch(() => ({}));
  const given = { ...c.req.param(), ...c.req.query(), ...body };
  const named = [
    given.tckn,
    given.nationalId,
    given.nationalityId,
    given.relatedPersonsTckn,
    given.externalContactNumber,
    given.contactNumber,
    given.contactNo,
  ];
  // What the app has got as a number comes back as one.
  return named.filter((name) => name !== undefined).map(String);
}

export const refuseVisitor = () => refuseBearer('only a signed-in customer can ask this');

const refuseBearer = (mistake: string) =>
  refuse('Oturumunuz sonlanmıştır. Lütfen tekrar giriş yapınız.', {
    status: 403,
    exceptionCode: 'GD1000403',
    mistake,
  });
