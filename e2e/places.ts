/** Where the browser tests find what they look at, away from a running `npm start`. */
export const BACKEND_PORT = 8180;

const page = (name: string, port: number) => ({
  name,
  port,
  folder: `.expo/test/${name}`,
  address: `http://localhost:${port}`,
});

export const APP = page('app', 8181);
export const GALLERY = page('gallery', 8182);
