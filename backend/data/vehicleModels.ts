/*
 * Holds the catalogue of vehicles that can be priced and leads a customer through it. series
 * expands a compact row into one entry per model and works out the codes; nextChoices then narrows
 * the entries by model year and by each choice made, and returns the list for the next one.
 * worthOf takes 7 percent off the price of a new vehicle for each year of age, compounded, and
 * nothing for a model year in the future.
 */
import type { IExtCodeRef } from '../../src/stores/extCodeRef.ts';
import { today } from './dates.ts';

/**
 * One model in full, with its make, kinds and series repeated in every entry, so that each level
 * can be filtered without looking anything up elsewhere.
 */
export interface VehicleModel {
  make: IExtCodeRef;
  mainVehicleType: IExtCodeRef;
  vehicleType: IExtCodeRef;
  /**
   * The series. Its first three digits are cut off to give the code of the make: 13801 belongs to
   * make 138. Rows of one make must therefore share these digits.
   */
  mainModel: IExtCodeRef;
  /**
   * Numbered by its place in the row: the second model of 13801 gets 1380102. Add new models at
   * the end of a row, because one put in between shifts the codes of those after it. A name made
   * of digits alone would also jump to the front, as objects list such keys first.
   */
  model: IExtCodeRef;
  /** What a new one costs, in lira. */
  price: number;
  /** Without a last year it is still being built. */
  built: Years;
}

/**
 * Both years are included: [2007, 2018] fits a vehicle of 2018 but not one of 2019, and [2012]
 * fits 2012 and everything later.
 */
type Years = [first: number, last?: number];

type Kind = Pick<VehicleModel, 'mainVehicleType' | 'vehicleType'>;

/**
 * Shared by cars, off-road vehicles and taxis, so choosing 01 still leaves the vehicle type open.
 */
const passengerCar = { extCode: '01', value: 'OTOMOBİL' };

const car: Kind = {
  mainVehicleType: passengerCar,
  vehicleType: { extCode: '1000017', value: 'HUSUSİ OTOMOBİL' },
};
const offRoad: Kind = {
  mainVehicleType: passengerCar,
  vehicleType: { extCode: '1000019', value: 'HUSUSİ ARAZİ TAŞITI' },
};
/** The app sells no casco for taxis, nor for minibuses. */
const taxi: Kind = {
  mainVehicleType: passengerCar,
  vehicleType: { extCode: '15000000', value: 'TAKSİ' },
};
const minibus: Kind = {
  mainVehicleType: { extCode: '09', value: 'MİNİBÜS' },
  vehicleType: { extCode: '1000026', value: 'HUSUSİ MİNİBÜS' },
};
const van: Kind = {
  mainVehicleType: { extCode: '06', value: 'KAMYONET' },
  vehicleType: { extCode: '1000018', value: 'HUSUSİ KAMYONET' },
};

/** The code of a series begins with that of its make, the code of a model with that of its series. */
const series = (
  kind: Kind,
  [code, make, name]: [code: string, make: string, name: string],
  built: Years,
  prices: Record<string, number>,
): VehicleModel[] =>
  Object.entries(prices).map(([model, price], index) => ({
    ...kind,
    make: { extCode: code.slice(0, 3), value: make },
    mainModel: { extCode: code, value: name },
    model: { extCode: `${code}${String(index + 1).padStart(2, '0')}`, value: model },
    price,
    built,
  }));

