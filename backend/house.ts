/*
 * Estimates insured sums from a floor area, makes proposals for homes, and describes a policy that
 * is due, so that it can be renewed. A new proposal goes from the checked request through
 * offerHousing to answerAbout, which reduces it to the fields of the answer. A renewal starts from
 * the policies of the signed-in customer. There homeToRenew fetches a proposal together with the
 * description, so the look-up alone already yields a proposal number.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { IResidenceGetPolicyRequest } from '../src/services/house.ts';
import type { IHousingQuote, IProposalResidence } from '../src/stores/useHousingStore.ts';
import { dwellingWithCode } from './data/addressRegister.ts';
import { sellerTo } from './data/agencies.ts';
import { buyerWithNumber } from './data/customers.ts';
import { read, written } from './data/dates.ts';
import {
  coversIn,
  daskFor,
  insuredHome,
  needsDask,
  offerHousing,
  offerHousingRenewal,
  renewalDiscountOf,
  sumsFor,
} from './data/housing.ts';
import { type Policy, policiesOf } from './data/policies.ts';
import type { Proposal } from './data/proposals.ts';
import { refuse } from './refusal.ts';
import { agencyAndChannel, day, dwelling, filledText, flag, json, tckn, text } from './request.ts';
import { signedIn } from './session.ts';

/**
 * The validators for a dwelling call the floor area grossBuildingArea, but this request calls it
 * storeyArea. It is taken out under the new name here, and the handler puts the value back under
 * the old one for offerHousing.
 */
const { grossBuildingArea: storeyArea, ...sameAsInProposal } = dwelling;

export const house = new Hono()
  .get('/get-estimated-gross-price/:area', (c) =>
    c.json({ data: sumsFor(Number(c.req.param('area'))) }),
  )

  .post(
    '/create-proposal',
    agencyAndChannel,
    json({
      ...sameAsInProposal,
      storeyArea,
      uavtCode: filledText,
      address: filledText,
      agencyCode: filledText,
      policyStartDate: day,
      externalContactNumber: filledText,
      thereAreHomeAccidentsAndOthers: flag,
      thereAreLiftAndOthers: flag,
    }),
    (c) => {
      // Separates the buyer, the address, the start and the agency from home, which keeps the
      // answers about the dwelling.
      const { uavtCode, address, agencyCode, policyStartDate, externalContactNumber, ...home } =
        c.req.valid('json');
      const owner = buyerWithNumber(externalContactNumber);
      // Refuses a code that is none.
      dwellingWithCode(uavtCode);
      const proposal = offerHousing(
        owner,
        { ...home, grossBuildingArea: home.storeyArea },
        { uavt: uavtCode, address, policyStartDate, agency: sellerTo(owner, agencyCode) },
      );
      return c.json({ data: answerAbout(proposal) });
    },
  )

  /** The home as the policy to renew describes it. */
  .post(
    '/get-policy-info',
    agencyAndChannel,
    signedIn,
    json<IResidenceGetPolicyRequest>({
      policyNumber: filledText,
      renewalNumber: text,
      endorsementNumber: text,
      revisionNumber: text,
      proposalNumber: text,
      tckn,
      searchType: z.literal('RENEWAL'),
    }),
    (c) => {
      const { policyNumber } = c.req.valid('json');
      // The search covers the policies of the signed-in customer, so a number that is not among
      // them is refused, as is one of another product. A modular policy has the code 722.
      const policy =
        policiesOf(c.var.customer).find(
          ({ record }) =>
            ['722', '732'].includes(record.policyType.extCode) &&
            record.policyNumber === policyNumber,
        ) ?? refuse('Yenilenecek konut poliçesi bulunamadı.');
      // This has to come before homeToRenew, which would otherwise obtain a renewal proposal for a
      // policy that is not due yet.
      if (!policy.record.inRenewalPeriod) {
        refuse('Konut poliçenizin yenileme dönemi henüz başlamamıştır.');
      }
      return c.json(homeToRenew(policy));
    },
  );

/** The policy holder and the numbers of the policy are not repeated. */
function homeToRenew(policy: Policy): Partial<IHousingQuote> {
  const { agentNumber, agentName, assets, endDate } = policy.record;
  // The agent number is the agency code with four more characters: 100400001 would give 10040.
  const agency = { agencyCode: agentNumber.slice(0, -4), agencyName: agentName };
  // Looking up the same policy twice gives the same proposal number.
  const { record, pricings } = offerHousingRenewal(policy, agency);
  // Where the proposal has no vdkAssetFire, insuredHome supplies the values.
  const home = record.vdkAssetFire ?? insuredHome;
  // Searched by owner and address code. Without such a policy, or with one that is not due yet,
  // daskRenewalInfo stays empty.
  const dask = daskFor(policy.owner, assets.uavtAddressCode);
  // The order of the fields matters: sumsFor gives estimates for the area, and the two sums of the
  // home itself then replace those of the same name. The new policy starts on the day the old one
  // ends and lasts a year, so 01-06-2030 leads to 01-06-2031.
  return {
    renewal: true,
    uavtCode: assets.uavtAddressCode,
    address: assets.address,
    agencyCode: agency.agencyCode,
    salesChannel: '2000010',
    policyStartDate: endDate,
    policyEndDate: written(read(endDate).add(1, 'year')),
    ...sumsFor(home.grossBuildingArea ?? insuredHome.grossBuildingArea),
    goodSumInsured: home.goodSumInsured,
    buildingSumInsured: home.buildingSumInsured,
    policyInsured: 'HASHOUSE',
    houseUsaged: home.houseUsaged,
    mortgageFlag: false,
    storeyArea: home.grossBuildingArea,
    policyTypeExtCode: '732',
    productTypeExtCode: policy.record.productType.extCode,
    thereAreHomeAccidentsAndOthers: false,
    thereAreLiftAndOthers: false,
    proposalNumber: record.proposalNumber,
    revisonNumber: String(pricings[0].revisionNumber),
    // Built from 2000 to 2006, four to seven floors.
    constructionDate: '3',
    constructionFloor: '2',
    daskRenewalInfo: dask?.record.inRenewalPeriod ? renewalInfoOf(dask) : '',
  };
}

/** An earthquake insurance that is due at the same time is renewed first. */
const renewalInfoOf = ({ record }: Policy) =>
  [record.policyNumber, record.renewalNumber, record.endorsementNumber, 'false'].join('/');

/**
 * The revision is a number in the pricing and a string in the answer, which the client sends back
 * with its next change.
 */
function answerAbout(proposal: Proposal): IProposalResidence {
  const { record, pricings } = proposal;
  // Reads the first pricing, so a proposal must have at least one: with an empty list this line
  // throws.
  const [{ revisionNumber, paymentCacheId, waysToPay }] = pricings;
  return {
    proposalNumber: record.proposalNumber,
    revisionNumber: String(revisionNumber),
    paymentCacheId,
    availableInstallments: waysToPay,
    grossPremiumTl: record.grossPremium,
    covers: coversIn(record),
    renewalDiscount: renewalDiscountOf(record),
    daskRequired: needsDask(proposal),
  };
}
