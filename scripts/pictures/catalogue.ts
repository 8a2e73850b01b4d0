/*
 * Turns drawings into a list of finished SVG pictures, each with its file name, size and pixel
 * densities. Three helpers do the work: one sets a drawing on a coloured shape with others in
 * front, one centres a drawing alone, and one makes the square images of the app itself. The list
 * is built once, while the module loads, so an error in a drawing surfaces at the import. The
 * script that writes the files takes the list as it is and hashes it to learn whether anything has
 * changed.
 */
import { bank, groups, insurer, soft } from './colours.ts';
import type { Drawing } from './drawings.ts';
import * as vouchers from './giftVouchers.ts';
import * as logos from './logos.ts';
import { centred, composed, type Scene } from './scene.ts';
import * as the from './things.ts';

/** One picture: its file under `src/assets`, without ending, and its size on the screen. */
export interface Picture {
  file: string;
  /**
   * Width and height are also the coordinate space of `svg`. Changing them on a finished picture
   * would crop it or leave it off centre, since the content is not fitted again.
   */
  width: number;
  height: number;
  /**
   * The content alone, without an enclosing `svg` element, which the renderer adds. The text goes
   * into the hash of the list, so a change of one character here has all pictures drawn again.
   */
  svg: string;
  /** The densities it is drawn in; phones choose the one that fits their screen. */
  scales: number[];
}

/**
 * The order counts, as both numbers have the same type and a swapped pair would compile.
 */
type Size = [width: number, height: number];

/**
 * With one drawing in front on the right, the main one gets 0.64 × 220 = 140.8 by 0.72 × 165 =
 * 118.8, so height is what limits a square drawing. The one in front gets 79.2 by 75.9. At the
 * highest density the file measures 660 by 495 pixels.
 */
const large: Size = [220, 165];
/**
 * A main drawing gets 146.56 by 89.28 here unless there are drawings on both sides, so a square
 * one is limited by the height and leaves much of the width free.
 */
const wide: Size = [229, 124];
const square: Size = [200, 200];
/**
 * A main drawing that stands alone gets 89.6 by 86.4, nearly a square.
 */
const dialog: Size = [140, 120];
/**
 * With drawings on both sides the main one shrinks to 75 by 81.4, and then the width limits a
 * square drawing instead of the height.
 */
const service: Size = [150, 110];
/**
 * The main drawing gets 99.84 by 74.88; a companion on one side moves this area sideways but does
 * not make it smaller.
 */
const card: Size = [156, 104];
/**
 * The area of a main drawing, 61.44 by 60.48, is almost square, which suits drawings made in a
 * square of 32. One in front gets 34.56 by 38.64.
 */
const tile: Size = [96, 84];
/**
 * Higher than wide, so the width limits a square drawing: it has 44.8 by 57.6 to stand in.
 */
const campaign: Size = [70, 80];
const medium: Size = [64, 64];
/**
 * Serves both helpers, with different results: a drawing alone may cover 46.08 in each direction,
 * but on a soft shape just 30.72 by 34.56.
 */
const guarantee: Size = [48, 48];
/**
 * At the usual share a drawing may cover 23.04, which leaves 0.48 free at each edge.
 */
const small: Size = [24, 24];
/**
 * The usual share leaves 134.4 by 36.48 for sign and name together.
 */
const logo: Size = [140, 38];
/**
 * Nearly the same proportions as the larger logo (3.70 to 3.68), so a logo that fits one fits the
 * other about as well.
 */
const headerLogo: Size = [100, 27];

/** A thing on a soft shape, with smaller things in front of it. */
function scene(
  file: string,
  [width, height]: Size,
  main: Drawing,
  around: Omit<Scene, 'main'> = {},
): Picture {
  // Without a ground in `around`, the shape takes the insurer's soft blue; the value "none" passes
  // through as a fill and leaves the shape invisible. The order of painting is fixed: shape, main
  // drawing, left, right. Where they overlap, the later one covers the earlier, and those in front
  // get a white rim.
  const svg = composed({ main, ...around }, width, height);
  return { file: `imgs/${file}`, width, height, svg, scales: [1, 2, 3] };
}

