/*
 * Drives `get` and `post` from end to end over a faked `fetch`, with the real stores behind them.
 * A test sets up `backend`, makes its calls and then compares what was sent, which alerts came up
 * and what the session holds. Each test starts signed in with the token "old", which
 * `renewingBackend` refuses with 403, so that a first call there leads to a renewal. Timers are
 * faked: delayed alerts and time limits come only when a test moves the clock.
 */
import { type IAlertEvent, subscribe } from '../../controllers/eventBus';
import { recordError, writeCrashLog } from '../../platform/crashLog';
import { startHttpMetric } from '../../platform/performanceMetric';
import { LONGEST_SILENCE } from '../../platform/whileMoving';
import { useAuth, useContact, useSalesChannel } from '../../stores';
import { sampleNotification } from '../../testing/sampleAnswers';
import { getPaymentMaintanenceStatus, logoutUser } from '../login';
import { markAsRead, removeNotification } from '../notifications';
import { refusal } from './backend.types';
import { get, post } from './http';
import { path } from './path';
import { anything, choices, maybe, record, text } from './schemas';

// Mocked so that tests can look at what was written, recorded and measured.
jest.mock('../../platform/crashLog', () => ({ writeCrashLog: jest.fn(), recordError: jest.fn() }));
jest.mock('../../platform/performanceMetric', () => ({ startHttpMetric: jest.fn() }));

type Sent = { method?: string; path: string; headers: Record<string, string>; body: unknown };
type Reply = { status: number; body?: unknown };

let sent: Sent[];
let alerts: IAlertEvent[];

/** Stands in for the network: `reply` is the back-end. Without a reply nothing comes back. */
function backend(reply: (request: Sent) => Reply | undefined | Promise<Reply | undefined>) {
  global.fetch = jest.fn(async (url, init) => {
    const request = {
      method: init?.method,
      path: new URL(String(url)).pathname,
      headers: Object.fromEntries(Object.entries(init?.headers ?? {})),
      body: init?.body && JSON.parse(String(init.body)),
    };
    sent.push(request);
    const answer = await reply(request);
    // Rejects as `fetch` does without a network; `transfer` turns that into a missing answer.
    if (!answer) throw new TypeError('Network request failed');
    // A string goes out as it stands, which lets tests send '' or '<html>'. Anything else becomes
    // JSON, and a missing or null body becomes {}, so a JSON null has to be given as the string
    // 'null'.
    const text = typeof answer.body === 'string' ? answer.body : JSON.stringify(answer.body ?? {});
    return new Response(text, { status: answer.status });
  });
}

/** Accepts the token "new" alone and hands it out to whoever renews. */
const renewingBackend = ({ path, headers }: Sent): Reply => {
  if (path === '/login/refreshToken') {
    return { status: 200, body: { token: 'new', refreshToken: 'refresh 2' } };
  }
  // Any other token, or none, is refused with 403.
  return { status: headers.Authorization === 'Bearer new' ? 200 : 403 };
};

const pathsSent = () => sent.map((request) => request.path);
/**
 * Turns a call into a comparable value and never rejects: 'done' for a success, the status of a
 * failed answer, or 'nothing' when the call rejects without one.
 */
const settled = (call: Promise<unknown>) =>
  call.then(
    () => 'done',
    (failure) => failure?.status ?? 'nothing',
  );

// Subscribed once for the whole file. The callback looks up `alerts` at each event, so it fills
// the fresh array that `beforeEach` assigns.
subscribe('is:alert', (alert) => alerts.push(alert));

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(recordError).mockClear();
  sent = [];
  alerts = [];
  // No customer number is given here, which leaves the renewal tests free to supply their own.
  useAuth.getState().login('old', 'refresh');
  useSalesChannel.getState().setActiveChannel('2000010');
});

// These go through the real endpoint functions, to show that each of the four methods reaches
// `fetch` with its path.
test.each([
  ['GET', '/maintenance/mode', getPaymentMaintanenceStatus],
  ['POST', '/login/logout', logoutUser],
  ['PUT', '/notifications/markAsRead', () => markAsRead(sampleNotification())],
  ['DELETE', '/notifications/remove', () => removeNotification(sampleNotification())],
])('%s %s', async (method, endpoint, call) => {
  backend(() => ({ status: 200 }));
  await call();

  expect(sent).toMatchObject([{ method, path: endpoint }]);
});

