/*
 * Puts the routes of the back-end under their paths, behind two middlewares that run in this
 * order: CORS, which answers a browser's preflight itself, then the check of the bearer. As that
 * check comes before the routes, a bad bearer at an unknown address outside the open paths gets
 * 403 and not 404. The path /vehicle is mounted twice, so a request that vehicle has no route for
 * goes on to casco. A refusal thrown in a middleware or a route ends in onError, which turns it
 * into the JSON answer and a line in the terminal.
 */
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { HTTPException } from 'hono/http-exception';
import { address } from './address.ts';
import { agency } from './agency.ts';
import { appRatePrompts } from './appRatePrompts.ts';
import { appToApp } from './appToApp.ts';
import { autoService } from './autoService.ts';
import { callOperator } from './callOperator.ts';
import { campaign } from './campaign.ts';
import { campusManagement } from './campusManagement.ts';
import { casco } from './casco.ts';
import { claim } from './claim.ts';
import './data/samples.ts';
import { cyberRisk } from './cyberRisk.ts';
import { daskOperation } from './daskOperation.ts';
import { faqs } from './faqs.ts';
import { files } from './files.ts';
import { gifts } from './gifts.ts';
import { greenCard } from './greenCard.ts';
import { health } from './health.ts';
import { house } from './house.ts';
import { issueRequest } from './issueRequest.ts';
import { contactUs, issues } from './issues.ts';
import { legal } from './legal.ts';
import { llm } from './llm.ts';
import { login } from './login.ts';
import { maintenance } from './maintenance.ts';
import { notifications } from './notifications.ts';
import { paw } from './paw.ts';
import { payment } from './payment.ts';
import { personalAccident } from './personalAccident.ts';
import { phone } from './phone.ts';
import { places } from './places.ts';
import { policy } from './policy.ts';
import { policyOperations } from './policyOperations.ts';
import { profile } from './profile.ts';
import { proposal } from './proposal.ts';
import { Refusal, refuse } from './refusal.ts';
import { serdo } from './serdo.ts';
import { goodBearer } from './session.ts';
import { site } from './site.ts';
import { say } from './terminal.ts';
import { travel } from './travel.ts';
import { userpoint } from './userpoint.ts';
import { vehicle } from './vehicle.ts';

const onThisMachine = (origin: string) =>
  ['localhost', '127.0.0.1', '[::1]'].includes(URL.parse(origin)?.hostname ?? '');

/** The insurer's back-end as the app knows it, with made-up customers. */
export const server = new Hono()
  .use(
    cors({
      // The origin is echoed instead of a star; null leaves the allow-origin header out, so a
      // browser keeps the answer from a page of another host.
      origin: (origin) => (onThisMachine(origin) ? origin : null),
      allowMethods: ['GET', 'POST', 'PUT', 'DELETE'],
      allowHeaders: ['authorization', 'agency-code', 'sales-channel', 'content-type'],
      maxAge: 600,
    }),
  )
  .use(goodBearer)
  .route('/address', address)
  .route('/agency', agency)
  .route('/app-rate-prompts', appRatePrompts)
  .route('/app-to-app', appToApp)
  .route('/auto-service', autoService)
  .route('/callOperator', callOperator)
  .route('/campaign', campaign)
  .route('/campus-management', campusManagement)
  .route('/claim', claim)
  .route('/contact-us', contactUs)
  .route('/cyber-risk', cyberRisk)
  .route('/daskoperation', daskOperation)
  .route('/ded4edi', issues)
  .route('/faqs', faqs)
  .route('/files', files)
  .route('/health', health)
  .route('/house', house)
  .route('/isssue-request', issueRequest)
  .route('/legal', legal)
  .route('/llm', llm)
  .route('/login', login)
  .route('/maintenance', maintenance)
  .route('/maps/api', places)
  .route('/notifications', notifications)
  .route('/paw', paw)
  .route('/payment', payment)
  .route('/personalAccident', personalAccident)
  .route('/phone', phone)
  .route('/policy', policy)
  .route('/policyOperations', policyOperations)
  .route('/profile', profile)
  .route('/proposal', proposal)
  .route('/serdo', serdo)
  .route('/site', site)
  .route('/userpoint', userpoint)
  .route('/vehicle', vehicle)
  .route('/vehicle', casco)
  .route('/vehicle/greenCard', greenCard)
  .route('/vehicle/casco', gifts)
  .route('/yds', travel);

// Throws instead of answering, so that an unknown address takes the same way through onError as
// other refusals: it is written to the terminal and comes back in the same JSON form.
server.notFound(() =>
  refuse('Aradığınız hizmet bulunamadı.', {
    status: 404,
    exceptionCode: 'GD1000404',
    mistake: 'there is nothing at this address',
  }),
);

server.onError((error, c) => {
  // The message goes to the app and the mistake to the terminal only; keep them apart, since the
  // mistake can be a whole stack trace.
  const { status, exceptionCode, message: exceptionMsg, mistake } = asRefusal(error);
  say(`${c.req.method} ${c.req.path} was refused (${status}): ${mistake}`);
  return c.json({ exceptionCode, exceptionMsg }, status);
});

/**
 * Gives onError one shape to work with. A Refusal passes unchanged, so the status and text chosen
 * where it was thrown survive. An HTTPException, as Hono throws for a body that is not valid JSON,
 * becomes 400; any other error becomes 500 and brings its stack for the terminal.
 */
function asRefusal(error: Error) {
  if (error instanceof Refusal) return error;
  const isUnreadable = error instanceof HTTPException;
  return new Refusal('İşleminiz gerçekleştirilemedi. Lütfen daha sonra tekrar deneyiniz.', {
    status: isUnreadable ? 400 : 500,
    exceptionCode: 'GD1000500',
    mistake: isUnreadable ? error.message : error.stack,
  });
}
