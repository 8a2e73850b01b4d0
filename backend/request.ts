import { createMiddleware } from 'hono/factory';
import { validator } from 'hono/validator';
import { z } from 'zod';
import type { Dwelling } from './data/proposals.ts';
import { isTckn } from './data/tckn.ts';
import { refuse } from './refusal.ts';

export const text = z.string();
export const filledText = z.string().min(1);
export const number = z.number();
export const flag = z.boolean();
/** What the app names by a number that it got from here. Its digits will do. */
export const id = z.union([number, filledText]);
/** What goes back as the app has got it, which may have been a number. */
export const returned = z.union([text, number.transform(String)]);
export const ref = z.looseObject({ extCode: text });
/** Points spent as money: a number, or a text such as "12.50". */
export const points = z.coerce.number().nonnegative().nullish();
/** "DD-MM-YYYY" */
export const day = z.string().regex(/^\d\d-\d\d-\d{4}$/);
export const tckn = z.string().refine(isTckn, 'is no valid TCKN');

export const dwelling: Shape<Dwelling> = {
  buildingConstructionYear: returned,
  grossBuildingArea: z.coerce.number().positive(),
  goodSumInsured: z.coerce.number(),
  buildingSumInsured: z.coerce.number(),
  policyInsured: z.enum(['HASHOUSE', 'RENTER', 'RENTINGMYHOUSE']),
  houseUsaged: flag,
};

/** The keys of a body and what each of them must hold. */
export type Shape<Body> = { [Key in keyof Body]-?: z.ZodType<Body[Key]> };

/** Reads a JSON body. `c.req.valid('json')` holds it in the route. */
export const json = <Body extends object>(shape: Shape<Body>) =>
  validator('json', (body) => read(shape, body));

/**
 * Reads an upload: its photos or documents, and the record that describes them.
 * `c.req.valid('form')` holds both in the route.
 */
export const upload = <Details extends object>(
  { files, details }: { files: string; details: string },
  shape: Shape<Details>,
) =>
  validator('form', async (form) => {
    const uploaded = [form[files] ?? []].flat().filter((part) => part instanceof File);
    const description =
      [form[details] ?? []].flat()[0] ?? refuseBody(`part "${details}" is missing`);
    const written = description instanceof File ? await description.text() : description;
    return { files: uploaded, details: read(shape, parsed(written)) };
  });

/** Each sale is booked on an agency and a sales channel. */
export const agencyAndChannel = createMiddleware(async (c, next) => {
  const agency = c.req.header('agency-code');
  const channel = c.req.header('sales-channel');
  // Empty before the customer has chosen an agency.
  if (!/^\d*$/.test(agency ?? '-')) refuseBody(`header "agency-code" is ${agency}`);
  if (!/^(\d+|KORMOSS)$/.test(channel ?? '')) refuseBody(`header "sales-channel" is ${channel}`);
  await next();
});

function read<Body extends object>(shape: Shape<Body>, body: unknown) {
  const result = z.object(shape).safeParse(body);
  return result.success ? result.data : refuseBody(result.error.issues.map(mistakeOf).join('; '));
}

const mistakeOf = ({ path, message }: z.core.$ZodIssue) => `"${path.join('.')}" ${message}`;

const refuseBody = (mistake: string) =>
  refuse('Gönderilen bilgiler eksik veya hatalı. Lütfen kontrol edip tekrar deneyiniz.', {
    exceptionCode: 'GD1000400',
    mistake,
  });

function parsed(json: string): unknown {
  try {
    return JSON.parse(json);
  } catch {
    return undefined;
  }
}
