/*
 * Gathers what there is to say about casco insurance in one product record. Lists and texts that
 * several fields need are constants, so that these fields cannot drift apart. The record is plain
 * data except for `page`, which turns parameters into a navigation target. Policy types are
 * numbers in the lists but strings in `cascoKinds`, so a strict comparison between the two needs a
 * conversion first.
 */
import { informationForm } from './documents';
import type { ProductRecord } from './record';
import { vehicleServices } from './services';

/** The kinds of casco that the insurer makes proposals for. */
export const cascoKinds = {
  standard: '701',
  norvi: '718',
  /** For members of a club or an employer that the insurer works with. */
  partner: '746',
} as const;

/**
 * Serves both `subExtCodes` and the debt link, so a code that is added here reaches both. 762 is
 * not among them: the debt link appends it by itself, and `subExtCodes` goes without it.
 */
const cascos = [
  420, 421, 490, 701, 711, 714, 716, 718, 741, 742, 745, 746, 747, 750, 756, 757, 758, 759, 781,
  902, 760,
];

/** The casco whose price follows the mileage that the customer reports. */
export const USAGE_BASED_CASCO = 762;

/**
 * One text for the three covers 1000570, 1000571 and 16000013, so that a new wording reaches them
 * all.
 */
const replacementCar =
  'Hasar sonrası aracınız serviste onarım halindeyken, tarafınıza temin edilen araç.';

/** By the code of the cover. */
const coverExplanations = {
  FIX_000001: 'Aracınızın onarım göreceği servis türüdür.',
  10000004:
    'Aracınızla karşı tarafa vereceğiniz maddi veya bedeni zararlarda trafik sigortası limitlerinin yetersiz kalması durumunda teminat vermektedir.',
  1000570: replacementCar,
  1000571: replacementCar,
  16000013: replacementCar,
  1000517: 'Cam tamirleri hasarsızlık indiriminizi etkilemez.',
  FIX_000002:
    'Araç bedelinin hangi oranda oluşan hasar tutarından muaf tutulacağının oranı olarak değiştirilmesi.',
  1000559:
    'Aracınızda oluşan küçük çaplı hasarlar ücretsiz olarak ve hasarsızlık indiriminiz etkilenmeden onarılır.',
  FIX_000003:
    'Çarpışma, çarpma, devrilme, düşme, yuvarlanma, çalınma, yanma, 3. kişilerin kötü niyet veya muziplikle yaptıkları hareketler nedeniyle oluşan zararlar.',
  1000529:
    'Meydana gelecek bir kaza neticesinde araçta seyahat eden yolcuların; sürücünün ve varsa muavinin; ölüm, sürekli sakatlık ve tedavi masrafları yurtiçi ve yurtdışında temin edilmesi.',
  FIX_000004:
    'Hususi otomobilinizde bulunan kişisel eşyalarınız (Mücevherat, para, cep telefonu ve taşınabilir bilgisayar vb. hariç) araçla birlikte teminat altına alınır.',
};

/**
 * Made once and shared: two keys of the form map below hold this same value.
 */
const norvi = informationForm('arac-sigortalari/norvi-kasko-sigortasi');

/**
 * The lists in `policyTypes` do not follow from one another: 747 stands only in `withCampaigns`,
 * 760 only in `withServices`, and 746 in all but `withDebtPayment`. A new type has to be entered
 * in each list that should apply to it, and in `cascos` as well if the debt link is to know it.
 */
export const casco: ProductRecord = {
  name: 'KASKO',
  value: 'MOTORLU KARA TAŞITLARI BİRLEŞİK KASKO SİGORTASI',
  description:
    'Aracınızı hasara uğraması, çalınması, yanması vb. birçok riske karşı güvence altına alır. İçerdiği zengin hizmet paketleriyle yaşamınızı kolaylaştırır. ',
  extCode: 701,
  group: 'VEHICLE',
  picture: require('../assets/imgs/products/casco.png'),
  subExtCodes: cascos,
  specials: vehicleServices,
  policyTypes: {
    repriced: [701, 718, 746],
    withCampaigns: [701, 718, 746, 747],
    withServices: [701, 718, 746, 760],
    withDebtPayment: [701, 718],
  },
  openOffers: 'casco',
  purchase: { screen: 'CascoInsuranceStack', params: { screen: 'CascoInsurance' } },
  purchaseByLink: { screen: 'CascoInsuranceStack' },
  notification: 'kasko-sales',
  debtLink: { word: 'kasko', policyTypes: [...cascos, USAGE_BASED_CASCO] },
  attribution: 'buyCasco',
  renewal: {
    policyTypes: [701, 718],
    title: 'KASKO, YENİLEME',
    picture: 'carRenewal',
    // Leads to the same screen as `purchase`, with the caller's parameters added. They belong to
    // the inner screen, so they sit one level deeper than the name of the stack; beside it, they
    // would be taken for the stack's own.
    page: (params) => ({
      screen: 'CascoInsuranceStack',
      params: { screen: 'CascoInsurance', params },
    }),
  },
  coverExplanations,
  informationForm: {
    [cascoKinds.standard]: norvi,
    [cascoKinds.partner]: norvi,
    other: informationForm('arac-sigortalari/kasko-sigortasi'),
  },
};
