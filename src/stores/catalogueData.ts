/*
 * Holds the fixed catalogue: the categories with their products, the heading and colour of each
 * policy group, and the type codes that make a policy casco, traffic, housing or dask. Products
 * carry their codes as numbers and the lists of kinds carry them as text, which is how the lookups
 * in `catalogue.ts` compare them. The constants build on one another while the module loads, so
 * the colours, code lists and services must stand above `categories`. Order matters there too,
 * since a lookup takes the first product that matches.
 */
import type { PolicyGroup } from './usePolicies';

/** Names of the pictures that the theme holds for the catalogue. */
export type CataloguePicture =
  | 'vehicle'
  | 'residence'
  | 'health'
  | 'pet'
  | 'travel'
  | 'other'
  | 'vehicleTile'
  | 'residenceTile'
  | 'healthTile'
  | 'travelTile'
  | 'otherTile'
  | 'claimFileSearch'
  | 'privateDriver'
  | 'towTruck'
  | 'replacementCar'
  | 'specialRepair'
  | 'locksmith'
  | 'plumbing'
  | 'glassBreakage'
  | 'electricity';

/** How the policies of a group are headed and coloured. */
export interface IPolicyGroupInfo {
  readonly title: string;
  /**
   * Repeats the key under which the entry stands in `policies`. The compiler accepts any group
   * here, so the two have to be kept equal by hand.
   */
  readonly category: PolicyGroup;
  /**
   * The category of the same group takes its colour from here, so a change shows in both.
   */
  readonly color: string;
}

/** A service that the owner of a policy may call for. */
export interface ISpecialService {
  readonly title: string;
  readonly body: string;
  /**
   * Must be one of the names in `CataloguePicture`: a misspelt one does not compile.
   */
  readonly image: CataloguePicture;
  /**
   * Cover names in Turkish capitals. The dotted İ counts: 'ÇEKİCİ' and 'ÇEKICI' are different
   * strings.
   */
  readonly subCovers: readonly string[];
}

/**
 * Entries are written through `product()`, which fills in what they leave out. Only `code` may be
 * missing from the finished product.
 */
export interface IProduct {
  readonly name: string;
  /** The name in full. */
  readonly value: string;
  readonly description: string;
  /**
   * Not unique: three products share 440, and 255 stands both under Lumvo and under Diğer. Do not
   * use it alone as a key for a product.
   */
  readonly extCode: number;
  /** The policy types that count as this product. */
  readonly subExtCodes: readonly number[];
  /** Tells the accident packages apart, which share one product code. */
  readonly code?: string;
  /** Offered in the product list of its category. */
  readonly visible: boolean;
  /** Listed among the customer's policies, ticked when he has one. */
  readonly canShowCheckMark: boolean;
  readonly routeTo: string;
  /**
   * KASKO and TARVO KASKO hold the same array, so a change made in place would show in both. A
   * product that names no services gets an empty list of its own.
   */
  readonly specials: readonly ISpecialService[];
}

/**
 * What a category shares with the damage file entry, which has neither a policy group nor
 * products.
 */
interface Tile {
  readonly name: string;
  readonly description: string;
  readonly color: string;
  /**
   * Numbers the tile itself. `findProduct` does not look at it: it compares a policy type only
   * with the `subExtCodes` of the products.
   */
  readonly extCode: number;
  readonly routeTo: string;
  readonly categoryBigImage: CataloguePicture;
  /**
   * May be the same picture as the big one: the PET category uses 'pet' for both.
   */
  readonly categorySmallImage: CataloguePicture;
}

export interface ICategory extends Tile {
  /**
   * `categoryOfGroup` finds a category by this and returns the first match, so a group must not
   * head two categories.
   */
  readonly value: PolicyGroup;
  /**
   * Where products share a type, their order decides: for 440 `findProduct` returns FERDİ KAZA,
   * which stands before the two other accident packages.
   */
  readonly products: readonly IProduct[];
}

/**
 * The `Record` type demands an entry for each `PolicyGroup`, so a group added to that type does
 * not compile until it has a title and a colour here.
 */
export const policies: Readonly<Record<PolicyGroup, IPolicyGroupInfo>> = {
  VEHICLE: { title: 'Araç Poliçelerim', category: 'VEHICLE', color: '#ffb94a' },
  RESIDENCE: { title: 'Konut Poliçelerim', category: 'RESIDENCE', color: '#d97b7a' },
  OTHER: { title: 'Diğer Poliçelerim', category: 'OTHER', color: '#8594e8' },
  HEALTH: { title: 'Sağlık Poliçelerim', category: 'HEALTH', color: '#79cc81' },
  TRAVEL: { title: 'Seyahat Poliçelerim', category: 'TRAVEL', color: '#547307' },
  PET: { title: 'Lumvo Poliçelerim', category: 'PET', color: '#75339b' },
};

