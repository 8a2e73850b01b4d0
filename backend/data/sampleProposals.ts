/*
 * Makes the offers that the sample customers find waiting, again as a side effect of being
 * imported. Renewals take their policy numbers from samplePolicies.ts, and importing these also
 * makes sure that the policies exist first. Most offers need nothing but the call itself; those
 * for the last customer are also passed to send, which keeps them under an id so that sentAs can
 * find them again. A cover is a tuple of code, name and amount.
 */
import { agencyOfAyse, branchOfMehmet } from './agencies.ts';
import { ayse, can, mehmet } from './customers.ts';
import { inDays, written } from './dates.ts';
import { offer, unlimited } from './proposals.ts';
import { dueCasco, dueModularHousing } from './samplePolicies.ts';
import { send } from './sentProposals.ts';

// Renews dueCasco: the policy number ties the two together, and product, agency and plate are
// repeated here by hand, so they must stay equal to those of the policy. The premium rises from
// 21,480 to 26,940.
offer(ayse, {
  product: '701',
  premium: 26_940,
  covers: [
    ['1000517', 'Cam Hasarsızlık Koruma', 0],
    ['10000004', 'Artan Mali Sorumluluk', unlimited],
    ['1000571', 'İkame Araç', 15],
    ['1000559', 'Mini Onarım', 0],
    ['1000529', 'Koltuk Ferdi Kaza', 100_000],
  ],
  agency: agencyOfAyse,
  proposalType: 'RENEWAL',
  policyNumber: dueCasco.record.policyNumber,
  percentageOfSurcharge: -40,
  make: 'TOYOTA',
  licencePlateInfo: { plateCityCode: '34', plateNumber: 'AYS186' },
});

// The sums must agree with the covers: the building's 1,850,000 is the amount for both 2000101 and
// 2000103, and the goods' 350,000 is the amount for 2000102. A missing address or code becomes an
// empty string, as these two fields are given as strings here.
offer(ayse, {
  product: '732',
  premium: 6_215.4,
  covers: [
    ['2000101', 'Yangın', 1_850_000],
    ['2000102', 'Hırsızlık', 350_000],
    ['2000103', 'Dahili Su', 1_850_000],
    ['2000104', 'Konut Asistansı', 0],
  ],
  address: ayse.record.addresses[0]?.freeFormatAddress ?? '',
  uavt: ayse.record.addresses[0]?.uavtCode ?? '',
  vdkAssetFire: {
    buildingConstructionYear: '2004',
    grossBuildingArea: 115,
    goodSumInsured: 350_000,
    buildingSumInsured: 1_850_000,
    policyInsured: 'HASHOUSE',
    houseUsaged: false,
  },
});

/** Her summer house has no earthquake insurance, which must be bought first. */
offer(ayse, {
  product: '732',
  premium: 4_870,
  covers: [
    ['2000101', 'Yangın', 1_200_000],
    ['2000102', 'Hırsızlık', 150_000],
  ],
  address: ayse.record.addresses[1]?.freeFormatAddress ?? '',
  uavt: ayse.record.addresses[1]?.uavtCode ?? '',
  vdkAssetFire: {
    buildingConstructionYear: '2011',
    grossBuildingArea: 90,
    goodSumInsured: 150_000,
    buildingSumInsured: 1_200_000,
    policyInsured: 'HASHOUSE',
    houseUsaged: true,
  },
});

/** Cheap enough to be paid with points alone. */
offer(ayse, {
  product: '416',
  premium: 585,
  covers: [
    ['1000101', 'Maddi Hasar', unlimited],
    ['1000103', 'Bedeni Hasar', unlimited],
  ],
  make: 'TOYOTA',
  licencePlateInfo: { plateCityCode: '34', plateNumber: 'AYS186' },
});

/** Asks for height and weight before it is bought. */
offer(ayse, {
  product: '956',
  premium: 18_350,
  covers: [
    ['3000201', 'Yatarak Tedavi', unlimited],
    ['3000202', 'Ayakta Tedavi', 15_000],
    ['3000203', 'Check-up', 0],
  ],
  hasStatusAttrId: true,
  percentageOfSurcharge: -10,
  refType: [
    { extCode: 'TSS_Tamamlayıcı', value: 'Tamamlayıcı' },
    { extCode: '12', value: 'Yatarak ve Ayakta' },
  ],
});

