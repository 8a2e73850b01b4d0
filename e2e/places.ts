/**
 * Where the browser tests find what they look at, away from a running `npm start`. Two checkouts can be
 * tested at the same time with a `TEST_PORT` each.
 */
const TEST_PORT = Number(process.env.TEST_PORT ?? 8180);

const page = (name: string, port: number) => ({
  name,
  port,
  folder: `.expo/test/${name}`,
  address: `http://localhost:${port}`,
});

export const APP = page('app', TEST_PORT + 1);
export const GALLERY = page('gallery', TEST_PORT + 2);

/** Both pages ask for their back-end here. The browser of each test runner's worker finds its own there. */
export const BACKEND = `localhost:${TEST_PORT}`;
export const OWN_BACKEND_PORT =
  TEST_PORT + 100 * (1 + Number(process.env.TEST_PARALLEL_INDEX ?? 0));
