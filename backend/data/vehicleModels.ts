import type { IVehicleMakeDetails } from '../../src/services/vehicle.ts';
import type { IExtCodeRef } from '../../src/stores/extCodeRef.ts';

export interface VehicleModel {
  make: IExtCodeRef;
  mainVehicleType: IExtCodeRef;
  vehicleType: IExtCodeRef;
  mainModel: IExtCodeRef;
  model: IExtCodeRef;
  /** What a new one costs, in lira. */
  price: number;
}

const car = {
  mainVehicleType: { extCode: '01', value: 'OTOMOBİL' },
  vehicleType: { extCode: '1000017', value: 'HUSUSİ OTOMOBİL' },
};

const van = {
  mainVehicleType: { extCode: '06', value: 'KAMYONET' },
  vehicleType: { extCode: '1000018', value: 'HUSUSİ KAMYONET' },
};

const model = (
  kind: typeof car,
  [make, mainModel, detail]: [make: string, mainModel: string, detail: string],
  code: string,
  price: number,
): VehicleModel => ({
  ...kind,
  make: { extCode: code.slice(0, 3), value: make },
  mainModel: { extCode: code.slice(0, 5), value: mainModel },
  model: { extCode: code, value: detail },
  price,
});

export const corolla = model(car, ['TOYOTA', 'COROLLA', '1.5 VISION'], '1380101', 1_520_000);
export const egea = model(car, ['FIAT', 'EGEA', '1.6 MULTIJET LOUNGE'], '0430102', 1_260_000);
export const clio = model(car, ['RENAULT', 'CLIO', '1.0 TCE TOUCH'], '1140101', 1_190_000);

/** What the insurer can price. The code of a model begins with those of its make and series. */
export const vehicleModels: [VehicleModel, ...VehicleModel[]] = [
  corolla,
  model(car, ['TOYOTA', 'COROLLA', '1.8 HYBRID DREAM'], '1380102', 1_890_000),
  model(car, ['TOYOTA', 'YARIS', '1.5 HYBRID FLAME'], '1380201', 1_410_000),
  model(car, ['FIAT', 'EGEA', '1.4 FIRE EASY'], '0430101', 980_000),
  egea,
  model(van, ['FIAT', 'DOBLO', 'CARGO 1.6 MULTIJET'], '0430301', 1_090_000),
  clio,
  model(car, ['RENAULT', 'MEGANE', '1.3 TCE ICON'], '1140201', 1_560_000),
  model(car, ['FORD', 'FOCUS', '1.5 TDCI TREND X'], '0470101', 1_640_000),
  model(van, ['FORD', 'TRANSIT COURIER', '1.5 TDCI TREND'], '0470301', 1_180_000),
  /** Too dear to be insured through the app. */
  model(car, ['BMW', '5 SERİSİ', '520I M SPORT'], '0160101', 5_950_000),
];

/** In the order in which the customer chooses them. */
const levels = [
  { list: 'makeList', field: 'make', chosen: 'makeExtCode' },
  { list: 'mainVehicleTypeList', field: 'mainVehicleType', chosen: 'mainVehicleTypeExtCode' },
  { list: 'vehicleTypeList', field: 'vehicleType', chosen: 'vehicleTypeExtCode' },
  { list: 'mainModelList', field: 'mainModel', chosen: 'mainModelExtCode' },
  { list: 'modelList', field: 'model', chosen: undefined },
] as const;

type ChosenSoFar = Record<
  'makeExtCode' | 'mainVehicleTypeExtCode' | 'vehicleTypeExtCode' | 'mainModelExtCode',
  string
>;

/** The choices at the first level for which none has been made. */
export function nextChoices(request: ChosenSoFar): IVehicleMakeDetails {
  let fitting: VehicleModel[] = vehicleModels;
  for (const { list, field, chosen } of levels) {
    const code = chosen && request[chosen];
    if (!code) return { [list]: withoutRepeats(fitting.map((model) => model[field])) };
    fitting = fitting.filter((model) => model[field].extCode === code);
  }
  return {};
}

const withoutRepeats = (refs: IExtCodeRef[]) =>
  refs.filter(({ extCode }, index) => refs.findIndex((ref) => ref.extCode === extCode) === index);