/** Was made by an agency, which alone can sell it. */
offer(ayse, {
  product: '440',
  premium: 1_290,
  covers: [
    ['4000301', 'Kaza Sonucu Vefat', 250_000],
    ['4000302', 'Tedavi Masrafları', 25_000],
  ],
  proposalValid: false,
});

// For the car with the plate 34 KRT35, which tarvoCasco already insures under another product.
// Unlike the 701 offer above, its cover 10000004 has a limit, of 3,000,000.
offer(ayse, {
  product: '718',
  premium: 24_310,
  covers: [
    ['1000501', 'Çarpma, Yangın ve Hırsızlık', 0],
    ['1000505', 'Sel, Dolu ve Deprem', 0],
    ['1000570', 'İkame Araç', 7],
    ['10000004', 'Artan Mali Sorumluluk', 3_000_000],
  ],
  percentageOfSurcharge: -30,
  affinityDiscountRate: -5,
  make: 'FIAT',
  licencePlateInfo: { plateCityCode: '34', plateNumber: 'KRT35' },
});

// Has the plate and product that offerTraffic looks for, so asking for new traffic prices for
// KRT35 withdraws this offer and puts the fresh packages in its place. Its two covers have the
// same codes and amounts as the first two of the compulsory list there.
offer(ayse, {
  product: '410',
  premium: 8_640.5,
  covers: [
    ['1000101', 'Maddi Hasar - Araç Başına', 300_000],
    ['1000102', 'Sağlık Giderleri - Kişi Başına', 2_700_000],
  ],
  percentageOfSurcharge: -30,
  make: 'FIAT',
  licencePlateInfo: { plateCityCode: '34', plateNumber: 'KRT35' },
});

/** Has run out. */
offer(ayse, {
  product: '951',
  premium: 42_700,
  covers: [
    ['3000201', 'Yatarak Tedavi', unlimited],
    ['3000204', 'Yurt Dışı Tedavi', 1_500_000],
  ],
  proposalValid: false,
  validUntil: written(inDays(-2)),
});

/** The bank's branch prices this renewal in its own way. */
offer(mehmet, {
  product: '722',
  premium: 4_985,
  covers: [
    ['2000101', 'Yangın', 2_100_000],
    ['2000102', 'Hırsızlık', 420_000],
    ['2000105', 'Cam Kırılması', 0],
  ],
  proposalType: 'RENEWAL',
  policyNumber: dueModularHousing.record.policyNumber,
  endorsementTypeVORef: { extCode: '10', value: 'Yenileme' },
  validUntil: written(inDays(12)),
  agency: branchOfMehmet,
  affinityDiscountRate: -15,
  address: mehmet.record.addresses[0]?.freeFormatAddress ?? '',
  uavt: mehmet.record.addresses[0]?.uavtCode ?? '',
  vdkAssetFire: {
    buildingConstructionYear: '1998',
    grossBuildingArea: 140,
    goodSumInsured: 420_000,
    buildingSumInsured: 2_100_000,
    policyInsured: 'HASHOUSE',
    houseUsaged: false,
  },
});

/** He has two packages to choose from for his car, of which a call operator recommends the first. */
const carOfCan = {
  make: 'FIAT',
  licencePlateInfo: { plateCityCode: '61', plateNumber: 'CAN061' },
};
// Both offers are made while the array is being built, then stored together under the id. The
// array keeps its order, so the recommended package has to stay first. The second costs 12,960
// instead of 21,480 and leaves out the covers 1000571 and 1000559.
send('1061', [
  offer(can, {
    ...carOfCan,
    product: '701',
    premium: 21_480,
    covers: [
      ['1000501', 'Çarpma, Yangın ve Hırsızlık', unlimited],
      ['1000571', 'İkame Araç', 15],
      ['1000559', 'Mini Onarım', 0],
    ],
  }),
  offer(can, {
    ...carOfCan,
    product: '718',
    premium: 12_960,
    covers: [['1000501', 'Çarpma, Yangın ve Hırsızlık', unlimited]],
  }),
]);

// Needs an id of its own: send writes into a Map, so using 1061 again would replace the two
// packages above instead of adding to them.
send('1062', [
  offer(can, {
    ...carOfCan,
    product: '416',
    premium: 640,
    covers: [['1000101', 'Maddi Hasar', unlimited]],
  }),
]);
