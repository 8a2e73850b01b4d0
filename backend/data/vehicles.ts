/*
 * Plays the vehicle registries: given a plate, it tells the model, the age, the numbers and the
 * last policy of a vehicle. vehicleWithPlate refuses plates that are missing or marked as unknown,
 * takes the vehicle from knownVehicles or makes one up, and checks the registration document
 * before it reveals anything. The model comes from the catalogue in vehicleModels.ts, and the last
 * policy comes from the customers' running policies where there is one.
 */
import type { ICountyAgency } from '../../src/services/agency.ts';
import type { IPolicyAssetDetailsResponse } from '../../src/services/vehicle.ts';
import { refuse } from '../refusal.ts';
import { closedAgency } from './agencies.ts';
import { inDays, today, written } from './dates.ts';
import { pick } from './pick.ts';
import { runningPolicyOfVehicle } from './policies.ts';
import { type VehicleModel, vehicleModels } from './vehicleModels.ts';

interface Vehicle {
  /** Series and model, as the catalogue has them. */
  model: string;
  /**
   * In whole years. The first registration lies this long ago and another 40 days.
   */
  age: number;
  /** Serial and number of its registration document. */
  registration?: string;
  /** In how many days its last policy ends, or ended. Soon, unless said otherwise. */
  policyEndsIn?: number;
  /** The agency that sold this policy. It is another insurer's without one. */
  agency?: ICountyAgency;
  /** The registries know neither its model nor its engine. */
  isHalfKnown?: boolean;
  /** What a developer can try with it. */
  shows?: string;
}

/**
 * Keyed by city code and plate number with nothing in between. Each model must be spelled exactly
 * as the series and model names in the catalogue with a space between them, or modelOf throws when
 * the plate is looked up.
 */
export const knownVehicles: Record<string, Vehicle> = {
  '34AYS186': {
    model: 'COROLLA 1.5 VISION',
    age: 5,
    registration: 'AA110186',
    shows: "Ayşe's, whose casco is due for renewal",
  },
  '34KRT35': { model: 'EGEA 1.6 MULTIJET LOUNGE', age: 2, registration: 'AB203535' },
  '35DNZ72': {
    model: 'CLIO 1.0 TCE TOUCH',
    age: 9,
    registration: 'AC357272',
    policyEndsIn: -1100,
    shows: 'last insured three years ago',
  },
  '06MDK079': { model: 'MEGANE 1.3 TCE ICON', age: 4, registration: 'AD060079' },
  '61CAN94': {
    model: 'FOCUS 1.5 TDCI TREND X',
    age: 8,
    registration: 'AE610094',
    policyEndsIn: -150,
    shows: 'last insured five months ago: an old car that lowers the price',
  },
  '42TGG42': { model: 'T10X V2 UZUN MENZİL', age: 1, registration: 'AF420042' },
  '16TRN61': { model: 'TRANSIT COURIER 1.5 TDCI TREND', age: 3, registration: 'AG160061' },
  '07ANT07': {
    model: 'I20 1.4 MPI STYLE',
    age: 6,
    registration: 'AH070007',
    policyEndsIn: 200,
    shows: 'insured for another 200 days: too early to renew',
  },
  '34LKS520': {
    model: '5 SERİSİ 520I M SPORT',
    age: 1,
    registration: 'AJ340520',
    shows: 'too dear for the app',
  },
  '34USK34': {
    model: 'GOLF 1.6 TDI COMFORTLINE',
    age: 7,
    registration: 'AK340034',
    agency: closedAgency,
    shows: "insured by Ayşe's old agency, which has closed",
  },
  '41KCL41': {
    model: 'CIVIC 1.6 ECO ELEGANCE',
    age: 10,
    registration: 'AL410041',
    isHalfKnown: true,
    shows: 'only half known: the rest is typed in by hand',
  },
  '34MNB34': {
    model: 'TRANSIT 410 L 14+1',
    age: 5,
    registration: 'AN340034',
    shows: 'a minibus, which agencies alone insure',
  },
  '35IZM35': { model: '3008 1.5 BLUEHDI ALLURE', age: 3, registration: 'AM350035' },
};

/** What the registries know of a vehicle with any other plate. */
const madeUpVehicle = (plate: string): Vehicle => ({
  model: pick(['COROLLA 1.5 VISION', 'MEGANE 1.3 TCE ICON', 'I20 1.2 MPI JUMP'], plate),
  age: pick([1, 3, 4, 7, 11], plate),
});

interface LookUp {
  plateCityCode: string;
  plateNumber: string;
  /**
   * Decides which running policy counts as the last one: lastPolicy searches for this product
   * only.
   */
  productType: string;
  /** Of the registration document, in one or in two pieces. May be missing. */
  asbisRefNo: string;
  registrySerialCode: string;
  registrySerialNumber: string;
}

/** What the registries tell of it. */
interface KnownVehicle extends Omit<IPolicyAssetDetailsResponse, 'referencePolicy'> {
  referencePolicy: object;
}

