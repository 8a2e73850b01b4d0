import { Hono } from 'hono';
import { z } from 'zod';
import type {
  ICampaignConsent,
  ICommunicationAnswer,
  IConsentLog,
  IContactChannel,
  IContactInfo,
  IContactRequest,
  IKvkkApproval,
  IMembership,
  IPersonalDataConsent,
  IProfessionChoice,
  IRelationAffinity,
} from '../src/services/profile.ts';
import { type Customer, customerWithTckn, email, phone } from './data/customers.ts';
import { keepFile } from './data/files.ts';
import { forVisitors, isMasked } from './data/masks.ts';
import { memberships } from './data/memberships.ts';
import { professionGroups, professionsOf } from './data/professions.ts';
import { refuse } from './refusal.ts';
import { agencyAndChannel, filledText, flag, json, tckn, text, upload } from './request.ts';
import { signedIn, whoAsks } from './session.ts';

const contactChannel = (address: z.ZodType<string>) =>
  json<IContactChannel>({ channel: z.literal('POLIKSA'), emailOrPhone: address, tckn });
const emailAddress = contactChannel(z.email());
const mobileNumber = contactChannel(z.string().regex(/^5\d{9}$/));

const membership = json<IMembership>({ extCode: filledText, value: text, tckn });

export const profile = new Hono()
  /** Anybody can look a person up, but only he himself sees all of his record. */
  .post(
    '/getContactByTckn',
    agencyAndChannel,
    json<IContactRequest>({ tckn, agencyCodeList: z.array(text).optional() }),
    async (c) => {
      const customer = customerWithTckn(c.req.valid('json').tckn) ?? welcomeUnknown();
      const asksHimself = (await whoAsks(c)) === customer;
      return c.json(asksHimself ? customer.record : forVisitors(customer.record));
    },
  )

  .post('/isContactExistsAtVsos', json({ tckn }), (c) =>
    c.json(customerWithTckn(c.req.valid('json').tckn) !== undefined),
  )

  .get('/getContactDataApprovalStatus/:externalContactNumber', signedIn, (c) => {
    const { campaignApproval, personalApproval } = c.var.customer;
    return c.json({ campaignApproval, personalApproval });
  })

  .put(
    '/updateContactCampaignStatus',
    signedIn,
    json<ICampaignConsent>({
      externalContactNumber: filledText,
      campaignFlag: z.literal([1, 2]),
    }),
    (c) => {
      c.var.customer.campaignApproval = c.req.valid('json').campaignFlag === 1;
      return c.json({});
    },
  )

  .post(
    '/logContactApproval',
    signedIn,
    json<IConsentLog>({
      externalContactNumber: filledText,
      channelName: z.enum(['POLIKSA', 'KORMOSS']),
      flow: filledText,
      permission: flag,
    }),
    (c) => c.json({}),
  )

  .put(
    '/updateContactPersonalDataApproval',
    agencyAndChannel,
    signedIn,
    json<IPersonalDataConsent>({
      externalContactNumber: filledText,
      approvedStatus: z.literal('1'),
      expConsentFormCorrect: z.literal('1'),
      expConsentFormExist: z.literal('0'),
    }),
    (c) => {
      c.var.customer.personalApproval = true;
      return c.json({});
    },
  )

  .post(
    '/approveKvkk',
    agencyAndChannel,
    json<IKvkkApproval>({ fullName: filledText, tckn, token: filledText }),
    (c) => {
      receiverOfLink(c.req.valid('json').token).personalApproval = true;
      return c.json({});
    },
  )

  /** First tells whom the link in an e-mail is for, then confirms or deletes his address. */
  .post(
    '/verifyCommunication',
    agencyAndChannel,
    json({
      processType: z.literal([1, 2]),
      token: filledText,
      email: text.optional(),
      deleteMail: flag.optional(),
    }),
    (c) => {
      const { processType, token, email: address = '', deleteMail } = c.req.valid('json');
      const customer = receiverOfLink(token);
      if (processType === 2 && deleteMail) deleteEmail(customer, address);
      if (processType === 2 && !deleteMail) verifyEmail(customer, address);
      const { record } = customer;
      const answer: ICommunicationAnswer = {
        email: record.email?.email ?? '',
        firstName: record.name,
        lastName: record.lastName,
        tckn: record.tckn,
      };
      return c.json(answer);
    },
  )

  .post('/saveContactEmail', signedIn, emailAddress, (c) => {
    const { record } = c.var.customer;
    const { emailOrPhone } = c.req.valid('json');
    if (record.emailList.some((known) => known.email === emailOrPhone)) {
      refuse('Bu e-posta adresi zaten kayıtlıdır.');
    }
    record.emailList.push(email(emailOrPhone, false));
    record.email ??= record.emailList[0];
    return c.json({});
  })

  .post('/verifyContactEmail', signedIn, emailAddress, (c) => {
    verifyEmail(c.var.customer, c.req.valid('json').emailOrPhone);
    return c.json({});
  })

  .post('/deleteContactEmail', signedIn, emailAddress, (c) => {
    deleteEmail(c.var.customer, c.req.valid('json').emailOrPhone);
    return c.json({});
  })

  .post('/saveContactPhoneNumber', signedIn, mobileNumber, (c) => {
    c.var.customer.record.phoneNumber = phone(c.req.valid('json').emailOrPhone);
    return c.json({});
  })

  /** Makes an address the main one. Values with stars are as the visitor found them. */
  .put(
    '/updateContactInfo',
    signedIn,
    json<IContactInfo>({ email: text, phoneNumber: text, tckn }),
    (c) => {
      const { record } = c.var.customer;
      const { email: address, phoneNumber } = c.req.valid('json');
      if (address && !isMasked(address)) {
        const known = record.emailList.find((listed) => listed.email === address);
        record.email = known ?? email(address, false);
        if (!known) record.emailList.push(record.email);
      }
      if (phoneNumber && !isMasked(phoneNumber)) record.phoneNumber = phone(phoneNumber);
      return c.json({});
    },
  )

  .get('/getProfessionGroups', (c) => c.json(professionGroups))

  .get('/getProfessionsByGroup/:extCode', (c) => c.json(professionsOf(c.req.param('extCode'))))

  .post(
    '/saveContactProfession',
    signedIn,
    json<IProfessionChoice>({ tckn, extCode: text.optional(), value: filledText }),
    (c) => {
      const { extCode = '', value } = c.req.valid('json');
      c.var.customer.record.vlmProfession = { extCode, value };
      return c.json({});
    },
  )

  .get('/getMembershipList/', (c) => c.json(memberships))

  .get('/getAllAffinityList', (c) =>
    c.json({
      affinityDtoList: memberships.map(({ extCode }) => ({ affinityId: extCode })),
    }),
  )

  .post('/addAffinityToContact', signedIn, membership, (c) => {
    const { extCode, value } = c.req.valid('json');
    const { affinities } = c.var.customer.record;
    const isMember = affinities.some(({ affinity }) => affinity.extCode === extCode);
    if (!isMember) affinities.push({ affinity: { extCode, value } });
    return c.json({});
  })

  .delete('/deleteAffinityFromContact', signedIn, membership, (c) => {
    const { extCode } = c.req.valid('json');
    const { record } = c.var.customer;
    record.affinities = record.affinities.filter(({ affinity }) => affinity.extCode !== extCode);
    return c.json({});
  })

  .post(
    '/saveContactRelationAffinity',
    signedIn,
    json<IRelationAffinity>({ affinity: filledText, tckn, relatedPersonsTckn: tckn }),
    (c) => {
      const relation = c.req.valid('json');
      if (!customerWithTckn(relation.tckn)) refuseUnknown();
      if (!customerWithTckn(relation.relatedPersonsTckn)) refuseUnknown();
      c.var.customer.record.contactRelationshipList.push(relation);
      return c.json({});
    },
  )

  .post('/getProfilePhotoUrlByTckn', agencyAndChannel, signedIn, json({ tckn }), (c) => {
    const { photo } = c.var.customer;
    return c.json(photo ? new URL(photo, c.req.url).href : '');
  })

  .post(
    '/saveProfilePhotoUrlWithTckn',
    signedIn,
    upload({ files: 'file', details: 'payload' }, { tckn }),
    async (c) => {
      const [photo = refuse('Lütfen bir fotoğraf seçiniz.')] = c.req.valid('form').files;
      const content = new Uint8Array(await photo.arrayBuffer());
      c.var.customer.photo = keepFile({ type: 'image/jpeg', content });
      return c.text('Fotoğrafınız kaydedildi.');
    },
  );

