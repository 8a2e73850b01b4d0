/**
 * What differs from build to build.
 *
 * Each setting has a default that works on a developer's machine. A build gives its own values as
 * environment variables, by hand or in a file `.env.local`, which stays out of the repository:
 *
 *   EXPO_PUBLIC_BUILD_ENVIRONMENT=prod npm run build
 *
 * The variables are written into the app when it is bundled, so they must stand here in full. A
 * build for customers needs each of them that `scripts/requireSettings.ts` does not call optional.
 */

const buildEnvironment = process.env.EXPO_PUBLIC_BUILD_ENVIRONMENT ?? 'dev';
const developmentBackend = process.env.EXPO_PUBLIC_API ?? 'http://localhost:8080';
const sharedPushId = process.env.EXPO_PUBLIC_PUSH_ID ?? '00000000-0000-4000-8000-000000000000';

const listed = (names: string) => names.split(',').map((name) => name.trim());

/** The development back-end opens what is enciphered under it. */
const developmentCardKey = `
  MIIBIjANBgkqhkiG9w0BAQEFAAOCAQ8AMIIBCgKCAQEApuSvdVT6vFivnLsvvIOkOGg2aqorK6oOJFGfG/oRmnwJ+DeCOMQa
  VwlyCFAr+qFmhcBM8T1GSUiD5g+f6k7uLSXjwtfiDoK78ba5pJq4x7jDivkJ/b8lyhxLug6/9gSNbJZoDoBQOpff2GZq40fS
  gHTozBjRYVDsL1AScE2DY9wvGfiGw/NMKReNkhi6TURlDQ+hCPVckICo9cQPs/L8oA8jsfPpGjXY9RqbCOP2uxV6UkxoKi/7
  1LQPCEKYxpQ9h7eY+rBvs9UJgw+qCtHtYRR1X3mRgP7fHxfxe+oreyknDCIpjGCstQmXd2XhZoifeY863AOhr9rKUp8/MxUE
  pwIDAQAB
`;