/** A plate that begins with "YOK" is unknown: its vehicle is typed in by hand. */
export function vehicleWithPlate(request: LookUp): KnownVehicle {
  const { plateCityCode, plateNumber } = request;
  // The code below counts on refuse not returning: past this point the plate number is known to be
  // filled.
  if (!plateNumber) refuse('Plaka bilgilerinizi kontrol ediniz.');
  if (plateNumber.startsWith('YOK')) {
    refuse('Araç bilgilerinize ulaşılamadı. Lütfen bilgilerinizi giriniz.', {
      exceptionCode: 'GD3000572',
    });
  }
  const plate = plateCityCode + plateNumber;
  const vehicle = knownVehicles[plate] ?? madeUpVehicle(plate);
  checkRegistration(vehicle, request);

  const { isHalfKnown = false } = vehicle;
  const model = modelOf(vehicle);
  // The year of this date also serves as the model year. A vehicle of age 5 looked up on 15 March
  // 2026 was registered on 3 February 2021. In the first 40 days of a year the date falls into the
  // year before, so on 10 January 2026 the result is 1 December 2020.
  const registered = today().subtract(vehicle.age, 'year').subtract(40, 'day');
  // A half-known vehicle still gets its make, its types and a chassis number; only the engine
  // number is empty and series and model are undefined. NMT and 14 digits make up the 17
  // characters of a chassis number.
  return {
    referencePolicy: lastPolicy(vehicle, request),
    vehicleDetails: {
      modelYear: registered.year(),
      motorNumber: isHalfKnown ? '' : `M${serialNumber(plate, 8)}`,
      vinNumber: `NMT${serialNumber(plate, 14)}`,
    },
    vehicleTechnicalDetails: {
      make: model.make,
      mainVehicleType: model.mainVehicleType,
      vehicleType: model.vehicleType,
      mainModel: isHalfKnown ? undefined : model.mainModel,
      model: isHalfKnown ? undefined : model.model,
      purposeOfUsage: { extCode: '1000001', value: 'HUSUSİ' },
      ownershipDocumentDate: written(registered),
      transportationFlag: false,
    },
    vehicleRegistryDetails: { registrationDate: registered.format('DD/MM/YYYY') },
  };
}

/** What the QR code on the registration document of a car says, once it belongs to the customer. */
export const documentCode = (plate: string, owner: string) =>
  [knownVehicles[plate]?.registration ?? 'ZZ000001', plate, owner].join('-');

function checkRegistration({ registration }: Vehicle, request: LookUp) {
  // The reference in one piece wins; if it is empty, serial code and number are joined, so AA and
  // 110186 give AA110186.
  const given =
    request.asbisRefNo || `${request.registrySerialCode}${request.registrySerialNumber}`;
  // Compares only when both sides are there: a vehicle without a registration on file, such as a
  // made-up one, passes with any document, and so does a request that gives none. Lower case is
  // accepted.
  if (registration && given && given.toUpperCase() !== registration) {
    refuse('Ruhsat bilgileriniz plakanızla eşleşmiyor. Lütfen kontrol ediniz.', {
      mistake: `the vehicle is registered as ${registration}`,
    });
  }
}

function modelOf({ model: name }: Vehicle): VehicleModel {
  const found = vehicleModels.find(
    ({ mainModel, model }) => `${mainModel.value} ${model.value}` === name,
  );
  // Not a refusal, because the name comes from the data in this module and not from the customer:
  // it means that a vehicle here and the catalogue disagree.
  if (!found) throw new Error(`the catalogue has no ${name}`);
  return found;
}

/**
 * Describes the policy that a new one would follow. A running policy sold to a sample customer
 * takes precedence over what the vehicle's own entry says, field by field.
 */
function lastPolicy(vehicle: Vehicle, request: LookUp) {
  // Twelve days is the default, so most vehicles are about due. A negative number lies in the
  // past: -150 gives an end date 150 days ago.
  const { policyEndsIn = 12, agency } = vehicle;
  // Undefined when no policy of this product runs for the vehicle. The number is then made up from
  // the plate, and the agency comes from the vehicle's entry, or is empty.
  const ours = runningPolicyOfVehicle(request, request.productType)?.record;
  return {
    policyNumber: ours?.policyNumber ?? serialNumber(request.plateNumber, 9),
    renewalNumber: ours?.renewalNumber ?? '0',
    policyEndDate: ours?.endDate ?? written(inDays(policyEndsIn)),
    agencyCode: ours?.agentNumber.slice(0, -4) ?? agency?.agencyCode ?? '',
    subAgencyCode: '',
    insuranceCompanyCode: ours || agency ? '007' : '045',
    currentBm: '6',
    previousBm: '5',
    delaySurcharge: '0',
    percentageOfSurcharge: '-30',
  };
}

/**
 * Adds the position to the plate before each pick, so that every digit is chosen with a different
 * key. Otherwise one key would serve for the whole number.
 */
const serialNumber = (plate: string, length: number) =>
  Array.from({ length }, (_, place) => pick([1, 7, 3, 9, 0, 4, 8, 2, 5, 6], plate + place)).join(
    '',
  );