/** The token in a link stands for its receiver. Here it is simply his TCKN. */
const receiverOfLink = (token: string) =>
  customerWithTckn(token) ??
  refuse('Bağlantınızın süresi dolmuştur.', { mistake: `no link was sent with token ${token}` });

function verifyEmail({ record }: Customer, address: string) {
  const known =
    record.emailList.find((listed) => listed.email === address) ?? refuseAddress(address);
  known.verified = true;
}

function deleteEmail({ record }: Customer, address: string) {
  if (!record.emailList.some((listed) => listed.email === address)) refuseAddress(address);
  record.emailList = record.emailList.filter((listed) => listed.email !== address);
  if (record.email?.email === address) record.email = record.emailList[0] ?? null;
}

const refuseAddress = (address: string) =>
  refuse('Bu e-posta adresi kayıtlı değildir.', {
    mistake: `the customer has no address "${address}"`,
  });

/** Whoever buys for the first time reads this right after his first entry. */
const welcomeUnknown = () =>
  refuse('Sistemimizde henüz kaydınız yok. Bilgilerinizi girerek devam edebilirsiniz.', {
    exceptionCode: 'GD2000633',
  });

const refuseUnknown = () =>
  refuse('Bu TC Kimlik Numarasına ait müşteri kaydı bulunamadı.', { exceptionCode: 'GD2000633' });
