/*
 * Takes messages from customers and lets them be looked up again, next to the lists of categories,
 * relations and reasons. contactUs and issues are two separate apps that meet in the shared data:
 * report adds an issue, and issuesOf reads them. A new message belongs to the customer whose TCKN
 * is in the form, while the full list is that of the signed-in customer, whatever TCKN the body
 * has.
 */
import { Hono } from 'hono';
import type { ICreateIssueRequest } from '../src/services/issues.ts';
import { customerWithTckn } from './data/customers.ts';
import { extensionReasons, issuesOf, messageCategories, relations, report } from './data/issues.ts';
import { refuse } from './refusal.ts';
import { agencyAndChannel, filledText, id, json, tckn, text, upload } from './request.ts';
import { goodBearer, signedIn } from './session.ts';

export const contactUs = new Hono().post(
  '/createIssueForCustomer',
  agencyAndChannel,
  upload<ICreateIssueRequest>(
    { files: 'files', details: 'request' },
    {
      categoryId: id,
      customerTckn: tckn,
      customerName: filledText,
      customerSurname: filledText,
      customerEmail: text.optional(),
      customerPhoneNumber: text.optional(),
      issueDescription: filledText,
      externalContactNumber: text.optional(),
      contactDetailId: text.optional(),
      vehicleDetailId: text.optional(),
      requestedDaysOfCarExtension: id.optional(),
      alternativePhoneNumber: text.optional(),
      claimNumber: text.optional(),
    },
  ),
  (c) => {
    // Three of the checked details make up the issue; the others are accepted and left aside.
    const { customerTckn, categoryId, issueDescription } = c.req.valid('form').details;
    // The customer is resolved as the first argument, so an unknown TCKN is refused before report
    // is called.
    const { issueID } = report(customerWithTckn(customerTckn) ?? refuse('Müşteri bulunamadı.'), {
      categoryId,
      text: issueDescription,
      date: new Date().toISOString(),
    });
    return c.json({ issueCreated: true, issueID });
  },
);

export const issues = new Hono()
  .post('/issues-without-health', signedIn, json({ tckn }), (c) => c.json(issuesOf(c.var.customer)))

  /** A visitor may ask for the one whose number he knows. */
  .post('/issues', goodBearer, json({ issueId: id, tckn }), (c) => {
    const { issueId, tckn } = c.req.valid('json');
    const customer = customerWithTckn(tckn);
    // The number is compared as a string, so 118 finds "118". An unknown customer leaves this
    // undefined and gets the same refusal as an unknown number.
    const issue = customer && issuesOf(customer).find(({ issueID }) => issueID === String(issueId));
    return c.json(issue ?? refuse('Talebinize ulaşılamadı.'));
  })

  .get('/main-categories', (c) => c.json(messageCategories))

  .get('/issue-relations', (c) => c.json(relations))

  .get('/vehicle-issue-relations/', (c) => c.json({ data: extensionReasons }));
