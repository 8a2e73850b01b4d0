/*
 * Maps names to the app's bundled pictures, so that screens can ask for a group and a name instead
 * of a path. One object serves all themes, and the other repeats the same groups and names under
 * each theme, so that code can switch theme by its first key alone. Metro resolves each require
 * while bundling, which is why the paths are written out as literals: a path put together at run
 * time would not be found, and a file that is moved or renamed breaks the bundle until its path
 * here follows. Several names can lead to one file, so replacing a file can change more than one
 * screen.
 */
import type { ImageSourcePropType } from 'react-native';

/**
 * A group of pictures by name. Both objects below are held against it with satisfies, not
 * annotated with it: an annotation of Record<string, …> would forget the names, whereas satisfies
 * leaves the inferred keys in place. So fixedPictures.cards.visaLogo is known to the compiler, and
 * a misspelt name there is an error. Because the names are plain strings in those checks, they do
 * not compare one theme with another.
 */
type Pictures<Name extends string> = Record<Name, ImageSourcePropType>;

/** The pictures that look the same in every theme, by group and name. */
export const fixedPictures = {
  logIn: {
    logo: require('../assets/imgs/logoNavyBlue.png'),
    illustration: require('../assets/imgs/illustration.png'),
  },
  membershipButtons: {
    tulvarBank: require('../assets/imgs/tulvarBank.png'),
  },
  permissionsPage: {
    infoImage: require('../assets/imgs/permissionsPageImgs/img.png'),
  },
  insurancePolicy: {
    cardVehicle: require('../assets/imgs/insurancePolicy/group251.png'),
    noItemsFound: require('../assets/imgs/insurancePolicy/group.png'),
    mailIcon: require('../assets/imgs/insurancePolicy/componentsIconsFavoriteMail.png'),
    cancelIcon: require('../assets/imgs/insurancePolicy/componentsIconsCancel.png'),
    cancelPolicyImage: require('../assets/imgs/insurancePolicy/group8.png'),
    serdo: require('../assets/imgs/insurancePolicy/flightoffer.png'),
    carDeliver: require('../assets/imgs/insurancePolicy/cardeliver.png'),
  },
  mipRequest: {
    mainPage: require('../assets/imgs/mipRequest/group.png'),
    reviewPage: require('../assets/imgs/mipRequest/group2.png'),
    successPageLogo: require('../assets/imgs/logoNavyBlue.png'),
    mapMarkerIcon: require('../assets/imgs/insurancePolicy/componentsIconsLocationFilled.png'),
  },
  mainLogo: {
    logo: require('../assets/imgs/group.png'),
  },
  payment: {
    logo: require('../assets/imgs/logoWhite.png'),
    illustration: require('../assets/imgs/illustration.png'),
  },
  cards: {
    visaLogo: require('../assets/imgs/cards/visa.png'),
    masterCardLogo: require('../assets/imgs/cards/mastercard.png'),
  },
  RequestCreated: {
    logo: require('../assets/imgs/logoWhite.png'),
  },
  OTP: {
    illustration: require('../assets/imgs/invalidphone.png'),
  },
  SecurityLevel: {
    illustration: require('../assets/imgs/writing.png'),
  },
  Dravo: {
    illustration: require('../assets/imgs/securePhone.png'),
  },
  Lumvo: {
    card: require('../assets/imgs/petCard.png'),
  },
  PhoneModel: {
    illustration: require('../assets/imgs/iphone.png'),
  },
  CascoInsurance: {
    illustration: require('../assets/imgs/CascoInsurance.png'),
  },
  CarAccident: {
    illustration: require('../assets/imgs/carAccident.png'),
  },
  Analytics: {
    illustration: require('../assets/imgs/analytics.png'),
  },
  CallCenter: {
    illustration: require('../assets/imgs/callCenter.png'),
  },
  CloudyMap: {
    illustration: require('../assets/imgs/cloudyMap.png'),
  },
  PhoneDamageStack: {
    delivery: require('../assets/imgs/delivery.png'),
    bikeMan: require('../assets/imgs/bikeMan.png'),
    callCenter: require('../assets/imgs/callCenter.png'),
    cloudyMap: require('../assets/imgs/cloudyMap.png'),
    cargoNo: require('../assets/imgs/cargoNo.png'),
    carDelivery: require('../assets/imgs/carDelivery.png'),
  },
  DaskAndHouse: {
    illustration: require('../assets/imgs/DaskAndHousing.png'),
    homeIllustrationAlternative: require('../assets/imgs/HomeIllustration.png'),
    darkerBlueHouse: require('../assets/imgs/darkerBlueHouse.png'),
    itemPrice: require('../assets/imgs/ItemPriceImage.png'),
    stop: require('../assets/imgs/stop.png'),
    important: require('../assets/imgs/important.png'),
  },
  Guarantees: {
    water: require('../assets/imgs/water.png'),
    thief: require('../assets/imgs/thief.png'),
    fire: require('../assets/imgs/fire.png'),
    finance: require('../assets/imgs/finance.png'),
    float: require('../assets/imgs/float.png'),
    glass: require('../assets/imgs/glass.png'),
    eye: require('../assets/imgs/eye.png'),
    tooth: require('../assets/imgs/tooth.png'),
    medicine: require('../assets/imgs/medicine.png'),
    apple: require('../assets/imgs/apple.png'),
    brain: require('../assets/imgs/brain.png'),
    woman: require('../assets/imgs/woman.png'),
    additional: require('../assets/imgs/additional.png'),
    additional2: require('../assets/imgs/additional2.png'),
    accidentGuarantee: require('../assets/imgs/accidentGuarantee.png'),
    skiing: require('../assets/imgs/skiing.png'),
    accident: require('../assets/imgs/accident.png'),
    covid: require('../assets/imgs/covid.png'),
  },
  TheNearest: {
    otoServis: require('../assets/imgs/otoServis.png'),
    acente: require('../assets/imgs/acente.png'),
    anlasmaliKurumlar: require('../assets/imgs/anlasmaliKurumlar.png'),
    location: require('../assets/imgs/Location.png'),
    settings: require('../assets/imgs/settings.png'),
    search: require('../assets/imgs/search.png'),
  },
  tulvarBank: {
    puzzles: require('../assets/imgs/puzzles.png'),
    handshake: require('../assets/imgs/handshake.png'),
  },
  onboarding: {
    nextButton: require('../assets/imgs/onboardingNavButtons/componentsButtonLeri.png'),
    skipButton: require('../assets/imgs/onboardingNavButtons/componentsButtonAtla.png'),
    backButton: require('../assets/imgs/mainProfilePageButtons/iconsArrow.png'),
  },
  comingSoon: {
    comingSoon: require('../assets/imgs/comingSoon.png'),
    damageOperations: require('../assets/imgs/damageOperations.png'),
    specialForMe: require('../assets/imgs/specialForMe.png'),
  },
  proposals: {
    proposal: require('../assets/imgs/proposalImage.png'),
  },
  cups: {
    bronze: require('../assets/imgs/bronze.png'),
    silver: require('../assets/imgs/silver.png'),
    gold: require('../assets/imgs/gold.png'),
    starter: require('../assets/imgs/starter.png'),
    intermediate: require('../assets/imgs/intermediate.png'),
    advanced: require('../assets/imgs/advanced.png'),
    goldCircle: require('../assets/imgs/goldCircle.png'),
    redCircle: require('../assets/imgs/redCircle.png'),
    blueCircle: require('../assets/imgs/blueCircle.png'),
  },
  wallet: {
    activeCoupon: require('../assets/imgs/wallet/activeCoupon.png'),
    passiveCoupon: require('../assets/imgs/wallet/passiveCoupon.png'),
    noCodes: require('../assets/imgs/wallet/noCodes.png'),
    tabler_copy: require('../assets/imgs/wallet/copy.png'),
    tabler_copied: require('../assets/imgs/wallet/copied.png'),
  },
  catalogue: {
    vehicle: require('../assets/imgs/categories/vehicle.png'),
    residence: require('../assets/imgs/categories/residence.png'),
    health: require('../assets/imgs/categories/health.png'),
    pet: require('../assets/imgs/categories/pet.png'),
    travel: require('../assets/imgs/categories/travel.png'),
    other: require('../assets/imgs/categories/other.png'),
    vehicleTile: require('../assets/imgs/tiles/car.png'),
    residenceTile: require('../assets/imgs/tiles/housing.png'),
    healthTile: require('../assets/imgs/tiles/health.png'),
    travelTile: require('../assets/imgs/tiles/travel.png'),
    otherTile: require('../assets/imgs/tiles/other.png'),
    claimFileSearch: require('../assets/imgs/tiles/claimFileSearch.png'),
    privateDriver: require('../assets/imgs/specialServices/driver.png'),
    towTruck: require('../assets/imgs/specialServices/towTruck.png'),
    replacementCar: require('../assets/imgs/specialServices/replacementCar.png'),
    specialRepair: require('../assets/imgs/specialServices/specialRepair.png'),
    locksmith: require('../assets/imgs/specialServices/locksmith.png'),
    plumbing: require('../assets/imgs/specialServices/plumbing.png'),
    glassBreakage: require('../assets/imgs/specialServices/brokenGlass.png'),
    electricity: require('../assets/imgs/specialServices/electrician.png'),
  },
  contactCampaigns: {
    contactCampaign1: require('../assets/imgs/contactCampaigns/campaign1.png'),
    contactCampaign2: require('../assets/imgs/contactCampaigns/campaign2.png'),
    contactCampaign3: require('../assets/imgs/contactCampaigns/campaign3.png'),
    contactCampaign4: require('../assets/imgs/contactCampaigns/campaign4.png'),
    passiveCampaign: require('../assets/imgs/contactCampaigns/passiveCampaign.png'),
    attention: require('../assets/imgs/contactCampaigns/attention.png'),
  },
  specialForMe: {
    consent: require('../assets/imgs/home/consent.png'),
    mileage: require('../assets/imgs/home/mileage.png'),
    carRenewal: require('../assets/imgs/home/carRenewal.png'),
    residenceRenewal: require('../assets/imgs/home/residenceRenewal.png'),
    service: require('../assets/imgs/home/service.png'),
  },
  tarvoCasco: {
    product: require('../assets/imgs/products/tarvoCasco.png'),
    whatItIs: require('../assets/imgs/tarvoCasco/whatItIs.png'),
    advantages: require('../assets/imgs/tarvoCasco/advantages.png'),
    fuel: require('../assets/imgs/tarvoCasco/fuel.png'),
    camera: require('../assets/imgs/tarvoCasco/camera.png'),
    share: require('../assets/imgs/tarvoCasco/share.png'),
    firstReport: require('../assets/imgs/tarvoCasco/firstReport.png'),
    firstReportMade: require('../assets/imgs/tarvoCasco/firstReportMade.png'),
    firstReportMissed: require('../assets/imgs/tarvoCasco/firstReportMissed.png'),
    report: require('../assets/imgs/tarvoCasco/report.png'),
    earned: require('../assets/imgs/tarvoCasco/earned.png'),
    notEarned: require('../assets/imgs/tarvoCasco/notEarned.png'),
  },
  giftVouchers: {
    retailer: require('../assets/imgs/giftVouchers/retailer.png'),
    seal: require('../assets/imgs/giftVouchers/seal.png'),
    foil: require('../assets/imgs/giftVouchers/foil.png'),
  },
  chatBot: {
    logo: require('../assets/imgs/chatBot/VS_Chat_Logo.png'),
    button: require('../assets/imgs/chatBot/button.png'),
  },
  claimFile: {
    noDataFound: require('../assets/imgs/claimFile/noDataFound.png'),
    replacementVehicle: require('../assets/imgs/claimFile/replacementVehicle.png'),
    extendVehicleReplacementTime: require('../assets/imgs/claimFile/extendVehicleReplacementTime.png'),
  },
  notifications: {
    none: require('../assets/imgs/noNotifications.png'),
  },
  dialogs: {
    proposalImage: require('../assets/imgs/proposalImage.png'),
    receipt: require('../assets/imgs/receipt.png'),
    checkmark: require('../assets/imgs/check-mark.png'),
    logoWhite: require('../assets/imgs/logoWhite.png'),
    tulvarBankLogoWhite: require('../assets/imgs/tulvarBankLogoWhite.png'),
  },
  headers: {
    logo: require('../assets/imgs/headers/logo.png'),
    tulvarBankLogo: require('../assets/imgs/headers/tulvarBankLogo.png'),
    wallet: require('../assets/imgs/sideMenu/wallet.png'),
  },
  controls: {
    verified: require('../assets/imgs/picker/verified.png'),
    defaultPic: require('../assets/imgs/profile/defaultPic.png'),
  },
} satisfies Record<string, Pictures<string>>;

