/*
 * Turns the two kinds of offer into the one card shape that the carousel shows. homeCard lists the
 * featured covers in their fixed order, with an empty value for a cover the offer lacks, and drops
 * discounts whose rate is zero, absent or not a number. daskCard lists facts about the building
 * instead. Both put the rows of insuredHome above that, and neither reads a store.
 */
import type { ICarouselPackage } from '../../Purchase/ProposalCarousel';
import type { IHousingQuote, IProposalResidence } from '../../stores';
import { toTurkishTitleCase } from '../../toTurkishTitleCase';
import type { DaskApplication, IDaskOffer } from './daskOffer';
import { featuredCovers, getCoverValue } from './homeCovers';

/** The offer for a home as a card shows it. */
export const homeCard = (
  home: IHousingQuote,
  { covers, grossPremiumTl, ...offer }: IProposalResidence,
): ICarouselPackage => ({
  title: 'Konut',
  extraPolicyInfo: insuredHome(home, home.address),
  covers: featuredCovers.map(({ name, extCode }) => ({
    label: name,
    value: getCoverValue(covers, extCode),
  })),
  discounts: [
    {
      label: `${offer.affinityValue ?? 'Kurum Bağlantısı'} indirimi`,
      rate: offer.affinityDiscountRate,
    },
    { label: 'Yenileme indirimi', rate: offer.renewalDiscount },
  ]
    .filter(({ rate }) => Number(rate))
    .map(({ label, rate }) => ({ label, value: `%${rate}`, icon: 'Gift' })),
  totalPrice: `${grossPremiumTl} ₺`,
});

/** The offer for the earthquake insurance of a home as a card shows it. */
export function daskCard(
  application: DaskApplication,
  { address, premium }: IDaskOffer,
): ICarouselPackage {
  // A newly calculated premium wins over the price that came with the application, even when it is
  // 0.
  const price = premium?.grossPremiumTl ?? application.grossPremiumTl;
  const { renewalDiscount: rate } = application;
  // A negative rate gives a positive amount: 1080 at -10 is 1080 - 972, shown as 108.00 ₺. Without
  // a rate the result goes unused, as the list of discounts stays empty.
  const discount = price - (price * (100 + rate)) / 100;
  return {
    title: 'DASK',
    extraPolicyInfo: insuredHome(application, address),
    covers: [
      { label: 'Sigorta Ettiren', value: toTurkishTitleCase(application.insurantRoleText) },
      {
        label: 'Daire Kullanım Ş.',
        value: toTurkishTitleCase(application.constractionUsageTypeText),
      },
      { label: 'Bina Yapı Tarzı', value: toTurkishTitleCase(application.constructionTypeText) },
      { label: 'Bina İnşaat Yılı', value: toTurkishTitleCase(application.constructionDateText) },
      {
        label: 'Bina T. Kat Sayısı',
        value: toTurkishTitleCase(application.constractionFloorText),
      },
      { label: 'Bina Hasar Durum', value: toTurkishTitleCase(application.constructionDamageText) },
      { label: 'Brüt Yüz Ölçüm', value: `${application.storeyArea} m2` },
    ],
    discounts: rate
      ? [
          {
            label: `Yenileme indirimi %${rate} `,
            value: `${discount.toFixed(2)} ₺`,
            icon: 'Gift',
          },
        ]
      : [],
    totalPrice: `${price} ₺`,
  };
}

/**
 * The address is passed on its own because homeCard has it in the quote, while daskCard finds it
 * in the offer beside the application.
 */
const insuredHome = (
  policy: { policyStartDate: string; policyEndDate: string; uavtCode: string },
  address: string,
) => [
  { label: 'Poliçe Başlangıç Tarihi', value: policy.policyStartDate },
  { label: 'Poliçe Bitiş Tarihi', value: policy.policyEndDate },
  { label: 'Adres UAVT Kodu', value: policy.uavtCode },
  { label: 'Adres', value: address },
];
