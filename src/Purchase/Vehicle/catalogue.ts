import type { IVehicleMakeDetailsRequest } from '../../services/vehicle';
import type { IExtCodeRef, IPolicyAssetDetails } from '../../stores';

/** How a vehicle is found in the insurer's catalogue. Each choice narrows down those after it. */
export const levels = [
  'modelYear',
  'brand',
  'useType',
  'usageType',
  'model',
  'modelDetail',
] as const;

export type Level = (typeof levels)[number];
export type VehicleChoice = Record<Level, IExtCodeRef>;

/** What a product insures of the catalogue. */
export interface VehicleOffer {
  productTypeId: number;
  /** In years. */
  oldestVehicle: number;
  isOffered: (level: Level, item: IExtCodeRef, choice: VehicleChoice) => boolean;
  /** Where the customer need not choose when there is a single possibility. */
  choosesByItself?: Level;
}

const nothing: IExtCodeRef = { extCode: '', value: '' };

export const isChosen = ({ value }: IExtCodeRef) => value !== '';

/** What is known of a vehicle already. */
export function choiceOf(vehicle: IPolicyAssetDetails): VehicleChoice {
  const known = (ref: IExtCodeRef) => (ref.extCode && ref.value ? ref : nothing);
  return {
    modelYear: vehicle.modelYear ? yearItem(vehicle.modelYear) : nothing,
    brand: known(vehicle.make),
    useType: known(vehicle.mainVehicleType),
    usageType: known(vehicle.vehicleType),
    model: known(vehicle.mainModel),
    modelDetail: known(vehicle.model),
  };
}

const yearItem = (year: number): IExtCodeRef => ({ extCode: String(year), value: String(year) });

/** Takes back the later choices, which were made for another vehicle, but for what is certain. */
export function choose(
  choice: VehicleChoice,
  level: Level,
  item: IExtCodeRef,
  locked: Level[] = [],
): VehicleChoice {
  const later = levels.slice(levels.indexOf(level) + 1).filter((each) => !locked.includes(each));
  return { ...choice, [level]: item, ...Object.fromEntries(later.map((each) => [each, nothing])) };
}

/** Under what name the catalogue is told of each choice. */
const askedLevels = [
  ['brand', 'makeExtCode'],
  ['useType', 'mainVehicleTypeExtCode'],
  ['usageType', 'vehicleTypeExtCode'],
  ['model', 'mainModelExtCode'],
  ['modelDetail', undefined],
] as const;

export interface Question {
  request: IVehicleMakeDetailsRequest;
  /** Names the question: equal choices ask the same. */
  key: string;
}

/** What the catalogue has answered so far, by the key of the question. */
export type Answers = Record<string, IExtCodeRef[] | undefined>;

interface Possibilities {
  choice: VehicleChoice;
  lists: Partial<Record<Level, IExtCodeRef[]>>;
  /** What the catalogue has to be asked next. */
  question?: Question;
}

/**
 * What can be chosen now. Each list is looked up by the choices that it was asked for, so it does
 * not matter when and in which order the answers come.
 */
export function possibilities(
  chosen: VehicleChoice,
  answers: Answers,
  { productTypeId, oldestVehicle, isOffered, choosesByItself }: VehicleOffer,
): Possibilities {
  const thisYear = new Date().getFullYear();
  const years = Array.from({ length: oldestVehicle + 1 }, (_, age) => yearItem(thisYear - age));
  const choice = { ...chosen };
  const lists: Possibilities['lists'] = { modelYear: years };
  if (!isChosen(choice.modelYear)) return { choice, lists };

  let request: IVehicleMakeDetailsRequest = {
    modelYear: Number(choice.modelYear.value),
    makeExtCode: '',
    mainVehicleTypeExtCode: '',
    vehicleTypeExtCode: '',
    mainModelExtCode: '',
    productTypeId,
  };
  for (const [level, code] of askedLevels) {
    const key = JSON.stringify(request);
    const answer = answers[key];
    if (!answer) return { choice, lists, question: { request, key } };

    const list = answer.filter((item) => isOffered(level, item, choice));
    lists[level] = list;
    const [first = nothing, ...others] = list;
    if (level === choosesByItself && !isChosen(choice[level]) && others.length === 0) {
      choice[level] = first;
    }
    if (!code || !isChosen(choice[level])) break;
    request = { ...request, [code]: choice[level].extCode };
  }
  return { choice, lists };
}