/**
 * Kept apart from the other casco codes because it is a product of its own. KASKO stands earlier
 * in its category, so with 762 among its codes `findProduct('762')` would return KASKO instead of
 * TARVO KASKO.
 */
export const USAGE_BASED_CASCO = 762;
/**
 * Used twice: as numbers for the `subExtCodes` of KASKO, and as text in `cascoPolicies`. 701,
 * KASKO's own code, has to be in the list, because a given `subExtCodes` replaces the default one,
 * and `findProduct` looks nowhere else.
 */
const otherCascos = [
  420, 421, 490, 701, 711, 714, 716, 718, 741, 742, 745, 746, 747, 750, 756, 757, 758, 759, 781,
  902, 760,
];

/**
 * Text, because `kindOfPolicy` looks the code up as it comes, without converting it: '762' is
 * found, the number 762 would not be.
 */
export const cascoPolicies: readonly string[] = [...otherCascos, USAGE_BASED_CASCO].map(String);
/**
 * Not the same set as the codes of the TRAFİK product, which are 410 and 415. So '702' is of the
 * kind traffic but leads to no product, while '415' leads to TRAFİK but has no kind. A new code
 * may have to be added in both places.
 */
export const trafficPolicies: readonly string[] = ['410', '702', '782', '901'];
/**
 * The Konut product counts 722, 732 and 736. 727 and 792 make a policy housing only here, and only
 * when its group is RESIDENCE.
 */
export const housePolicies: readonly string[] = ['727', '792', '722', '732', '736'];
export const daskPolicies: readonly string[] = ['800'];

/**
 * Kept out of `categories`, so the lookups by policy type or group do not meet it.
 */
export const damageCentralCategories: readonly Tile[] = [
  {
    name: 'Hasar Dosyalarım',
    description: 'Hasar Dosyalarım',
    color: '#0c5098',
    extCode: 99001,
    routeTo: '',
    categoryBigImage: 'claimFileSearch',
    categorySmallImage: 'claimFileSearch',
  },
];

/**
 * Shared by both casco products. It is a `const` that `categories` reads as the module loads:
 * moved below it, the import would throw.
 */
const vehicleServices: ISpecialService[] = [
  {
    title: 'ÖZEL ŞOFÖR TALEBİ',
    body: 'ÖZEL ŞOFÖR ASİSTAN HİZMETİ HAKKINIZ BULUNMAKTA!',
    image: 'privateDriver',
    subCovers: ['ASİSTAN', 'ÖZEL ŞOFÖR'],
  },
  {
    title: 'ÇEKİCİ TALEBİ',
    body: 'ÇEKİCİ HİZMETİ HAKKINIZ BULUNMAKTA!',
    image: 'towTruck',
    subCovers: ['ASİSTAN', 'ÇEKİCİ'],
  },
  {
    title: 'İKAME ARAÇ',
    body: 'İKAME ARAÇ TALEBİ HAKKINIZ BULUNMAKTA!',
    image: 'replacementCar',
    subCovers: ['İKAME ARAÇ'],
  },
  {
    title: 'ÖZEL ONARIM TEKNİKLERİ',
    body: 'ÖZEL ONARIM TEKNİKLERİ HİZMETİ HAKKINIZ BULUNMAKTA!',
    image: 'specialRepair',
    subCovers: ['ASİSTAN'],
  },
];

/**
 * Only the Konut product has these. DASK, in the same category, names no services and gets the
 * empty default.
 */
const residenceServices: ISpecialService[] = [
  {
    title: 'ÇİLİNGİR SERVİSİ',
    body: 'ÇİLİNGİR VE ASİSTAN HAKKINIZ BULUNMAKTA!',
    image: 'locksmith',
    subCovers: ['ASİSTAN', 'ÇİLİNGİR'],
  },
  {
    title: 'SU TESİSATI YARDIM',
    body: 'SU TESİSATI VE ASİSTAN HİZMETİ HAKKINIZ BULUNMAKTA!',
    image: 'plumbing',
    subCovers: ['ASİSTAN', 'SU TESİSATI'],
  },
  {
    title: 'CAM KIRILMASI YARDIM',
    body: 'CAM KIRILMASI YARDIM VE ASİSTAN HAKKINIZ BULUNMAKTA!',
    image: 'glassBreakage',
    subCovers: ['ASİSTAN'],
  },
  {
    title: 'ELEKTRİK TESİSATI YARDIM',
    body: 'ELEKTRİK TESİSATI YARDIM HAKKINIZ BULUNMAKTA!',
    image: 'electricity',
    subCovers: ['ASİSTAN'],
  },
];