/**
 * The damage pictures that both themes share, spread into each one's VehicleAndHousingDamageStack.
 * A picture added here reaches both, while blueCar and familySecurity stand beside the spread
 * because their files differ: blueCar is blueCar.png by default and darkBlueCar.png under
 * tulvarbank. The spread comes first, so a theme can replace a shared picture by naming it again
 * after the spread. One that is to differ in both themes belongs in each of them, under the same
 * name, or a screen that switches theme would get undefined in the theme that lacks it.
 */
const damagePictures = {
  receipt: require('../assets/imgs/receipt.png'),
  blueHouse: require('../assets/imgs/blueHouse.png'),
  file1: require('../assets/imgs/file1.png'),
  file2: require('../assets/imgs/file2.png'),
  damagePhoto: require('../assets/imgs/damagePhoto.png'),
  photoSuccess: require('../assets/imgs/photoSuccess.png'),
  carDelivery: require('../assets/imgs/carDelivery.png'),
  pdf: require('../assets/imgs/pdf.png'),
};

/** The pictures that the partner bank has of its own, by theme, group and name. */
export const themedPictures = {
  default: {
    VehicleAndHousingDamageStack: {
      ...damagePictures,
      blueCar: require('../assets/imgs/blueCar.png'),
      familySecurity: require('../assets/imgs/GetUserInfo.png'),
    },
    TrackFileSituation: {
      illustration: require('../assets/imgs/expertPerson.png'),
      trafficModal: require('../assets/imgs/trafficModal.png'),
    },
    TravelAbroadStack: { plane: require('../assets/imgs/ucak.png') },
  },
  tulvarbank: {
    VehicleAndHousingDamageStack: {
      ...damagePictures,
      blueCar: require('../assets/imgs/darkBlueCar.png'),
      familySecurity: require('../assets/imgs/tulvarBankGetUserInfo.png'),
    },
    TrackFileSituation: {
      illustration: require('../assets/imgs/expertPerson.png'),
      trafficModal: require('../assets/imgs/darkBlueQr.png'),
    },
    TravelAbroadStack: { plane: require('../assets/imgs/tulvarbankUcak.png') },
  },
} satisfies Record<string, Record<string, Pictures<string>>>;
