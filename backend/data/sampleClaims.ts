/*
 * Fills the claims with five examples as a side effect of being imported, each on a different
 * sample policy. The policies come from an imported module, so they exist before the first claimOn
 * call runs. Dates are offsets from the current day, which keeps each story in order whenever the
 * program starts: damage first, then payments and the replacement car. Only the first claim is
 * exported, since a notification needs its number.
 */
import type { IExpertFirm } from '../../src/services/claim.ts';
import { claimOn } from './claims.ts';
import { inDays, inMonths, shown } from './dates.ts';
import { dueCasco, firstCasco, housing, pastJourney, tarvoCasco } from './samplePolicies.ts';

/**
 * Goes with the payments made to the policy holder herself, in the closed casco claim and the lost
 * baggage claim.
 */
const HER_IBAN = 'TR15 0009 9900 0000 0123 4567 89';
const IBAN_OF_GARAGE = 'TR64 0009 9900 0000 0987 6543 21';

/**
 * One object shared by three claims, so a change to it, even at run time, shows in all of them.
 */
const carExpert: IExpertFirm = {
  organizationType: 'Eksper',
  organizationName: 'Marmara Oto Ekspertiz Hizmetleri',
  organizationPhone: '2165550118',
  organizationEmail: 'dosya@marmaraekspertiz.ornek.com',
  organizationAddress: 'Bağdat Caddesi No: 214, Göztepe, Kadıköy / İstanbul',
};
/**
 * Shared by the open and the closed casco claim. The closed one also takes its payee from
 * organizationName, so renaming the firm renames the payee there.
 */
const garage: IExpertFirm = {
  organizationType: 'Servis',
  organizationName: 'Ataşehir Yıldız Otomotiv Servis ve Yedek Parça Ticaret Ltd. Şti.',
  organizationPhone: '02165550142',
  organizationEmail: 'hasar@yildizotomotiv.ornek.com',
  organizationAddress: 'Turgut Özal Bulvarı No: 38, Ataşehir / İstanbul',
};
/**
 * The three firms write their phone numbers in three ways: bare, with a leading 0 and with +90.
 * Code that reads them cannot count on one form. In the payment for this firm's work the
 * deductible is a negative item, so the items add up to 7,450 + 1,200 - 865 = 7,785.
 */
const glazier: IExpertFirm = {
  organizationType: 'Cam Servisi',
  organizationName: 'Kadıköy Oto Cam',
  organizationPhone: '+902165550166',
  organizationEmail: 'servis@kadikoyotocam.ornek.com',
  organizationAddress: 'Fahrettin Kerim Gökay Caddesi No: 52, Kadıköy / İstanbul',
};

/** Under repair, while the insurer waits for documents. A notification asks for them. */
export const collision = claimOn(dueCasco, {
  happened: inDays(-16).add(1075, 'minute'),
  address: 'Bağdat Caddesi, Kadıköy / İstanbul',
  category: 'OTO',
  lines: [
    {
      cover: 'Çarpışma',
      reason: 'Park halindeki araca çarpma',
      step: 'Onarım',
      information: 'Aracınız onarımda. Ödeme için aşağıdaki belgeleri bekliyoruz.',
      repairTime: '12 iş günü',
      firms: [carExpert, garage],
    },
    {
      cover: 'Cam Kırılması',
      reason: 'Ön cam kırılması',
      step: 'Ödeme',
      firms: [glazier],
      payments: [
        {
          date: inDays(-2),
          payee: 'Kadıköy Oto Cam',
          iban: IBAN_OF_GARAGE,
          isOnItsWay: true,
          items: { 'Ön cam': 7_450, İşçilik: 1_200, Muafiyet: -865 },
        },
      ],
    },
  ],
  missing: [
    { docName: 'Onarım Faturası', description: 'Servisin düzenlediği onarım faturası' },
    { docName: 'Ruhsat Fotokopisi', description: 'Aracınızın ruhsatının ön ve arka yüzü' },
  ],
  replacementCar: {
    deliveryDate: shown(inDays(-6)),
    numOfReqDay: 7,
    vehicleReturnDate: shown(inDays(1)),
    availableForExtension: true,
  },
});