/** What the insurer can price. */
export const vehicleModels: VehicleModel[] = [
  ...series(car, ['01601', 'BMW', '3 SERİSİ'], [2012], {
    '320I SPORT LINE': 3_450_000,
    '318I M SPORT': 3_180_000,
  }),
  ...series(car, ['01602', 'BMW', '5 SERİSİ'], [2010], { '520I M SPORT': 5_950_000 }),
  ...series(car, ['04301', 'FIAT', 'EGEA'], [2015], {
    '1.4 FIRE EASY': 980_000,
    '1.6 MULTIJET LOUNGE': 1_260_000,
  }),
  ...series(car, ['04302', 'FIAT', 'LINEA'], [2007, 2018], {
    '1.3 MULTIJET POP': 890_000,
    '1.4 FIRE ACTIVE': 820_000,
  }),
  ...series(taxi, ['04303', 'FIAT', 'EGEA TAKSİ'], [2016], { '1.4 FIRE LPG': 1_010_000 }),
  ...series(van, ['04304', 'FIAT', 'DOBLO'], [2010], {
    'CARGO 1.6 MULTIJET': 1_090_000,
    'COMBI 1.6 MULTIJET PREMIO': 1_240_000,
  }),
  ...series(car, ['04701', 'FORD', 'FOCUS'], [2005], {
    '1.5 TDCI TREND X': 1_640_000,
    '1.0 ECOBOOST TITANIUM': 1_720_000,
  }),
  ...series(offRoad, ['04702', 'FORD', 'KUGA'], [2013], { '1.5 ECOBOOST ST-LINE': 2_280_000 }),
  ...series(van, ['04703', 'FORD', 'TRANSIT COURIER'], [2014], {
    '1.5 TDCI TREND': 1_180_000,
    '1.5 TDCI DELUX': 1_260_000,
  }),
  ...series(minibus, ['04704', 'FORD', 'TRANSIT'], [2006], { '410 L 14+1': 2_050_000 }),
  ...series(car, ['05901', 'HONDA', 'CIVIC'], [2006], {
    '1.6 ECO ELEGANCE': 1_590_000,
    '1.5 VTEC TURBO EXECUTIVE': 1_870_000,
  }),
  ...series(car, ['06001', 'HYUNDAI', 'I20'], [2009], {
    '1.2 MPI JUMP': 1_020_000,
    '1.4 MPI STYLE': 1_130_000,
  }),
  ...series(offRoad, ['06002', 'HYUNDAI', 'TUCSON'], [2015], { '1.6 T-GDI ELITE': 2_190_000 }),
  ...series(offRoad, ['10901', 'PEUGEOT', '3008'], [2009], {
    '1.5 BLUEHDI ALLURE': 2_310_000,
    '1.2 PURETECH ACTIVE': 2_040_000,
  }),
  ...series(van, ['10902', 'PEUGEOT', 'PARTNER'], [2008], { '1.5 BLUEHDI': 1_150_000 }),
  ...series(car, ['11401', 'RENAULT', 'CLIO'], [2006], {
    '1.0 TCE TOUCH': 1_190_000,
    '1.5 DCI ICON': 1_270_000,
  }),
  ...series(car, ['11402', 'RENAULT', 'MEGANE'], [2004], {
    '1.3 TCE ICON': 1_560_000,
    '1.5 BLUE DCI TOUCH': 1_480_000,
  }),
  ...series(car, ['11403', 'RENAULT', 'FLUENCE'], [2010, 2016], { '1.5 DCI ICON': 1_180_000 }),
  ...series(offRoad, ['19001', 'TOGG', 'T10X'], [2023], {
    'V1 STANDART MENZİL': 1_850_000,
    'V2 UZUN MENZİL': 2_240_000,
  }),
  ...series(car, ['13801', 'TOYOTA', 'COROLLA'], [2007], {
    '1.5 VISION': 1_520_000,
    '1.8 HYBRID DREAM': 1_890_000,
  }),
  ...series(car, ['13802', 'TOYOTA', 'YARIS'], [2006], { '1.5 HYBRID FLAME': 1_410_000 }),
  ...series(car, ['15301', 'VOLKSWAGEN', 'GOLF'], [2004], {
    '1.5 ETSI LIFE': 1_980_000,
    '1.6 TDI COMFORTLINE': 1_760_000,
  }),
  ...series(car, ['15302', 'VOLKSWAGEN', 'PASSAT'], [2005, 2023], {
    '1.5 TSI BUSINESS': 2_420_000,
    '2.0 TDI HIGHLINE': 2_690_000,
  }),
];

/** Its value in lira, which falls from year to year. */
export const worthOf = ({ price }: VehicleModel, modelYear: number) =>
  Math.round(price * 0.93 ** Math.max(0, today().year() - modelYear));

/** In the order in which the customer chooses them. */
const levels = [
  { list: 'makeList', field: 'make', chosen: 'makeExtCode' },
  { list: 'mainVehicleTypeList', field: 'mainVehicleType', chosen: 'mainVehicleTypeExtCode' },
  { list: 'vehicleTypeList', field: 'vehicleType', chosen: 'vehicleTypeExtCode' },
  { list: 'mainModelList', field: 'mainModel', chosen: 'mainModelExtCode' },
  { list: 'modelList', field: 'model', chosen: undefined },
] as const;

/**
 * What the customer has picked up to now, with an empty string for a level that is still open. The
 * last level has no field here, since nothing follows it.
 */
type ChosenSoFar = { modelYear: number } & Record<
  'makeExtCode' | 'mainVehicleTypeExtCode' | 'vehicleTypeExtCode' | 'mainModelExtCode',
  string
>;

/** The choices at the first level for which none has been made. */
export function nextChoices(request: ChosenSoFar): Record<string, IExtCodeRef[]> {
  // Year first, because it applies to every level. For 2015 the taxi series 04303, built from
  // 2016, is already gone before any make is listed.
  let fitting = vehicleModels.filter(
    ({ built: [first, last = Infinity] }) =>
      first <= request.modelYear && request.modelYear <= last,
  );
  // For 2019 with make 043 and main type 01, the vehicle type is the first open level. By then two
  // models of 04301 and one of 04303 are left, so the answer is vehicleTypeList with 1000017 and
  // 15000000.
  for (const { list, field, chosen } of levels) {
    // The model level has no chosen field, so code is undefined there and the loop returns at that
    // level at the latest.
    const code = chosen && request[chosen];
    if (!code) return { [list]: withoutRepeats(fitting.map((model) => model[field])) };
    // A code that fits nothing leaves no models, and the next open level then gets an empty list,
    // not an error.
    fitting = fitting.filter((model) => model[field].extCode === code);
  }
  return {};
}

/**
 * Keeps the first reference with each code, in catalogue order. It compares codes because series
 * builds a new make object for every model, so equal makes are not the same object.
 */
const withoutRepeats = (refs: IExtCodeRef[]) =>
  refs.filter(({ extCode }, index) => refs.findIndex((ref) => ref.extCode === extCode) === index);
