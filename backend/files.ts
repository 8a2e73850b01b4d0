import { Hono } from 'hono';
import { fileNamed } from './data/files.ts';
import { portrait } from './data/portraits.ts';
import { qrCode } from './data/qrCode.ts';
import { documentCode } from './data/vehicles.ts';

/** Documents and photos, which the app opens by their address alone. */
export const files = new Hono()
  .get('/portrait/:person', async (c) =>
    c.body(await portrait(c.req.param('person')), 200, { 'Content-Type': 'image/png' }),
  )

  /** For the camera, in place of the registration document of a car. */
  .get('/registration/:owner/:plate', async (c) => {
    const { owner, plate } = c.req.param();
    return c.body(await qrCode(documentCode(plate, owner)), 200, { 'Content-Type': 'image/png' });
  })

  .get('/:name', (c) => {
    const file = fileNamed(c.req.param('name'));
    return file ? c.body(file.content, 200, { 'Content-Type': file.type }) : c.notFound();
  });