export const settings = {
  /** "prod" for customers. All others begin with the back-end "dev", and testers may change it. */
  buildEnvironment,

  /** Base URL of the insurer's back-end in each environment, without a slash at its end. */
  api: {
    prod: process.env.EXPO_PUBLIC_API_PROD ?? 'https://mobil.velmirasigorta.example',
    uat: process.env.EXPO_PUBLIC_API_UAT ?? developmentBackend,
    dev: process.env.EXPO_PUBLIC_API_DEV ?? developmentBackend,
    prep: process.env.EXPO_PUBLIC_API_PREP ?? developmentBackend,
    int: process.env.EXPO_PUBLIC_API_INT ?? developmentBackend,
    local: process.env.EXPO_PUBLIC_API_LOCAL ?? developmentBackend,
    devocp: process.env.EXPO_PUBLIC_API_DEVOCP ?? developmentBackend,
  },

  /** Application ids of the push service: one for production, one for all other environments. */
  push: {
    prod: process.env.EXPO_PUBLIC_PUSH_ID_PROD ?? sharedPushId,
    others: sharedPushId,
  },

  /** Install attribution: the tokens of the app and of the events that its service counts. */
  attribution: {
    appToken: process.env.EXPO_PUBLIC_ATTRIBUTION_APP ?? '',
    appOpened: {
      ios: process.env.EXPO_PUBLIC_ATTRIBUTION_OPENED_IOS ?? 'appOpenedIos',
      android: process.env.EXPO_PUBLIC_ATTRIBUTION_OPENED_ANDROID ?? 'appOpenedAndroid',
    },
    events: {
      cascoOffer: process.env.EXPO_PUBLIC_ATTRIBUTION_CASCO_OFFER ?? 'cascoOffer',
      trafficOffer: process.env.EXPO_PUBLIC_ATTRIBUTION_TRAFFIC_OFFER ?? 'trafficOffer',
      housingOffer: process.env.EXPO_PUBLIC_ATTRIBUTION_HOUSING_OFFER ?? 'housingOffer',
      daskOffer: process.env.EXPO_PUBLIC_ATTRIBUTION_DASK_OFFER ?? 'daskOffer',
      ydsOffer: process.env.EXPO_PUBLIC_ATTRIBUTION_YDS_OFFER ?? 'ydsOffer',
      healthOffer: process.env.EXPO_PUBLIC_ATTRIBUTION_HEALTH_OFFER ?? 'healthOffer',
      buyCasco: process.env.EXPO_PUBLIC_ATTRIBUTION_BUY_CASCO ?? 'buyCasco',
      buyTraffic: process.env.EXPO_PUBLIC_ATTRIBUTION_BUY_TRAFFIC ?? 'buyTraffic',
      buyHousing: process.env.EXPO_PUBLIC_ATTRIBUTION_BUY_HOUSING ?? 'buyHousing',
      buyDask: process.env.EXPO_PUBLIC_ATTRIBUTION_BUY_DASK ?? 'buyDask',
      buyYds: process.env.EXPO_PUBLIC_ATTRIBUTION_BUY_YDS ?? 'buyYds',
    },
  },

  /** The app's id and client token at the social network, for the phone apps. */
  socialNetwork: {
    appId: process.env.EXPO_PUBLIC_SOCIAL_APP_ID ?? '000000000000000',
    clientToken: process.env.EXPO_PUBLIC_SOCIAL_CLIENT_TOKEN ?? 'development',
  },

  /** The insurer's web addresses whose links open the phone apps, separated by commas. */
  linkHosts: listed(process.env.EXPO_PUBLIC_LINK_HOSTS ?? 'www.velmirasigorta.example'),

  /** Where customers get a newer version of the phone apps. */
  storePages: {
    googlePlay:
      process.env.EXPO_PUBLIC_GOOGLE_PLAY_PAGE ??
      'https://play.google.com/store/apps/details?id=com.velmirasigorta.poliksa',
    /** Opens the App Store itself. */
    appStore: process.env.EXPO_PUBLIC_APP_STORE_LINK ?? 'itms-apps://apps.apple.com/app/id0',
    appStoreOnWeb: process.env.EXPO_PUBLIC_APP_STORE_PAGE ?? 'https://apps.apple.com/app/id0',
  },

  /** Where customers get Medora, the insurer's app for health policies. */
  medora: process.env.EXPO_PUBLIC_MEDORA_LINK ?? `${developmentBackend}/site/medora`,

  /** Answers with nothing but the caller's public address. Empty: nobody is asked. */
  publicIpService: process.env.EXPO_PUBLIC_IP_SERVICE ?? '',

  /** Payment cards are enciphered under this public key: RSA, as SPKI in Base64. */
  cardKey: process.env.EXPO_PUBLIC_CARD_KEY ?? developmentCardKey,

  /** The phone number of the customer call centre, in international form. */
  callCenter: process.env.EXPO_PUBLIC_CALL_CENTER ?? '+908500000000',

  /** The company that parcels go to the insurer with. */
  cargoCompany: process.env.EXPO_PUBLIC_CARGO_COMPANY ?? 'Menzil Kargo',

  /** The filling stations where points pay for fuel. */
  fuelStations: process.env.EXPO_PUBLIC_FUEL_STATIONS ?? 'Yolpet',

  /** Where points can go, as the insurer's catalogue spells it, separated by commas. */
  gifts: {
    /** Chains of filling stations, which send no code. */
    fuelStations: listed(process.env.EXPO_PUBLIC_FUEL_STATION_GIFTS ?? 'Yolyakıt,Petrolen'),
    /** An online marketplace, whose codes do not pay for everything. */
    marketplace: process.env.EXPO_PUBLIC_MARKETPLACE_GIFT ?? 'Çarşıpark',
  },

  /** The public web sites of the insurer and of the earthquake pool: what the products cover. */
  sites: {
    insurer: process.env.EXPO_PUBLIC_INSURER_SITE ?? `${developmentBackend}/site`,
    /** Where the insurer lists the garages that repair a damage for it. */
    damageCenter:
      process.env.EXPO_PUBLIC_DAMAGE_CENTER_PAGE ?? `${developmentBackend}/site/damage-center`,
    /** Where the public information centre says what insurers know about a damage. */
    insuranceCenter: process.env.EXPO_PUBLIC_INSURANCE_CENTER_SITE ?? `${developmentBackend}/site`,
    daskPool: process.env.EXPO_PUBLIC_DASK_POOL_SITE ?? `${developmentBackend}/site`,
    /** Where customers look after their insurance without the app. */
    onlineBranch:
      process.env.EXPO_PUBLIC_ONLINE_BRANCH_PAGE ?? `${developmentBackend}/site/online-branch`,
    /** What the app is, and where to get it. */
    app: process.env.EXPO_PUBLIC_APP_PAGE ?? `${developmentBackend}/site/poliksa`,
  },

  /** Pages of the insurer that consents refer to. The development back-end serves some. */
  legalPages: {
    /** How the insurer protects personal data. */
    personalData:
      process.env.EXPO_PUBLIC_PERSONAL_DATA_PAGE ?? `${developmentBackend}/legal/personal-data`,
    /** What a customer of the app agrees to. */
    userAgreement:
      process.env.EXPO_PUBLIC_USER_AGREEMENT_PAGE ?? `${developmentBackend}/legal/user-agreement`,
    /** A PDF document on the data that the app processes. */
    clarification:
      process.env.EXPO_PUBLIC_CLARIFICATION_PDF ?? `${developmentBackend}/legal/clarification.pdf`,
    /** A PDF document: with this form customers ask what the insurer knows about them. */
    applicationForm:
      process.env.EXPO_PUBLIC_APPLICATION_FORM_PDF ??
      `${developmentBackend}/legal/application-form.pdf`,
    /** A PDF document on the advertising that a customer agrees to. */
    commercialMessages:
      process.env.EXPO_PUBLIC_COMMERCIAL_MESSAGES_PDF ??
      `${developmentBackend}/legal/Ticari_Elektronik_Ileti_Aydinlatma_Metni.pdf`,
    /** A PDF document: with it customers allow the insurer to process their health data. */
    healthConsent:
      process.env.EXPO_PUBLIC_HEALTH_CONSENT_PDF ??
      `${developmentBackend}/legal/health-consent.pdf`,
    /** A PDF document on how the insurer keeps payment cards. */
    cardStorage:
      process.env.EXPO_PUBLIC_CARD_STORAGE_PDF ?? `${developmentBackend}/legal/card-storage.pdf`,
  },

  /** Place search, addresses of positions, and the map. */
  maps: {
    /**
     * The Google Maps Platform's web services, or a server that passes their answers on: a browser
     * may not read all of them directly. The development back-end makes some up.
     */
    address:
      process.env.EXPO_PUBLIC_MAPS_ADDRESS ??
      (buildEnvironment === 'prod' ? 'https://maps.googleapis.com' : developmentBackend),
    /** For these services alone: the maps of the phone apps have a key of their own. */
    key: process.env.EXPO_PUBLIC_MAPS_KEY ?? '',
    /** The map services that show the way to a place. Apple's is for iPhones. */
    directions: {
      google: process.env.EXPO_PUBLIC_GOOGLE_DIRECTIONS ?? 'http://maps.google.com',
      apple: process.env.EXPO_PUBLIC_APPLE_DIRECTIONS ?? 'http://maps.apple.com',
    },

    /**
     * Map pictures for the web page, such as "https://tiles.example/{z}/{x}/{y}.png", and whom the
     * map names as their source. Without an address the page draws a plain map by itself, in development
     * with streets that do not exist.
     */
    tiles: process.env.EXPO_PUBLIC_MAP_TILES ?? '',
    tilesSource: process.env.EXPO_PUBLIC_MAP_TILES_SOURCE ?? '',
  },
};
