/*
 * Turns a pet plan into the package that the purchase carousel shows. planCard leaves the cover
 * rows and the discounts to two helpers and takes the longer texts from planContents. It keeps no
 * state, so the card depends only on the plan and its position.
 */
import type { ICarouselPackage } from '../../Purchase/ProposalCarousel';
import {
  amountOfCover,
  type IPackageCover,
  type IPackageDiscount,
} from '../../Purchase/ProposalCarousel/packages';
import type { IPetPlan } from '../../stores';
import { basicContents, furtherContents } from './planContents';

export const PET_INSURANCE = 'Lumvo Sigortası';

export function planCard(plan: IPetPlan, position: number): ICarouselPackage {
  // The title is also the key into furtherContents: position 1 gives 'Plan 2'. A reworded title
  // would lose its extra details.
  const title = `Plan ${position + 1}`;
  return {
    title,
    covers: coversOf(plan),
    policyDetail: {
      label: 'Tüm teminat detaylarını görüntüleyin',
      picture: 'pet',
      contents: basicContents,
    },
    extraDetails: furtherContents[title],
    giftAvailable: plan.gift,
    discounts: discountsOf(plan),
    totalPrice: `${plan.grossPremiumTl} ₺`,
  };
}

const LOST_PET = 'Kayıp İlanı ve Ödül';

function coversOf({ covers }: IPetPlan): IPackageCover[] {
  const rows = covers.map(({ value, extCode }) => ({
    label: value,
    value: amountOfCover(extCode).replace('.0 ₺', ' ₺'),
  }));
  // The basic plan names what it lacks of the others.
  const isBasic = rows.length === 3 && rows[2]?.label === LOST_PET;
  // The order counts as well as the number: three covers with the lost-pet one in the middle get
  // no extra row.
  return isBasic ? [...rows, { label: 'Sorva Plus Teminatı', value: '-' }] : rows;
}

function discountsOf({ gift, sorvaCardDiscount }: IPetPlan): IPackageDiscount[] {
  // The gift is tested first, so a plan with both flags shows the free entry and not the '%10'
  // one.
  if (gift) {
    return [
      {
        label: 'Ücretsiz',
        description:
          'Bu üründe Sorva Kart sahiplerine özel indirim uygulanmıştır. Ücretsizdir. İndirim, ödemenin size ait sorvakartınız ile gerçekleştirilmesi koşuluyla uygulanmıştır.',
        value: '',
        picture: 'pet',
      },
    ];
  }
  if (!sorvaCardDiscount) return [];
  return [
    {
      label: 'Sorva Kart Sahiplerine (Uygulanan) İndirim',
      description:
        'İndirim, ödemenin size ait sorvakartınız ile gerçekleştirilmesi koşuluyla uygulanmıştır.',
      value: '%10',
      icon: 'Sales',
    },
  ];
}
