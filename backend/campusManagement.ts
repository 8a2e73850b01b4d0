/*
 * Lists a customer's campaigns, lets him join one and hands out its codes. The lists and the
 * checks for joining go by the customer of the session, not by the contact number in the body.
 * Joining puts him into the campaign's joinedBy, and that list later opens the gift codes, so
 * joining has to come first.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type {
  IContactCampaign,
  IContactChannelCampaigns,
  IParticipation,
} from '../src/services/contactCampaigns.ts';
import { campaignsOf, contactCampaignWithId, isRunning } from './data/contactCampaigns.ts';
import { refuse } from './refusal.ts';
import { agencyAndChannel, filledText, id, json } from './request.ts';
import { signedIn } from './session.ts';

/**
 * Carries the name of the request field so that the schemas can use the shorthand. The first route
 * calls its field contactNo and so takes filledText directly.
 */
const contactNumber = filledText;
const campaignId = id;

/** Campaigns for single customers, with the codes that they give. */
export const campusManagement = new Hono()
  .use(agencyAndChannel)

  .post('/contactChannelCampaigns', signedIn, json({ contactNo: filledText }), (c) => {
    // Campaigns are split by whether he has joined, and each half again into active and past,
    // which makes the four lists of the answer.
    const offered = campaignsOf(c.var.customer, { joined: false });
    const joined = campaignsOf(c.var.customer, { joined: true });
    const answer: IContactChannelCampaigns = {
      nonAppliedCampaignsActive: offered.active,
      nonAppliedCampaignsPast: offered.past,
      appliedCampaignsActive: joined.active,
      appliedCampaignsPast: joined.past,
    };
    return c.json(answer);
  })

  .post('/personalCampaignList', signedIn, json({ contactNumber }), (c) => {
    const { active, past } = campaignsOf(c.var.customer, { joined: true });
    return c.json({ campaigns: [...active, ...past] });
  })

  .post('/getContactCampaignDetails', signedIn, json({ campaignId }), (c) => {
    const { conditions } = campaignNamed(c.req.valid('json').campaignId);
    return c.json({ descriptionInfos: [{ conditions }] });
  })

  .post(
    '/participateContactCampaign',
    signedIn,
    json<IParticipation>({
      campaignId,
      contactNumber,
      parameters: z.object({ parametersInfo: z.record(z.string(), z.never()) }),
    }),
    (c) => {
      const { record, joinedBy } = campaignNamed(c.req.valid('json').campaignId);
      // Both checks come before the push, so a campaign that has ended gains nobody and no
      // customer is listed twice.
      if (!isRunning(record)) refuse('Bu kampanya sona ermiştir.');
      if (joinedBy.includes(c.var.customer)) refuse('Bu kampanyaya daha önce katıldınız.');
      joinedBy.push(c.var.customer);
      return c.json({});
    },
  )

  .post('/getContactCampaignGiftCodes', signedIn, json({ campaignId, contactNumber }), (c) => {
    const { gift, joinedBy } = campaignNamed(c.req.valid('json').campaignId);
    if (!joinedBy.includes(c.var.customer)) refuseByService('Bu kampanyaya katılmadınız.');
    // A gift without a codes property counts as used up. An empty codes array would still go out
    // as an empty list.
    if ('codes' in gift) return c.json({ codes: gift.codes });
    return refuseByService('Kampanya kodları tükenmiştir. İlginiz için teşekkür ederiz.');
  });

/**
 * Callers take the result apart at once, which works because an unknown id ends in refuse.
 */
const campaignNamed = (id: IContactCampaign['campaignId']) =>
  contactCampaignWithId(id) ??
  refuse('Kampanya bulunamadı.', { mistake: `there is no campaign ${id}` });

/** The service that keeps the codes says no in a language of its own, which the insurer passes on. */
const refuseByService = (errorDescription: string) =>
  refuse(`400 Bad Request: [${JSON.stringify({ errors: { errorDescription } })}]`, {
    mistake: errorDescription,
  });
