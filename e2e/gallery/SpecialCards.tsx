/*
 * Renders the personal cards with invented policies, which are built once when the module loads.
 * The vouchers take another way: they go into the contact store after mounting. `casco` stands in
 * two lists, so one policy has to serve two kinds of card.
 */
import { useEffect } from 'react';
import dayjs from '../../src/dayjs';
import { SpeciealForMe } from '../../src/Pages/Home/SpeciealForMe';
import { useContact } from '../../src/stores';
import { samplePolicy } from './samplePolicy';

const tarvo = samplePolicy('VEHICLE', '762');
const casco = samplePolicy('VEHICLE', '701');
const home = samplePolicy('RESIDENCE', '732');
const bankHome = samplePolicy('RESIDENCE', '722', { agentNumber: '1100000001' });
const dask = samplePolicy('RESIDENCE', '800', { disablePolicyRenewal: true });

/** Every kind of card that the customer gets for himself. */
export function SpecialCards() {
  useEffect(() => {
    const voucher = {
      campaignType: 'MAVURO',
      campaignCode: '',
      startDate: dayjs().format('DD-MM-YYYY'),
      endDate: dayjs().add(1, 'month').format('DD-MM-YYYY'),
    };
    // The same object is put in twice, so the list holds two equal entries.
    useContact.getState().setCampaignList([voucher, voucher]);
  }, []);
  return (
    <SpeciealForMe
      showHeader
      campaignPart={[]}
      renewalPart={[casco, bankHome, dask]}
      servicePart={[casco, home]}
      kmNotificationPart={[tarvo]}
    />
  );
}