/** A thing alone, as large as it fits unless a smaller share of the picture is asked for. */
function plain(file: string, [width, height]: Size, main: Drawing, share = 0.96): Picture {
  // The share applies to both directions, and the drawing grows until the first of them is full.
  // On 64 by 32 with a share of 0.55 it may cover 35.2 by 17.6. A share of 1 lets it touch the
  // edges. What counts is the part that the drawing really covers, so empty space around it in its
  // own square does not make it smaller.
  const svg = centred(main, width, height, share);
  // Nothing is painted behind the drawing, so the picture stays transparent around it.
  return { file: `imgs/${file}`, width, height, svg, scales: [1, 2, 3] };
}

/** A picture for the phone's launcher or the browser, which take one size only. */
function appImage(
  file: string,
  size: number,
  sign: Drawing,
  share: number,
  ground = 'none',
): Picture {
  // The ground comes first because SVG paints in order; after the sign it would hide it. With
  // "none" the rectangle paints nothing and the image stays transparent. The icon's share of 0.6
  // gives its sign 614.4 of the 1024 pixels, and 0.42 gives the adaptive icon's 430.08.
  const svg = `<rect width="${size}" height="${size}" fill="${ground}"/>${centred(sign, size, size, share)}`;
  // With density 1 alone, one PNG is written, without a suffix and with exactly `size` pixels on
  // each side.
  return { file: `app/${file}`, width: size, height: size, svg, scales: [1] };
}

/**
 * To add a picture, add an entry here; to remove one, delete its entry, and its files vanish with
 * the next drawing because the folders are emptied first. Any edit changes the hash, even a new
 * order, and then everything is drawn again. The tints follow a habit: travel and pet mix in 0.12
 * of their dark colours, while the brighter groups use the default of 0.18.
 */
