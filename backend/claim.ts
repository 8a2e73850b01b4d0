/*
 * Serves claims to the app: lists for a signed-in customer, and the status, lines, payments,
 * experts, replacement car and missing documents of a single claim. Each route checks its input
 * first, then fetches the claim and passes it to a function of data/claims.ts or picks a field
 * from it. Routes that call claimFor accept either the role id from a link or the session of the
 * policy's owner.
 */
import { type Context, Hono } from 'hono';
import type { IClaimRequest, IMissingDocumentUpload } from '../src/services/claim.ts';
import {
  claimNumbered,
  claimsOf,
  claimWithRole,
  lineOf,
  linesOf,
  listed,
  paymentsOf,
  progressOf,
  receive,
  statusOf,
} from './data/claims.ts';
import { refuse } from './refusal.ts';
import { filledText, id, json, tckn, text, upload } from './request.ts';
import { refuseVisitor, signedIn, whoAsks } from './session.ts';

const claimNumber = filledText;
const lineId = id;

/**
 * The role id may be null but not left out, so a request has to say outright that it comes without
 * a link.
 */
const askedFor = {
  claimNumber,
  tckn: tckn.optional(),
  involvementRoleId: filledText.nullable(),
};

/**
 * Decimal, so the upload limit is 5,000,000 bytes: a file of exactly that size passes, one of
 * 5,242,880 bytes does not.
 */
const MEGABYTE = 1_000_000;

/** A link shows a claim to whoever has a part in it. He need not sign in. */
export const claim = new Hono()
  .post('/getClaimListByTckn', signedIn, json({ tckn }), (c) =>
    c.json(claimsOf(c.var.customer).map(listed)),
  )

  .post('/getClaimListByPolicyNo', signedIn, json({ policyNo: filledText }), (c) => {
    const { policyNo } = c.req.valid('json');
    // Filtering starts from the customer's own claims, so the number of somebody else's policy
    // gives an empty list, not a refusal.
    const own = claimsOf(c.var.customer);
    return c.json(own.filter(({ policy }) => policy.record.policyNumber === policyNo).map(listed));
  })

  .post('/getClaimDetailsByClaimNumber', json({ claimNumber }), async (c) => {
    const own = await claimFor(c, { ...c.req.valid('json'), involvementRoleId: null });
    return c.json({ lineDetails: linesOf(own) });
  })

  .post('/getClaimStatus', json<IClaimRequest>(askedFor), async (c) =>
    c.json(statusOf(await claimFor(c, c.req.valid('json')))),
  )

  .post('/getClaimForLink', json({ involvementRoleId: filledText }), (c) =>
    c.json(statusOf(claimWithRole(c.req.valid('json').involvementRoleId))),
  )

  .post('/getClaimProgressStepByClaimNumber', json({ claimNumber, lineId }), (c) => {
    const line = c.req.valid('json');
    return c.json(progressOf(lineOf(claimNumbered(line.claimNumber), line.lineId)));
  })

  .post('/getClaimPaymentDetails', json({ ...askedFor, lineId }), async (c) => {
    const request = c.req.valid('json');
    return c.json(paymentsOf(lineOf(await claimFor(c, request), request.lineId)));
  })

  .post('/getClaimExpertDetails', json({ ...askedFor, lineId }), async (c) => {
    const request = c.req.valid('json');
    // A line without firms still answers with an empty list.
    const { firms = [] } = lineOf(await claimFor(c, request), request.lineId);
    return c.json({ expertServiceDetails: firms });
  })

  .post('/getClaimAssistanceDetails', json<IClaimRequest>(askedFor), async (c) =>
    c.json((await claimFor(c, c.req.valid('json'))).replacementCar ?? {}),
  )

  .post('/getMissingDocument', json({ claimNumber }), (c) => {
    const { claimNumber, missing } = claimNumbered(c.req.valid('json').claimNumber);
    return c.json({ claimNumber, missingDocumentDtoList: missing });
  })

  .post(
    '/addMissingDocument',
    upload<IMissingDocumentUpload>(
      { files: 'file', details: 'request' },
      {
        tckn: tckn.optional(),
        fileNoteId: id,
        docName: text,
        description: text,
      },
    ),
    (c) => {
      const { files, details } = c.req.valid('form');
      const [file] = files;
      // Too large a file, or none, is answered with status false in an ordinary response and
      // leaves the claim as it was. Just the first file counts.
      if (!file || file.size > 5 * MEGABYTE) {
        return c.json({
          status: false,
          resultMessage: 'Lütfen en fazla 5 MB’lık bir dosya seçin.',
        });
      }
      receive(String(details.fileNoteId));
      return c.json({ status: true, resultMessage: 'Dosyanız alındı.' });
    },
  );

/**
 * Finds a claim and decides whether the asker may see it. The role id comes first, so that a link
 * works without a session. After that a visitor without a session is turned away, and a customer
 * who does not own the policy is refused. The last return relies on refuse not coming back.
 */
async function claimFor(c: Context, { claimNumber, involvementRoleId }: IClaimRequest) {
  const claim = claimNumbered(claimNumber);
  if (claim.roleId === involvementRoleId) return claim;
  const customer = (await whoAsks(c)) ?? refuseVisitor();
  // Compares the customer objects themselves, so both sides must come from the same set of
  // customers; an equal copy would be refused.
  if (claim.policy.owner !== customer) {
    refuse('Bu hasar dosyasına erişim yetkiniz bulunmamaktadır.', {
      mistake: `claim ${claimNumber} is not of ${customer.record.tckn}`,
    });
  }
  return claim;
}
