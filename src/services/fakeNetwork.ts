/**
 * The network of a test: `answers` holds the body, or a promise of it, that each path answers with.
 * Every other path is out of reach. Returns what has been sent so far.
 */
export function fakeNetwork(answers: Record<string, unknown>) {
  const sent: { path: string; body: unknown }[] = [];
  global.fetch = jest.fn(async (url, init) => {
    const path = new URL(String(url)).pathname;
    sent.push({ path, body: init?.body && JSON.parse(String(init.body)) });
    if (!(path in answers)) throw new TypeError('Network request failed');
    return Response.json(await answers[path]);
  });
  return sent;
}
