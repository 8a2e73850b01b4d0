/*
 * Describes cyber insurance as one record of plain data. It has no purchase of its own, so
 * purchaseOf sends its buyers to the shared form, filled with these texts and code 483.
 */
import { informationForm } from './documents';
import type { ProductRecord } from './record';

export const cyber: ProductRecord = {
  name: 'SİBER GÜVENLİK',
  value: 'SİBER GÜVENLİK',
  description:
    'Kimlik ve online alışveriş hırsızlıklarında ve sanal dünyada saygınlığınızın zarar görmesine yol açan durumlarda size destek ve hukuki danışmanlık hizmeti sunar. ',
  extCode: 483,
  group: 'OTHER',
  policyTypes: { repriced: [] },
  openOffers: 'notSold',
  notification: 'sgs-sales',
  informationForm: informationForm('size-ozel-sigortalar/bireysel-siber-guvenlik-sigortasi'),
};