// Still being assessed: there is no payment and no closeReason, and two documents are missing. The
// address is taken from the policy's information, which insure fills from the address of the
// insured home, so the two cannot drift apart.
claimOn(housing, {
  happened: inDays(-9).add(450, 'minute'),
  address: housing.record.information,
  category: 'KONUT',
  missing: [
    { docName: 'Hasar Fotoğrafı', description: 'Islanan dolapların ve zeminin fotoğrafı' },
    { docName: 'Tesisat Raporu', description: 'Su tesisatçısının raporu' },
  ],
  lines: [
    {
      cover: 'Dahili Su',
      reason: 'Mutfakta su borusunun patlaması',
      step: 'Ekspertiz',
      firms: [
        {
          organizationType: 'Eksper',
          organizationName: 'Ege Konut Ekspertiz',
          organizationPhone: '2325550107',
          organizationEmail: 'bilgi@egeekspertiz.ornek.com',
          organizationAddress: 'Cumhuriyet Bulvarı No: 81, Konak / İzmir',
        },
      ],
    },
  ],
});

/** Paid, and closed. */
claimOn(firstCasco, {
  happened: inMonths(-15).add(820, 'minute'),
  address: 'Atatürk Bulvarı, Çankaya / Ankara',
  category: 'OTO',
  closeReason: 'Ödeme tamamlandı',
  lines: [
    {
      cover: 'Çarpışma',
      reason: 'Arkadan çarpma',
      step: 'Sonuç',
      repairTime: '8 iş günü',
      firms: [carExpert, garage],
      payments: [
        {
          date: inMonths(-14),
          payee: garage.organizationName ?? '',
          iban: IBAN_OF_GARAGE,
          items: { 'Yedek parça': 18_340.5, İşçilik: 6_500 },
        },
        {
          date: inMonths(-14).add(9, 'day'),
          payee: 'Ayşe Yılmaz',
          iban: HER_IBAN,
          items: { 'Çekici masrafı': 1_850 },
        },
      ],
    },
  ],
  replacementCar: {
    deliveryDate: shown(inMonths(-15).add(3, 'day')),
    numOfReqDay: 7,
    vehicleReturnDate: shown(inMonths(-15).add(10, 'day')),
    availableForExtension: false,
  },
});

/** Refused by a letter. */
claimOn(tarvoCasco, {
  happened: inMonths(-2).add(1290, 'minute'),
  address: 'Sahil Yolu, Maltepe / İstanbul',
  category: 'OTO',
  closeReason: 'Teminat dışı hasar',
  denial: 'Hasar, aracın yarış amacıyla kullanımı sırasında oluşmuştur.',
  lines: [{ cover: 'Çarpışma', reason: 'Bariyere çarpma', step: 'Sonuç', firms: [carExpert] }],
});

// The loss lies two days and 615 minutes (10 hours 15 minutes) after the point ten months back.
// The payment at nine months back therefore comes later, as it must for a closed claim. The line
// names no firms.
claimOn(pastJourney, {
  happened: inMonths(-10).add(2, 'day').add(615, 'minute'),
  address: 'Roma Fiumicino Havalimanı, İtalya',
  category: 'SEYAHAT',
  closeReason: 'Ödeme tamamlandı',
  lines: [
    {
      cover: 'Bagaj Kaybı',
      reason: 'Bagajın kaybolması',
      step: 'Sonuç',
      payments: [
        {
          date: inMonths(-9),
          payee: 'Ayşe Yılmaz',
          iban: HER_IBAN,
          items: { 'Bagaj bedeli': 9_200 },
        },
      ],
    },
  ],
});
