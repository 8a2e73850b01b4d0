/*
 * Shows campaigns with their pictures and lets a signed-in customer join a raffle.
 * isUserApplyCampaign tests the same two conditions as applyCampaign, so a change to one belongs
 * in the other as well.
 */
import { Hono } from 'hono';
import type { IBrandCampaign } from '../src/services/campaign.ts';
import { campaignPicture } from './data/campaignPictures.ts';
import { brandCampaigns, campaignsSeenFrom, participants } from './data/campaigns.ts';
import { refuse } from './refusal.ts';
import { filledText, id, json, tckn } from './request.ts';
import { signedIn } from './session.ts';

/**
 * Has to stand above the routes, which use it while the module loads. isOpen can stand below them
 * because it runs only when a request comes in.
 */
const application = json({ campaignId: id, tckn });

export const campaign = new Hono()
  .get('/campaigns', (c) => c.json(campaignsSeenFrom(c.req.url)))

  .get('/pictures/:kind/:name', async (c) => {
    const { kind, name } = c.req.param();
    const picture = await campaignPicture(kind, name);
    if (!picture) return c.notFound();
    return c.body(picture, 200, { 'Content-Type': 'image/png', 'Cache-Control': 'max-age=3600' });
  })

  .get('/getAllActiveBrandCampaigns', (c) => c.json(brandCampaigns))

  .post('/isUserApplyCampaign', signedIn, application, (c) =>
    c.json({
      canApply: isOpen(c.req.valid('json').campaignId) && !participants.has(c.var.customer),
    }),
  )

  .post('/applyCampaign', signedIn, application, (c) => {
    if (!isOpen(c.req.valid('json').campaignId)) refuse('Bu çekiliş sona erdi.');
    if (participants.has(c.var.customer)) refuse('Bu çekilişe daha önce katıldınız.');
    // The set holds customers without the campaign, so one application counts for every raffle.
    participants.add(c.var.customer);
    return c.json({ responseMessage: 'Çekilişe katıldınız. Bol şans!' });
  })

  .post(
    '/scratchCampaign',
    signedIn,
    json({ campaignCodeList: filledText.array().min(1), externalContactNumber: filledText }),
    (c) => c.json({}),
  )

  .post('/getCampaignCode', signedIn, (c) => c.json({}));

/**
 * Ids are compared as text, so 8 and "8" name the same campaign. An unknown id counts as closed.
 */
const isOpen = (id: IBrandCampaign['campaignId']) =>
  brandCampaigns.some(
    ({ campaignId, status }) => String(campaignId) === String(id) && status === 1,
  );
