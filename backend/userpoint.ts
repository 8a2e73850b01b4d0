/*
 * Answers what the app asks about loyalty points, ways to earn them and gifts. Where signedIn
 * stands before a route, it compares the contact number in the body with the customer of the
 * bearer, and the handler then works with c.var.customer instead of looking up the number again.
 * The news route does without signedIn, so it passes on undefined for a visitor, and the ways to
 * earn are the same for everybody.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type {
  ICampaignMatchRequest,
  ILoyaltyDetailRequest,
  IUsablePoints,
  IUsablePointsRequest,
} from '../src/services/userpoint.ts';
import { giftsOf } from './data/gifts.ts';
import { beginTransaction, latestNews, pointsOf } from './data/points.ts';
import { waysToEarn } from './data/waysToEarn.ts';
import { filledText, json, number, text } from './request.ts';
import { signedIn, whoAsks } from './session.ts';

export const userpoint = new Hono()
  /** The app asks after each of its requests, also for a visitor whom it has looked up. */
  .post('/getCampaignEventResponseDto/:externalContactNumber', async (c) =>
    c.json({ data: latestNews(await whoAsks(c)) }),
  )

  .post(
    '/getCustomerLoyaltyDetailPoints/',
    signedIn,
    json<ILoyaltyDetailRequest>({
      pointStatus: z.array(
        z.enum(['ACTIVE', 'PENDING', 'USED', 'CANCELLED', 'EXPIRED', 'POLICY_CANCELLED', 'ZERO']),
      ),
      contactNumber: filledText,
      processId: filledText,
      pointTypes: z.array(z.enum(['vsPoint', 'tarvoCascoPoint'])),
    }),
    (c) => {
      const { pointStatus, pointTypes } = c.req.valid('json');
      // Keeps the order in which the app named the point types. The status filter touches only
      // pointsDetails; the other fields, totals included, pass through as they are. With an empty
      // pointStatus the details come back empty, and with an empty pointTypes so does the whole
      // list.
      const loyaltyPointDetails = pointTypes
        .map((type) => pointsOf(c.var.customer, type))
        .map(({ pointsDetails, ...points }) => ({
          ...points,
          pointsDetails: pointsDetails.filter(({ status }) =>
            pointStatus.some((wanted) => wanted === status),
          ),
        }));
      return c.json({ data: { loyaltyPointDetails } });
    },
  )

  .post(
    '/campaignMatch/',
    json<ICampaignMatchRequest>({ parameters: z.object({ channel: number }) }),
    (c) => c.json({ data: { items: waysToEarn } }),
  )

  .post(
    '/getCustomerLoyaltyPoints',
    signedIn,
    json<IUsablePointsRequest>({
      processDate: z.iso.datetime(),
      contactNumber: filledText,
      processType: z.literal('1'),
      processId: filledText,
      parameters: z.object({
        channel: filledText,
        policyType: filledText,
        contactGender: text,
        contactJob: text,
        agentCode: filledText,
      }),
    }),
    (c) => {
      // Not a mere look-up: each call also begins a transaction for the customer, whose id goes
      // back together with the points he can use.
      const usable: IUsablePoints = {
        loyaltyPointsToBeUsed: pointsOf(c.var.customer, 'vsPoint').loyaltyPoints,
        transactionId: beginTransaction(c.var.customer),
      };
      return c.json({ data: usable });
    },
  )

  .get('/getContactGifts', signedIn, (c) => c.json({ data: { items: giftsOf(c.var.customer) } }));