describe('headers', () => {
  beforeEach(() => backend(() => ({ status: 200 })));

  test('the token goes to every call but those of the sign-in', async () => {
    await post(path`/x`, {}, anything);
    await post(path`/x`, {}, anything, { isAnonymous: true });

    expect(sent.map(({ headers }) => headers.Authorization)).toEqual(['Bearer old', undefined]);
  });

  test('a call made right before the sign-out leaves without the token', async () => {
    // Deliberately not awaited: the sign-out has to come between the call and the moment its token
    // is read.
    const call = post(path`/login/logout`, {}, anything);
    useAuth.getState().logout();
    await call;

    expect(sent[0]?.headers).not.toHaveProperty('Authorization');
  });

  // The active channel 2000030 takes the place of the KORMOSS that the call asks for, whereas
  // 61348472 leaves it standing.
  test.each([
    ['2000030', '2000030'],
    ['61348472', 'KORMOSS'],
  ])('while the channel %s is active, a call for KORMOSS goes out as %s', async (active, shown) => {
    useSalesChannel.getState().setActiveChannel(active);
    await post(path`/x`, {}, anything, { headers: { 'sales-channel': 'KORMOSS' } });

    expect(sent[0]?.headers['sales-channel']).toBe(shown);
  });
});

describe('a token that has run out', () => {
  test('is renewed once for all calls, and each is sent again', async () => {
    backend(renewingBackend);
    await Promise.all([get(path`/a`, anything), get(path`/b`, anything)]);

    // Both calls are refused with the old token before the single renewal goes out, and both are
    // repeated after it. The renewal is therefore the third request, `sent[2]`.
    expect(pathsSent()).toEqual(['/a', '/b', '/login/refreshToken', '/a', '/b']);
    expect(sent[2]).toMatchObject({ method: 'POST', body: { refreshToken: 'refresh' } });
    expect(useAuth.getState()).toMatchObject({ authToken: 'new', refreshToken: 'refresh 2' });
  });

  test('is not renewed again for a call that was refused late', async () => {
    // A placeholder until the promise below is created; its executor runs at once and puts the
    // real function here.
    let refuseLate = () => {};
    const late = new Promise<Reply>((resolve) => {
      refuseLate = () => resolve({ status: 403 });
    });
    // Only the first attempt at /late is held back. Its repetition carries the new token and is
    // answered at once.
    backend((request) =>
      request.path === '/late' && request.headers.Authorization === 'Bearer old'
        ? late
        : renewingBackend(request),
    );
    const call = get(path`/late`, anything);
    // This call completes a renewal while /late is still open. The refusal that follows concerns a
    // token already replaced, so /late must simply go out again with the current one.
    await get(path`/a`, anything);
    refuseLate();
    await call;

    expect(pathsSent().filter((sentPath) => sentPath === '/login/refreshToken')).toHaveLength(1);
  });

  // The last two columns are the number given at sign-in and the one in the contact store. The
  // first wins where it is not empty: '' and '4711' send 4711, '4712' and '' send 4712.
  test.each([
    ['the customer', 'login', '', '4711'],
    ['a customer whose record has not come', 'login', '4712', ''],
    ['a visitor', 'loggedoutFlow', '4712', ''],
  ] as const)('is renewed for %s', async (_who, signIn, known, onRecord) => {
    useAuth.getState()[signIn]('old', 'refresh', known);
    useContact.setState({ externalContactNumber: onRecord });
    backend(renewingBackend);
    await get(path`/a`, anything);

    const externalContactNumber = known || onRecord;
    // The refused /a is `sent[0]`, so the renewal is `sent[1]`.
    expect(sent[1]?.body).toMatchObject({ refreshToken: 'refresh', externalContactNumber });
  });

  // A renewal replaces the tokens only; it must not turn an unverified session into a signed-in
  // one.
  test('leaves a customer whose identity is not verified as he is', async () => {
    useAuth.getState().loggedoutFlow('old', 'refresh');
    backend(renewingBackend);
    await get(path`/a`, anything);

    expect(useAuth.getState()).toMatchObject({ authToken: 'new', isUserLoggedIn: false });
  });

  // An answer that denies the renewal, or brings no token, is final: the session ends with a
  // warning. Compare the lost answers further down, after which it goes on.
  test.each([
    ['refused', { status: 403 }],
    ['answered without a token', { status: 200, body: { token: null } }],
  ])('ends the session when its renewal is %s', async (_how, reply) => {
    let answerRenewal = () => {};
    const renewal = new Promise<Reply | undefined>((resolve) => {
      answerRenewal = () => resolve(reply);
    });
    backend((request) => (request.path === '/login/refreshToken' ? renewal : { status: 403 }));

    const refused = settled(get(path`/a`, anything));
    // Lets /a be refused and its renewal start, so that /b finds the renewal under way and has to
    // wait for it.
    await jest.advanceTimersByTimeAsync(1);
    const waiting = settled(get(path`/b`, anything));
    answerRenewal();

    expect(await Promise.all([refused, waiting])).toEqual(['nothing', 'nothing']);
    // /b never leaves, since it was waiting for a token that did not come.
    expect(pathsSent()).toEqual(['/a', '/login/refreshToken']);
    expect(useAuth.getState()).toMatchObject({ isUserLoggedIn: false, authToken: '' });
    expect(alerts).toMatchObject([{ type: 'warning', buttons: [{ label: 'Tamam' }] }]);
  });

  // None of these answers says that the refresh token is bad, so the customer stays signed in and
  // a later call tries the renewal again.
  test.each([
    ['got lost', undefined],
    ['came from a gateway', { status: 502, body: '<html>' }],
    ['was an outage', { status: 503 }],
  ])('is renewed by the next call when the answer %s', async (_how, lost) => {
    let answerRenewal = () => {};
    const renewal = new Promise<Reply | undefined>((resolve) => {
      answerRenewal = () => resolve(lost);
    });
    backend((request) =>
      request.path === '/login/refreshToken' ? renewal : renewingBackend(request),
    );
    const refused = settled(get(path`/a`, anything));
    await jest.advanceTimersByTimeAsync(1);
    // Quiet, so that the one alert expected below can only come from /a.
    const waiting = settled(post(path`/b`, {}, anything, { isQuiet: true }));
    answerRenewal();
    expect(await Promise.all([refused, waiting])).toEqual(['nothing', 'nothing']);
    await jest.advanceTimersByTimeAsync(400);
    expect(alerts).toMatchObject([{ message: expect.stringContaining('internet bağlantınızı') }]);

    // The network works again. /a gets its renewal and succeeds, while the /b that failed earlier
    // is not sent belatedly.
    backend(renewingBackend);
    expect(await settled(get(path`/a`, anything))).toBe('done');
    expect(pathsSent().filter((sentPath) => sentPath === '/b')).toEqual([]);
    expect(useAuth.getState()).toMatchObject({ isUserLoggedIn: true, authToken: 'new' });
  });

  test('does not bring back a customer who signs out meanwhile', async () => {
    backend((request) => {
      // The sign-out happens while the renewal is in flight; the token it then brings must not be
      // stored.
      if (request.path === '/login/refreshToken') useAuth.getState().logout();
      return renewingBackend(request);
    });

    expect(await settled(get(path`/a`, anything))).toBe('nothing');
    expect(useAuth.getState()).toMatchObject({ isUserLoggedIn: false, authToken: '' });
    expect(alerts).toEqual([]);
  });

  test('does not send for the next customer what the one before asked for', async () => {
    backend((request) => {
      if (request.path === '/login/refreshToken') {
        useAuth.getState().logout();
        // The next customer's token is the very one that the back-end accepts, so a repeated /a
        // would succeed. Only the check that the session is still the same keeps it from going out
        // in his name.
        useAuth.getState().login('new', 'refresh of the next');
      }
      return renewingBackend(request);
    });

    expect(await settled(post(path`/a`, {}, anything))).toBe('nothing');
    expect(pathsSent()).toEqual(['/a', '/login/refreshToken']);
  });

  test('keeps nobody waiting who comes after the sign-out', async () => {
    // The renewal never ends, so whatever settles below was released by the sign-out and not by an
    // answer.
    const never = new Promise<Reply>(() => {});
    backend(({ path, headers }) => {
      if (path === '/login/refreshToken') return never;
      // Calls without a token succeed here, as the farewell and /c do once the session is gone.
      return { status: headers.Authorization === 'Bearer old' ? 403 : 200 };
    });
    const refused = settled(get(path`/a`, anything));
    await jest.advanceTimersByTimeAsync(1);
    const waiting = settled(get(path`/b`, anything));
    await jest.advanceTimersByTimeAsync(1);

    // Made before the sign-out but sent after it, so it neither carries the old token nor waits
    // for the renewal.
    const farewell = settled(post(path`/login/logout`, {}, anything));
    useAuth.getState().logout();
    const next = settled(get(path`/c`, anything));

    expect(await Promise.all([refused, waiting, farewell, next])).toEqual([
      'nothing',
      'nothing',
      'done',
      'done',
    ]);
    expect(pathsSent()).not.toContain('/b');
  });

  test('of a visitor is nothing to renew: his call is sent once more', async () => {
    useAuth.getState().logout();
    backend(renewingBackend);

    // Without a session no renewal is asked for. The call is repeated once, and the second 403 is
    // what the caller gets.
    expect(await settled(get(path`/a`, anything))).toBe(403);
    expect(pathsSent()).toEqual(['/a', '/a']);
  });
});

