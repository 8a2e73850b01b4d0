/**
 * Where the browser tests find what they look at, away from a running `npm start`. Two checkouts can be
 * tested at the same time with a `TEST_PORT` each.
 */
export const BACKEND_PORT = Number(process.env.TEST_PORT ?? 8180);

const page = (name: string, port: number) => ({
  name,
  port,
  folder: `.expo/test/${name}`,
  address: `http://localhost:${port}`,
});

export const APP = page('app', BACKEND_PORT + 1);
export const GALLERY = page('gallery', BACKEND_PORT + 2);
