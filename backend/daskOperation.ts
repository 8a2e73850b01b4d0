import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import type { IDaskRenewalInfo } from '../src/services/daskOperation.ts';
import type { Customer } from './data/customers.ts';
import { read, written } from './data/dates.ts';
import { policiesOf } from './data/policies.ts';
import { waysToPay } from './data/proposals.ts';
import { refuse } from './refusal.ts';
import { agencyAndChannel } from './request.ts';
import { signedIn } from './session.ts';

export const daskOperation = new Hono()
  .get('/getAgencyCodeForDaskPolicyRenewal', signedIn, (c) =>
    c.text(daskOf(c.var.customer, c.req.query('policyNumber')).agentNumber),
  )

  .get('/checkDaskPolicyIsRenewal', agencyAndChannel, signedIn, (c) => {
    const policy = daskOf(c.var.customer, c.req.query('policyNumber'));
    const grossPremiumTl = Math.round(policy.amount * 1.25);
    const data: IDaskRenewalInfo = {
      uavtCode: policy.assets.uavtAddressCode ?? '',
      insurantRole: '1',
      policyHolderText: 'MALİK',
      constructionUsageTypeText: 'MESKEN',
      constructionType: '1',
      constructionTypeText: 'BETONARME',
      constructionDates: '4',
      constructionDateText: '2000 - 2006',
      constractionFloor: '2',
      constractionFloorText: '4 - 7 ARASI',
      constractionDamage: '1',
      constructionDamageText: 'HASARSIZ',
      storeyArea: '115',
      agencyCode: policy.agentNumber.slice(0, -4),
      policyStartDate: policy.endDate,
      policyEndDate: written(read(policy.endDate).add(1, 'year')),
      grossPremiumTl,
      renewalDiscount: 10,
      renewalNumber: String(Number(policy.renewalNumber) + 1),
      conversationId: randomUUID(),
      installmentValuesExceptProposal: waysToPay(grossPremiumTl),
    };
    return c.json({ data });
  });

const daskOf = (owner: Customer, policyNumber?: string) =>
  policiesOf(owner)
    .map(({ record }) => record)
    .find(
      (record) => record.policyType.extCode === '800' && record.policyNumber === policyNumber,
    ) ??
  refuse('Yenilenecek DASK poliçesi bulunamadı.', {
    mistake: `${owner.record.tckn} has no earthquake insurance ${policyNumber}`,
  });