describe('a failure', () => {
  const message = { exceptionCode: 'GD1', exceptionMsg: 'Olmadı' };

  // An outage shows its blocker at once, even for a quiet call. Other failures wait 400 ms: at 399
  // nothing is there yet, at 400 the alert is. A quiet one stays silent, but its caller still
  // receives the answer.
  test.each([
    [503, { isQuiet: true }, 0, { type: 'blocker', message: 'Olmadı' }],
    [500, { isQuiet: true }, 400, undefined],
    [401, {}, 399, undefined],
    [401, {}, 400, { type: 'alert', title: 'Uyarı', message: 'Olmadı' }],
  ])('%i of a call with %j shows after %i ms: %j', async (status, options, wait, alert) => {
    backend(() => ({ status, body: message }));
    const failure = await post(path`/x`, {}, anything, options).catch((answer) => answer);
    jest.advanceTimersByTime(wait);

    expect(alerts).toMatchObject(alert ? [alert] : []);
    expect(refusal(failure)).toEqual(message);
  });

  test.each([
    [{}, [{ type: 'alert', message: 'Olmadı' }]],
    [{ isQuiet: true }, []],
  ])('that a new token does not help is told of once, with %j: %j', async (options, told) => {
    backend((request) =>
      request.path === '/x' ? { status: 403, body: message } : renewingBackend(request),
    );
    expect(await settled(get(path`/x`, anything, options))).toBe(403);
    jest.advanceTimersByTime(400);

    expect(pathsSent()).toEqual(['/x', '/login/refreshToken', '/x']);
    expect(alerts).toMatchObject(told);
  });

  test('is not told of when the session has ended by then', async () => {
    backend(() => ({ status: 500, body: message }));
    expect(await settled(post(path`/x`, {}, anything))).toBe(500);
    // The sign-out falls into the 400 ms before the alert, which is then dropped because the
    // session is no longer the one that made the call.
    useAuth.getState().logout();
    jest.advanceTimersByTime(400);

    expect(alerts).toEqual([]);
  });

  test.each([
    ['without an answer', () => undefined],
    ['whose answer never comes', () => new Promise<undefined>(() => {})],
  ])('%s rejects with nothing, and the customer hears of his connection', async (_, reply) => {
    backend(reply);
    const call = settled(post(path`/x`, {}, anything));
    // Long enough for the silent call to be given up and for the alert's own delay after it. The
    // asynchronous variant lets promises settle between the timers.
    await jest.advanceTimersByTimeAsync(LONGEST_SILENCE + 400);

    expect(await call).toBe('nothing');
    expect(alerts).toMatchObject([
      { type: 'alert', message: expect.stringContaining('internet bağlantınızı') },
    ]);
  });

  test('is recorded without the secrets that its request and answer carry', async () => {
    backend(() => ({ status: 500, body: { ...message, token: 'secret' } }));
    await settled(post(path`/login/completeLogin`, { verificationCode: 'secret' }, anything));

    const [recorded] = jest.mocked(recordError).mock.lastCall ?? [];
    // Anchored at both ends: method, address, status and code are all that the record may hold,
    // although request and answer both carry a secret.
    expect(recorded?.message).toMatch(/^POST http.*\/login\/completeLogin 500 GD1$/);
  });

  test('is recorded, logged and measured without what its address says of the customer', async () => {
    backend(() => ({ status: 500, body: message }));
    // One value stands in the path and one in the query, since both can tell something about the
    // customer.
    await settled(get(path`/policy/${'41111111'}/renewal?latitude=${41.11}`, anything));

    const told = [recordError, writeCrashLog, startHttpMetric].map(
      (tell) => jest.mocked<(...told: never[]) => unknown>(tell).mock.lastCall,
    );
    // The path has to turn up in all three places, with * for the number and without any query
    // behind it.
    expect(String(told)).toMatch(/(\/policy\/\*\/renewal\b[^?]*){3}$/);
    // Matches the start of 41111111 as well as 41.11, so one pattern covers both values.
    expect(String(told)).not.toMatch(/41\.?11/);
  });
});