export const pictures: Picture[] = [
  // Logos
  plain('group', logo, logos.navyLogo),
  plain('logoNavyBlue', logo, logos.navyLogo),
  plain('logoWhite', logo, logos.whiteLogo),
  plain('headers/logo', headerLogo, logos.shortLogo),
  plain('headers/tulvarBankLogo', headerLogo, logos.bankLogo),
  plain('tulvarBankLogoWhite', [116, 38], logos.whiteBankLogo),
  plain('tulvarBank', medium, logos.bankSign),
  plain('cards/visa', [44, 28], logos.visa),
  plain('cards/mastercard', [44, 28], logos.mastercard),

  // Sign-in, onboarding and payment
  scene('illustration', large, the.shield, { left: the.house, right: the.car }),
  scene('permissionsPageImgs/img', large, the.clipboard, { left: the.bell, right: the.greenTick }),
  scene('writing', large, the.page, { right: the.writer }),
  plain('onboardingNavButtons/componentsButtonLeri', [56, 56], the.nextButton, 1),
  plain('onboardingNavButtons/componentsButtonAtla', [64, 32], logos.skip, 0.55),
  plain('mainProfilePageButtons/iconsArrow', small, the.arrow(insurer.primary)),
  plain('sideMenu/wallet', [30, 30], the.wallet),
  plain('profile/defaultPic', [96, 96], the.nobody, 1),
  plain('picker/verified', [17, 17], the.tick),

  // Dialogs
  scene('invalidphone', dialog, the.warning),
  scene('proposalImage', large, the.page, { right: the.lens }),
  scene('receipt', dialog, the.receipt, { right: the.coin }),
  scene('check-mark', dialog, the.greenTick),
  scene('callCenter', dialog, the.callCentreAgent, { right: the.receiver }),
  scene('stop', dialog, the.stopSign, { right: the.stopHand }),
  scene('important', dialog, the.house, { right: the.warning }),

  // Product catalogue
  scene('categories/vehicle', card, the.car, { left: the.scooter, ground: soft(groups.vehicle) }),
  scene('categories/residence', card, the.blueHouse, {
    right: the.sofa,
    ground: soft(groups.residence),
  }),
  scene('categories/health', card, the.heart, {
    right: the.stethoscope,
    ground: soft(groups.health),
  }),
  scene('categories/pet', card, the.dog, { right: the.cat, ground: soft(groups.pet, 0.12) }),
  scene('categories/travel', card, the.plane, {
    right: the.luggage,
    ground: soft(groups.travel, 0.12),
  }),
  scene('categories/other', card, the.umbrella, { right: the.laptop, ground: soft(groups.other) }),
  scene('tiles/car', tile, the.car, { ground: soft(groups.vehicle) }),
  scene('tiles/housing', tile, the.house, { ground: soft(groups.residence) }),
  scene('tiles/health', tile, the.heart, { ground: soft(groups.health) }),
  scene('tiles/travel', tile, the.plane, { ground: soft(groups.travel, 0.12) }),
  scene('tiles/other', tile, the.umbrella, { ground: soft(groups.other) }),
  scene('tiles/claimFileSearch', tile, the.folder, { right: the.lens }),
  scene('products/traffic', tile, the.car, {
    right: the.trafficLight,
    ground: soft(groups.vehicle),
  }),
  scene('products/casco', tile, the.car, { right: the.shield, ground: soft(groups.vehicle) }),
  scene('products/tarvoCasco', tile, the.car, { right: the.mileometer }),
  scene('products/greenCard', tile, the.car, { right: the.globe, ground: soft(groups.vehicle) }),
  scene('products/dask', tile, the.shakenHouse, { ground: soft(groups.residence) }),
  scene('products/housing', tile, the.house, { right: the.sofa, ground: soft(groups.residence) }),
  scene('products/health', tile, the.hospital, {
    right: the.stethoscope,
    ground: soft(groups.health),
  }),
  scene('products/pet', tile, the.dog, { right: the.cat, ground: soft(groups.pet, 0.12) }),
  scene('products/travel', tile, the.plane, {
    right: the.luggage,
    ground: soft(groups.travel, 0.12),
  }),
  scene('products/flightDelay', tile, the.plane, {
    right: the.clock,
    ground: soft(groups.travel, 0.12),
  }),
  scene('products/accident', tile, the.crutch, { right: the.plaster, ground: soft(groups.other) }),
  scene('products/nelvi', tile, the.apple, {
    left: the.glasses,
    right: the.tooth,
    ground: soft(groups.other),
  }),
  scene('products/ormada', tile, the.backpack, { right: the.books, ground: soft(groups.other) }),
  scene('specialServices/driver', service, the.driver, { right: the.car }),
  scene('specialServices/towTruck', service, the.towTruck),
  scene('specialServices/replacementCar', service, the.car, { right: the.key }),
  scene('specialServices/specialRepair', service, the.car, { right: the.tools }),
  scene('specialServices/locksmith', service, the.door, { right: the.key }),
  scene('specialServices/plumbing', service, the.bath, { right: the.wrench }),
  scene('specialServices/brokenGlass', service, the.brokenWindow, { right: the.tools }),
  scene('specialServices/electrician', service, the.bulb, { right: the.plug }),

  // Personal campaigns
  scene('contactCampaigns/campaign1', campaign, the.gift, { ground: soft(groups.residence) }),
  scene('contactCampaigns/campaign2', campaign, the.partyPopper, { ground: soft(groups.vehicle) }),
  scene('contactCampaigns/campaign3', campaign, the.balloon, { ground: soft(groups.health) }),
  scene('contactCampaigns/campaign4', campaign, the.star, { ground: soft(groups.other) }),
  scene('contactCampaigns/passiveCampaign', campaign, the.hourglass, {
    ground: soft(insurer.greyBlue),
  }),
  plain('contactCampaigns/attention', medium, the.warning),

  // What the home screen offers the customer for himself
  scene('home/consent', service, the.phone, { left: the.bell, right: the.greenTick }),
  scene('home/mileage', [170, 108], the.car, { right: the.mileometer }),
  scene('home/carRenewal', [170, 108], the.car, { right: the.calendar }),
  scene('home/residenceRenewal', [170, 108], the.blueHouse, { right: the.calendar }),
  plain('home/service', [32, 32], the.callCentreAgent),

  // The casco that is priced by use
  scene('tarvoCasco/whatItIs', large, the.car, { right: the.mileometer }),
  scene('tarvoCasco/advantages', large, the.shield, { left: the.car, right: the.rise }),
  scene('tarvoCasco/fuel', large, the.fuelPump, { right: the.coin }),
  scene('tarvoCasco/camera', tile, the.camera, { right: the.mileometer }),
  scene('tarvoCasco/share', tile, the.mileometer, { right: the.coin }),
  plain('tarvoCasco/firstReport', guarantee, the.mileometer),
  scene('tarvoCasco/firstReportMade', guarantee, the.mileometer, { right: the.greenTick }),
  scene('tarvoCasco/firstReportMissed', guarantee, the.mileometer, { right: the.cross }),
  plain('tarvoCasco/report', guarantee, the.calendar),
  scene('tarvoCasco/earned', guarantee, the.calendar, { right: the.greenTick }),
  scene('tarvoCasco/notEarned', guarantee, the.calendar, { right: the.cross }),

  // Gift vouchers and notifications
  plain('giftVouchers/retailer', [140, 36], vouchers.retailerLogo, 1),
  plain('giftVouchers/seal', [70, 70], vouchers.seal, 1),
  plain('giftVouchers/foil', [234, 60], vouchers.foil, 1),
  scene('noNotifications', large, the.bell, { right: the.greenTick }),

  // Policies and service requests
  scene('insurancePolicy/group251', wide, the.car, { right: the.shield }),
  scene('insurancePolicy/group', large, the.folder, { right: the.lens }),
  plain('insurancePolicy/componentsIconsFavoriteMail', [32, 32], the.letterSign, 0.85),
  plain('insurancePolicy/componentsIconsCancel', [32, 32], the.cancelSign, 0.85),
  scene('insurancePolicy/group8', large, the.page, { right: the.cross }),
  scene('insurancePolicy/flightoffer', wide, the.plane, { right: the.clock }),
  scene('insurancePolicy/cardeliver', wide, the.car, { left: the.mechanic, right: the.key }),
  plain('insurancePolicy/componentsIconsLocationFilled', medium, the.marker),
  scene('mipRequest/group', large, the.callCentreAgent, { left: the.tools, right: the.marker }),
  scene('mipRequest/group2', large, the.clipboard, { right: the.lens }),
  scene('comingSoon', [300, 300], the.calendar, { right: the.hourglass }),
  scene('damageOperations', [90, 120], the.mechanic, { right: the.car }),
  scene('specialForMe', [90, 120], the.gift, { right: the.star }),

  // Products
  scene('securePhone', large, the.phone, { right: the.shield }),
  scene('iphone', large, the.phone),
  scene('CascoInsurance', large, the.car, { right: the.shield }),
  scene('carAccident', tile, the.crackedCar),
  scene('analytics', tile, the.rise, { right: the.coin }),
  scene('DaskAndHousing', wide, the.blueHouse, { right: the.shield }),
  scene('HomeIllustration', wide, the.blueHouse),
  scene('darkerBlueHouse', wide, the.bankHouse, { ground: bank.soft }),
  scene('ItemPriceImage', wide, the.sofa, { left: the.television }),
  scene('ucak', wide, the.plane, { right: the.luggage }),
  scene('tulvarbankUcak', wide, the.bankPlane, { right: the.luggage, ground: bank.soft }),
  scene('petCard', wide, the.petCard, { right: the.cat, ground: soft(groups.pet, 0.12) }),

  // Covers
  plain('water', guarantee, the.drops),
  plain('thief', guarantee, the.thief),
  plain('fire', guarantee, the.fire),
  plain('finance', guarantee, the.scales),
  plain('float', guarantee, the.floodedHouse),
  plain('glass', guarantee, the.brokenWindow),
  plain('eye', guarantee, the.eye),
  plain('tooth', guarantee, the.tooth),
  plain('medicine', guarantee, the.pill),
  plain('apple', guarantee, the.apple),
  plain('brain', guarantee, the.brain),
  plain('woman', guarantee, the.woman),
  plain('additional', [20, 20], the.lift),
  plain('additional2', [20, 20], the.bag),
  scene('skiing', guarantee, the.skis, { ground: soft(groups.travel, 0.12) }),
  scene('accident', guarantee, the.plaster, { ground: soft(groups.travel, 0.12) }),
  scene('covid', guarantee, the.microbe, { ground: soft(groups.travel, 0.12) }),
  scene('accidentGuarantee', large, the.shield, { right: the.plaster }),

  // Claims
  scene('claimFile/noDataFound', large, the.clipboard, {
    left: the.hourglass,
    right: the.lens,
  }),
  scene('claimFile/replacementVehicle', [200, 150], the.car, {
    left: the.key,
    right: the.greenTick,
  }),
  scene('claimFile/extendVehicleReplacementTime', [90, 75], the.car, { right: the.clock }),
  scene('delivery', large, the.truck, { left: the.parcel }),
  scene('bikeMan', large, the.courier, { right: the.parcel }),
  scene('cloudyMap', square, the.map, { right: the.marker }),
  scene('cargoNo', large, the.parcel, { right: the.label }),
  scene('carDelivery', large, the.car, { right: the.key }),
  scene('blueHouse', [220, 220], the.blueHouse),
  scene('file1', large, the.folder, { right: the.page }),
  scene('file2', tile, the.page, { right: the.upload }),
  scene('damagePhoto', dialog, the.car, { right: the.camera }),
  scene('photoSuccess', [220, 220], the.camera, { right: the.greenTick }),
  plain('pdf', [96, 96], the.pdf),
  scene('blueCar', wide, the.car),
  scene('darkBlueCar', wide, the.bankCar, { ground: bank.soft }),
  scene('GetUserInfo', large, the.family, { right: the.shield }),
  scene('tulvarBankGetUserInfo', large, the.family, { right: the.bankShield, ground: bank.soft }),
  plain('expertPerson', [50, 50], the.expert),
  scene('trafficModal', large, the.registration(insurer.primary), { left: the.scanner }),
  scene('darkBlueQr', large, the.registration(bank.primary), {
    left: the.scanner,
    ground: bank.soft,
  }),
  plain('chatBot/VS_Chat_Logo', [52, 52], the.assistant, 1),
  scene('chatBot/button', [110, 120], the.assistant, { right: the.speechBalloon, ground: 'none' }),

  // Nearest services
  scene('otoServis', tile, the.mechanic, { right: the.car }),
  scene('acente', tile, the.office, { right: the.marker }),
  scene('anlasmaliKurumlar', tile, the.hospital, { right: the.marker }),
  plain('Location', small, the.marker),
  plain('settings', small, the.gear),
  scene('search', dialog, the.map, { right: the.lens }),

  // Partner bank's memberships
  scene('puzzles', dialog, the.bluePiece, { right: the.pinkPiece, ground: bank.soft }),
  scene('handshake', dialog, the.hands, { ground: bank.soft }),

  // Points and levels
  plain('bronze', [40, 40], the.bronzeCup),
  plain('silver', [40, 40], the.silverCup),
  plain('gold', [40, 40], the.goldCup),
  scene('starter', large, the.bronzeCup, { right: the.seedling }),
  scene('intermediate', large, the.silverCup, { right: the.star }),
  scene('advanced', large, the.goldCup, { right: the.crown }),
  plain('blueCircle', medium, the.medal(insurer.primary, insurer.light)),
  plain('redCircle', medium, the.medal('#fb5252', '#ffb5b5')),
  plain('goldCircle', medium, the.medal('#f2a32c', '#ffd899')),

  scene('wallet/activeCoupon', campaign, the.coupon),
  scene('wallet/passiveCoupon', campaign, the.expiredCoupon, { ground: soft(insurer.greyBlue) }),
  scene('wallet/noCodes', dialog, the.coupon),
  plain('wallet/copy', [20, 20], the.copySign),
  plain('wallet/copied', [20, 20], the.copiedSign),

  // The phone's launcher, start screen and browser tab
  appImage('icon', 1024, logos.signInWhite, 0.6, insurer.primary),
  appImage('adaptive-icon', 1024, logos.signInWhite, 0.42),
  appImage('splash', 1024, logos.signInWhite, 0.96),
  appImage('favicon', 48, logos.sign, 1),
];
