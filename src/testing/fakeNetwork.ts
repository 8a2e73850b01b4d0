/**
 * The network of a test: `answers` holds the body, or a promise of it, that each path answers with.
 * A whole `Response` can say no. Every other path is out of reach. Returns what has been sent so far.
 */
export function fakeNetwork(answers: Record<string, unknown>) {
  const sent: { path: string; body: unknown }[] = [];
  global.fetch = jest.fn(async (url, init) => {
    const path = new URL(String(url)).pathname;
    sent.push({ path, body: init?.body && JSON.parse(String(init.body)) });
    const coming = answers[path];
    if (coming === undefined) throw new TypeError('Network request failed');
    const answer = await coming;
    return answer instanceof Response ? answer : Response.json(answer);
  });
  return sent;
}