/**
 * Stands both for the PET category and for its one product. The hidden Lumvo product under Diğer
 * has a text of its own.
 */
const petDescription =
  'Lumvo sigortası ile evcil hayvanınızı kazalara ve hastalıklara karşı koruyoruz. ';

/**
 * What `product()` has no default for, so each entry must give it. Whatever else an entry gives
 * replaces the default whole: TRAFİK passes [415, 410] and has to repeat its own 410. A key passed
 * as `undefined` would overwrite its default as well.
 */
type ProductFields = Pick<IProduct, 'name' | 'value' | 'description' | 'extCode'>;

/** Most products are offered, are ticked, and count policies of their own code only. */
const product = (fields: ProductFields & Partial<IProduct>): IProduct => ({
  subExtCodes: [fields.extCode],
  visible: true,
  canShowCheckMark: true,
  routeTo: '',
  specials: [],
  ...fields,
});

/** In the order in which the app shows them, and looks a policy's product up. */
export const categories: readonly ICategory[] = [
  {
    name: 'Araç',
    value: 'VEHICLE',
    extCode: 1001,
    color: policies.VEHICLE.color,
    description:
      'Tüm araç sahiplerinin ihtiyaçlarını karşılayacak araç sigortası çözümleriyle sizlere güvence sağlıyoruz.',
    categoryBigImage: 'vehicle',
    categorySmallImage: 'vehicleTile',
    routeTo: '',
    products: [
      product({
        name: 'TRAFİK',
        value: 'TRAFİK',
        description:
          'Olası bir trafik kazasında diğer araca veya üçüncü şahıslara verebileceğiniz zararları teminat altına alır. ',
        extCode: 410,
        subExtCodes: [415, 410],
      }),
      product({
        name: 'KASKO',
        value: 'MOTORLU KARA TAŞITLARI BİRLEŞİK KASKO SİGORTASI',
        description:
          'Aracınızı hasara uğraması, çalınması, yanması vb. birçok riske karşı güvence altına alır. İçerdiği zengin hizmet paketleriyle yaşamınızı kolaylaştırır. ',
        extCode: 701,
        subExtCodes: otherCascos,
        specials: vehicleServices,
      }),
      product({
        name: 'TARVO KASKO',
        value: 'TARVO KASKO SİGORTASI',
        description:
          'Tarvo Kasko ile 12 taksite varan seçeneklerle poliçe sahibi olabilir. Sürüş miktarınıza göre toplamda poliçe tutarınızın %40’ını puan olarak geri kazanabilirsiniz.',
        extCode: USAGE_BASED_CASCO,
        specials: vehicleServices,
      }),
      product({
        name: 'YEŞİL KART',
        value: 'YEŞİLKART SİGORTA POLİÇESİ (TRAMER)',
        description:
          'Yurt dışında olası bir trafik kazasında diğer araca veya üçüncü şahıslara verebileceğiniz zararları teminat altına alır. ',
        extCode: 416,
      }),
    ],
  },
  {
    name: 'Konut',
    value: 'RESIDENCE',
    extCode: 1004,
    color: policies.RESIDENCE.color,
    description:
      'Evinizin ve eşyalarınızın başına gelebilecek pek çok durum için koruma sağlıyoruz.',
    categoryBigImage: 'residence',
    categorySmallImage: 'residenceTile',
    routeTo: '',
    products: [
      product({
        name: 'DASK',
        value: 'ZORUNLU DEPREM SİGORTASI',
        description: 'Deprem durumunda evinizin zarar görmesi durumuna karşı güvence sağlar.',
        extCode: 800,
      }),
      product({
        name: 'Konut',
        value: 'YENİ NESİL KONUT PAKETLERİ',
        description:
          'Evinizi ve/veya içindeki eşyaları yangından hırsızlığa, depremden su baskınına kadar pek çok riske karşı korur.',
        extCode: 732,
        subExtCodes: [722, 732, 736],
        specials: residenceServices,
      }),
    ],
  },
  {
    name: 'Sağlık',
    value: 'HEALTH',
    extCode: 1005,
    color: policies.HEALTH.color,
    description:
      'Tamamlayıcı Sağlık Sigortası ile Velmira Sigortalı olmanın ayrıcalıklarını bütçenize uygun primlerle sunuyoruz.',
    categoryBigImage: 'health',
    categorySmallImage: 'healthTile',
    routeTo: '',
    products: [
      product({
        name: 'Tamamlayıcı Sağlık Sigortası',
        value: 'Velmira Tamamlayıcı Sağlık Sigortası',
        description:
          'Sosyal Güvenlik Kurumu (SGK) kapsamında olan kişilere, çok uygun primlerle, fark ücreti ödemeden, anlaşmalı özel hastanelerde tedavi imkanı sunar. ',
        extCode: 956,
      }),
      product({
        name: 'Bireysel Sağlık Sigortası',
        value: '',
        description: '',
        extCode: 951,
        visible: false,
      }),
    ],
  },
  {
    name: 'Lumvo',
    value: 'PET',
    extCode: 1007,
    color: policies.PET.color,
    description: petDescription,
    categoryBigImage: 'pet',
    categorySmallImage: 'pet',
    routeTo: '',
    products: [
      product({ name: 'Lumvo', value: 'LUMVO', description: petDescription, extCode: 255 }),
    ],
  },
  {
    name: 'Seyahat',
    value: 'TRAVEL',
    extCode: 1006,
    color: policies.TRAVEL.color,
    description:
      'Tatil keyfinizi kaçırabilecek pek çok aksiliğe karşı, geniş kapsamlı ürünlerimizle sizleri koruyoruz.',
    categoryBigImage: 'travel',
    categorySmallImage: 'travelTile',
    routeTo: '',
    products: [
      product({
        name: 'Yurt Dışı Seyahat',
        value: 'YURT DIŞI SEYAHAT',
        description:
          'Seyahat esnasında ve öncesinde başınıza gelebilecek pek çok aksiliğe karşı sizi koruma altına alır. ',
        extCode: 710,
      }),
      product({
        name: 'Serdo',
        value: 'SERDO',
        description:
          'Kalkış veya varış noktası Türkiye olan tüm uçuşlarda, 120 dakikayı aşan uçuş gecikmesi ya da iptali durumunda 1000 TL tazminat ödemesi anında hesabınızda. ',
        extCode: 486,
      }),
    ],
  },
  {
    name: 'Diğer',
    value: 'OTHER',
    extCode: 1003,
    color: policies.OTHER.color,
    description:
      'Başınıza gelebilecek ani ve harici olaylar veya siber güvenliğinizi ihlal eden durumlar karşısında güvence sağlıyoruz.',
    categoryBigImage: 'other',
    categorySmallImage: 'otherTile',
    routeTo: '',
    products: [
      product({
        name: 'FERDİ KAZA',
        value: 'Ferdi Kaza Sigortası',
        description:
          'Ani ve beklenmedik durumlar sonucunda başınıza gelebilecek kazalara karşı sizi ve sevdiklerinizi güvence altına alır. ',
        extCode: 440,
        code: '1',
      }),
      product({
        name: 'NELVI FERDİ KAZA',
        value: 'Nelvi Ferdi Kaza Sigortası',
        description:
          'Kazalara karşı güvence sağlarken, diyetisyen, diş ve göz sağlığı giderlerinizi de güvence altına alır. ',
        extCode: 440,
        code: '2',
        canShowCheckMark: false,
      }),
      product({
        name: 'ORMADA',
        value: 'Ormada Sigortası',
        description:
          'Çocuğunuzun, siz yanında olmadığınızda da eğitimine ara vermeden devam edebilmesini sağlar. ',
        extCode: 440,
        code: '3',
        canShowCheckMark: false,
      }),
      product({
        name: 'SİBER GÜVENLİK',
        value: 'Siber Güvenlik Sigortası',
        description:
          'Kimlik ve online alışveriş hırsızlıklarında ve sanal dünyada saygınlığınızın zarar görmesine yol açan durumlarda size destek ve hukuki danışmanlık hizmeti sunar. ',
        extCode: 483,
        visible: false,
      }),
      product({
        name: 'Lumvo Sigortası',
        value: 'Lumvo Sigortası',
        description: 'Evcil dostlarınızı güvence altına alır.',
        extCode: 255,
        visible: false,
        canShowCheckMark: false,
      }),
    ],
  },
];