test('nothing where something may be missing is a success', async () => {
  // The string 'null' arrives as a JSON null, which `maybe` reads as undefined without failing the
  // call.
  backend(() => ({ status: 200, body: 'null' }));
  expect(await get(path`/x`, maybe(text))).toBeUndefined();
});

test('what the insurer answers otherwise than expected is noted, but not what it says', async () => {
  backend(() => ({ status: 200, body: { tckn: 11111111110 } }));
  await get(path`/x`, record({ tckn: text }));

  // The number is accepted as a text, and the remark names the conversion but not the value.
  expect(String(jest.mocked(writeCrashLog).mock.calls)).toMatch(/\/x: a number made a text/);
  expect(String(jest.mocked(writeCrashLog).mock.calls)).not.toContain('1111');
});

describe('a success that does not hold what is needed', () => {
  // Each body breaks its schema in another way: an empty text, a page instead of a record, null, a
  // missing member, and a list with nothing to choose from.
  test.each([
    ['', text],
    ['<html>', record({ token: maybe(text) })],
    ['null', record({ token: maybe(text) })],
    ['{}', record({ token: text })],
    ['[]', choices(text)],
  ])('%j is a failure that the customer hears of', async (body, schema) => {
    backend(() => ({ status: 200, body }));
    // The call rejects with the answer itself, hence 200 and not 'done'.
    expect(await settled(get<unknown>(path`/x`, schema))).toBe(200);
    jest.advanceTimersByTime(400);

    // An answer did arrive but brings no message of its own, so the general text appears and not
    // the one about the connection.
    expect(alerts).toMatchObject([{ type: 'alert', message: expect.stringMatching(/^İşleminiz/) }]);
    expect(recordError).toHaveBeenCalled();
  });

  test('is none where nothing is needed', async () => {
    backend(() => ({ status: 200, body: '' }));
    expect(await settled(get(path`/x`, anything))).toBe('done');
  });
});

test('values cannot change the path that they stand in', () => {
  // The slash, question mark and ampersand of the value are escaped, so it stays one segment and
  // adds no query; ğ becomes its two UTF-8 bytes, %C4%9F.
  expect(path`/agency/${'34/../x?y=1&z=ğ'}`.sent).toBe('/agency/34%2F..%2Fx%3Fy%3D1%26z%3D%C4%9F');
  // Dots survive ordinary escaping, and `URL` would resolve /agency/.. to the root. Something must
  // therefore still follow /agency/ after parsing.
  expect(new URL(path`/agency/${'..'}`.sent, 'https://x').pathname).toMatch(/^\/agency\/./);
});
